/*
 * Finds the JSON value that describes a name and reads typed fields from it. TableEntries cuts the
 * name at its numbers, tries patterns in which some of them are open, and returns a TableEntry
 * that carries the matched numbers. That entry hands them on to the objects it lists, so texts
 * deeper down can use them too. The reading methods treat a missing key like a value of the wrong
 * type: the result is empty, false or the caller's default.
 */
#include "engine/stand_ins/table_entry.h"

#include <rapidjson/document.h>

#include <array>
#include <cstdlib>

#include "engine/text_format.h"

namespace engine {
namespace {

// Each open number doubles the patterns to try, so this caps them at 64. Numbers after the sixth
// must stand literally in the entry's name.
constexpr std::size_t mostOpenNumbers = 6;

// A name split into its numbers and the texts around them.
struct CutName {
    // There is one more text than there are numbers: "cup12_3" gives "cup", "_" and "" around "12"
    // and "3".
    std::vector<std::string> texts{""};
    std::vector<std::string> numbers;

    explicit CutName(const std::string& name) {
        for (std::size_t at = 0; at < name.size();) {
            const std::size_t end = std::min(name.find_first_not_of("0123456789", at), name.size());
            if (end == at) {
                texts.back() += name[at++];
                continue;
            }
            numbers.push_back(name.substr(at, end - at));
            texts.emplace_back();
            at = end;
        }
    }
};

std::optional<Colour> colourFrom(const std::string& written) {  // "#rrggbb" or "#rrggbbaa"
    // Checking the digits first keeps std::stoi from throwing below. "#ff800080" gives 255, 128, 0
    // and 128; without the last two digits the fourth value is 255.
    if ((written.size() != 7 && written.size() != 9) || written[0] != '#' ||
        written.find_first_not_of("0123456789abcdefABCDEF", 1) != std::string::npos) {
        return std::nullopt;
    }
    const auto part = [&](std::size_t at) {
        return static_cast<std::uint8_t>(std::stoi(written.substr(at, 2), nullptr, 16));
    };
    return Colour{part(1), part(3), part(5), written.size() == 9 ? part(7) : std::uint8_t{255}};
}

template <std::size_t count>
std::optional<std::array<float, count>> floats(const rapidjson::Value* written) {
    if (!written || !written->IsArray() || written->Size() != count) return std::nullopt;
    std::array<float, count> read{};
    for (rapidjson::SizeType i = 0; i < count; ++i) {
        if (!(*written)[i].IsNumber()) return std::nullopt;
        read[i] = (*written)[i].GetFloat();
    }
    return read;
}

std::vector<TableEntry> objectsOf(const rapidjson::Value* written, const std::vector<int>& numbers) {
    std::vector<TableEntry> found;
    if (!written || !written->IsArray()) return found;
    for (const auto& each : written->GetArray())
        if (each.IsObject()) found.emplace_back(each, numbers);
    return found;
}

}  // namespace

const rapidjson::Value* TableEntry::value(const char* key) const {
    if (!written_->IsObject()) return nullptr;
    const auto member = written_->FindMember(key);
    return member == written_->MemberEnd() ? nullptr : &member->value;
}

bool TableEntry::isTrue(const char* key) const {
    const auto* found = value(key);
    return found && found->IsBool() && found->GetBool();
}

float TableEntry::number(const char* key, float otherwise) const {
    const auto* found = value(key);
    return found && found->IsNumber() ? found->GetFloat() : otherwise;
}

std::string TableEntry::text(const char* key) const {
    const auto* found = value(key);
    if (found && found->IsArray() && !found->Empty()) {
        const int count = static_cast<int>(found->Size());
        // Numbers count from 1 and wrap around: with three texts, 5 selects index 4 % 3 = 1. A 0
        // selects the first text instead of giving a negative index.
        const int index = numbers_.empty() ? 0 : std::max(0, numbers_[0] - 1) % count;
        found = &(*found)[static_cast<rapidjson::SizeType>(index)];
    }
    if (!found || !found->IsString()) return {};
    std::string filled = found->GetString();
    for (std::size_t i = 0; i < numbers_.size(); ++i) {
        const std::string mark = format("$%d", i + 1);
        // The search resumes at the inserted number, which contains no "$", so the loop ends.
        for (auto at = filled.find(mark); at != std::string::npos; at = filled.find(mark, at)) {
            filled.replace(at, mark.size(), std::to_string(numbers_[i]));
        }
    }
    return filled;
}

std::optional<Colour> TableEntry::colour(const char* key) const { return colourFrom(text(key)); }

std::optional<Point> TableEntry::point(const char* key) const {
    const auto read = floats<2>(value(key));
    return read ? std::optional(Point{(*read)[0], (*read)[1]}) : std::nullopt;
}

std::optional<Rect> TableEntry::rect(const char* key) const {
    const auto read = floats<4>(value(key));
    return read ? std::optional(Rect{(*read)[0], (*read)[1], (*read)[2], (*read)[3]}) : std::nullopt;
}

std::vector<TableEntry> TableEntry::list(const char* key) const { return objectsOf(value(key), numbers_); }
std::vector<TableEntry> TableEntry::items() const { return objectsOf(written_, numbers_); }

void TableEntries::add(const std::string& name, const rapidjson::Value& written) {
    // The size is read before the insertion, so the order counts up from 0, and an ignored
    // duplicate uses up no position.
    byName_.try_emplace(name, Kept{&written, static_cast<int>(byName_.size())});
}

void TableEntries::addAll(const rapidjson::Value* object) {
    if (!object || !object->IsObject()) return;
    for (const auto& member : object->GetObject()) add(member.name.GetString(), member.value);
}

std::optional<TableEntry> TableEntries::find(const std::string& name) const {
    // For "food/cup3", an entry "food/cup%d" is preferred to "cup3", because the name without its
    // folder is tried only when the whole one finds nothing.
    const auto slash = name.rfind('/');
    auto found = findExactly(name);
    return found || slash == std::string::npos ? found : findExactly(name.substr(slash + 1));
}

std::optional<TableEntry> TableEntries::findExactly(const std::string& name) const {
    const CutName cut(name);
    const std::size_t count = std::min(cut.numbers.size(), mostOpenNumbers);
    std::optional<TableEntry> best;
    // "cup1_2" is tried as "cup1_2", "cup%d_2", "cup1_%d" and "cup%d_%d", in this order.
    for (unsigned open = 0; open < (1U << count); ++open) {  // each set bit replaces one number by "%d"
        std::string pattern = cut.texts[0];
        std::vector<int> numbers;
        for (std::size_t i = 0; i < cut.numbers.size(); ++i) {
            const bool isOpen = i < count && (open >> i & 1U);
            pattern += (isOpen ? "%d" : cut.numbers[i]) + cut.texts[i + 1];
            // Nine digits fit into an int; a longer number is cut to its first nine.
            if (isOpen) numbers.push_back(std::atoi(cut.numbers[i].substr(0, 9).c_str()));
        }
        const auto kept = byName_.find(pattern);
        // Only a pattern with fewer open numbers replaces the best one, so on a tie the earlier
        // wins: "cup%d_2" beats "cup1_%d".
        if (kept == byName_.end() || (best && best->numbers().size() <= numbers.size())) continue;
        best.emplace(*kept->second.written, std::move(numbers), kept->second.order);
    }
    return best;
}

}  // namespace engine
