/*
 * Reads JSON tables that describe simple drawings, and serves them as substitutes for pictures,
 * skeletons and particles. The tables are read once, at the first request; an entry is then found
 * by the name without its folder, where numbers in the name may match a wildcard and be filled
 * into the entry's texts. What is made from an entry is cached for the rest of the run, so the
 * returned references stay valid. The caches have no locks, so calls must not overlap. pictureSize
 * differs from the rest: it measures the real file first and turns to the tables when that is
 * absent or damaged.
 */
#include "engine/stand_ins.h"

#include <SDL_image.h>
#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <array>
#include <filesystem>
#include <map>
#include <optional>
#include <unordered_map>

#include "engine/files.h"
#include "engine/platform.h"

namespace engine {
namespace {

using Value = rapidjson::Value;
using Numbers = std::vector<int>;

// Ends the recursion when a picture names itself, directly or through others. The outermost
// picture has depth 0, and one at depth 4 can't include another.
constexpr int deepestPicture = 4;  // pictures within pictures

bool isDigit(char c) { return c >= '0' && c <= '9'; }

// Entries by name, where "%d" in the entry's name stands for any number.
class Entries {
public:
    // The value points into a parsed file, which has to outlive it. The order is the entry's
    // position among those added, and the numbers are those that met a "%d", from left to right.
    struct Found {
        const Value* value;
        int order;
        Numbers numbers;
    };

    // The first entry with a pattern stays; a later one with the same pattern is ignored and takes
    // up no position.
    void add(const std::string& pattern, const Value& value) {
        byPattern_.try_emplace(pattern, std::pair{&value, static_cast<int>(byPattern_.size())});
    }

    // The entry that leaves the fewest numbers open wins.
    std::optional<Found> find(const std::string& name) const {
        // There is one more text than there are numbers: "gem12_3" gives the texts "gem", "_" and
        // "" around the numbers "12" and "3".
        std::vector<std::string> texts{""};
        std::vector<std::string> numbers;
        for (std::size_t i = 0; i < name.size();) {
            std::size_t end = i;
            while (end < name.size() && isDigit(name[end])) ++end;
            if (end == i) {
                texts.back() += name[i++];
                continue;
            }
            numbers.push_back(name.substr(i, end - i));
            texts.emplace_back();
            i = end;
        }
        // The number of patterns doubles with each number, so at most six are left open, which
        // makes 64 patterns. Numbers after the sixth must be written out in the entry.
        const std::size_t count = std::min<std::size_t>(numbers.size(), 6);
        std::optional<Found> best;
        // Each bit of open stands for one number. For "gem12_3", the patterns are tried in the
        // order "gem12_3", "gem%d_3", "gem12_%d", "gem%d_%d".
        for (unsigned open = 0; open < (1U << count); ++open) {
            std::string pattern = texts[0];
            Found found{};
            for (std::size_t i = 0; i < numbers.size(); ++i) {
                const bool isOpen = i < count && (open >> i & 1U);
                pattern += isOpen ? "%d" : numbers[i];
                // Nine digits fit into an int; those after them are cut off before the conversion.
                if (isOpen) found.numbers.push_back(std::atoi(numbers[i].substr(0, 9).c_str()));
                pattern += texts[i + 1];
            }
            const auto entry = byPattern_.find(pattern);
            // When two patterns leave equally many numbers open, the earlier one stays, so
            // "gem%d_3" wins over "gem12_%d".
            if (entry == byPattern_.end() || (best && best->numbers.size() <= found.numbers.size())) continue;
            std::tie(found.value, found.order) = entry->second;
            best = std::move(found);
        }
        return best;
    }

private:
    std::unordered_map<std::string, std::pair<const Value*, int>> byPattern_;
};

// Without a slash, rfind returns npos, and npos + 1 is 0, so the whole name is returned.
std::string baseName(const std::string& file) { return file.substr(file.rfind('/') + 1); }

// A value of the wrong type counts as missing.
float number(const Value& in, const char* key, float otherwise) {
    const auto member = in.FindMember(key);
    return member != in.MemberEnd() && member->value.IsNumber() ? member->value.GetFloat() : otherwise;
}

// A list is picked from by the first number; "$1", "$2" are replaced by the numbers.
std::string text(const Value& in, const char* key, const Numbers& numbers) {
    const auto member = in.FindMember(key);
    if (member == in.MemberEnd()) return {};
    const Value* value = &member->value;
    if (value->IsArray() && !value->Empty()) {
        const int count = static_cast<int>(value->Size());
        // Numbers count from 1, and the list starts again after its end: of three texts, number 5
        // picks index 4 % 3 = 1, the second. Number 0 picks the first, like 1.
        const int index = numbers.empty() ? 0 : std::max(0, numbers[0] - 1) % count;
        value = &(*value)[static_cast<rapidjson::SizeType>(index)];
    }
    // An empty list ends here too, because it was not replaced by one of its texts.
    if (!value->IsString()) return {};
    std::string filled = value->GetString();
    for (std::size_t i = 0; i < numbers.size(); ++i) {
        const std::string mark = "$" + std::to_string(i + 1);
        // The inserted digits contain no "$", so searching again from the same place comes to an
        // end.
        for (auto at = filled.find(mark); at != std::string::npos; at = filled.find(mark, at)) {
            filled.replace(at, mark.size(), std::to_string(numbers[i]));
        }
    }
    return filled;
}

std::optional<Colour> colourFrom(const std::string& written) {  // "#rrggbb" or "#rrggbbaa"
    // Checked in full before the conversion, because stoi throws when it finds no digit.
    // "#ff800040" becomes 255, 128, 0 with an opacity of 64.
    if ((written.size() != 7 && written.size() != 9) || written[0] != '#' ||
        written.find_first_not_of("0123456789abcdefABCDEF", 1) != std::string::npos) {
        return std::nullopt;
    }
    const auto part = [&](std::size_t at) {
        return static_cast<std::uint8_t>(std::stoi(written.substr(at, 2), nullptr, 16));
    };
    return Colour{part(1), part(3), part(5), written.size() == 9 ? part(7) : std::uint8_t{255}};
}

// A colour that is written wrongly is treated like a missing one.
Colour colour(const Value& in, const char* key, const Numbers& numbers, Colour otherwise) {
    return colourFrom(text(in, key, numbers)).value_or(otherwise);
}

// The length must match exactly. Callers rely on this to tell apart two forms of the same key,
// such as "at" with two numbers for a point and with four for a panel's area.
template <std::size_t count>
std::optional<std::array<float, count>> floats(const Value& in, const char* key) {
    const auto member = in.FindMember(key);
    if (member == in.MemberEnd() || !member->value.IsArray() || member->value.Size() != count) return std::nullopt;
    std::array<float, count> read{};
    for (rapidjson::SizeType i = 0; i < count; ++i) {
        if (!member->value[i].IsNumber()) return std::nullopt;
        read[i] = member->value[i].GetFloat();
    }
    return read;
}

// The names must stand in the order of the enumerators, which must count from 0, because the index
// is cast to the enumeration: "rise" in {"burst", "rise"} becomes the value 1.
template <class Kind>
Kind named(const std::string& name, std::initializer_list<const char*> names, Kind otherwise) {
    const auto found = std::find(names.begin(), names.end(), name);
    return found == names.end() ? otherwise : static_cast<Kind>(found - names.begin());
}

// Scales the lengths; angles and opacity stay as they are.
Shape scaled(Shape shape, float scale) {
    shape.at = shape.at * scale;
    shape.area = {shape.area.width * scale, shape.area.height * scale};
    shape.size *= scale;
    shape.thick *= scale;
    shape.round *= scale;
    shape.soft *= scale;
    return shape;
}

// The tables are filled in the constructor and do not change afterwards, so pointers to their
// entries stay valid. Pictures, figures and particles are made from them when first asked for.
class StandIns {
public:
    StandIns() {
        std::vector<std::filesystem::path> found;
        std::error_code missing;
        // With the error code, a missing folder gives an empty loop instead of an exception.
        for (const auto& file : std::filesystem::directory_iterator(resourcePath() + "stand-ins", missing)) {
            if (file.path().extension() == ".json") found.push_back(file.path());
        }
        // As the first entry with a pattern stays, other files can't replace one from "common".
        // The rest is sorted by path, because a folder is listed in no particular order and the
        // same entry should win on every machine.
        std::sort(found.begin(), found.end(), [](const auto& a, const auto& b) {
            return std::pair{a.stem() != "common", a} < std::pair{b.stem() != "common", b};  // what is shared goes first
        });
        for (const auto& file : found) read(file);
    }

    const std::vector<std::string>& faults() const { return faults_; }

    bool knows(const std::string& name) const {
        return pictures_.find(name) || figures_.find(name) || particles_.find(name);
    }

    struct Picture {
        Size size;
        Drawing draw;
    };

    // An unknown name is cached as well, so asking again does not log it again. The reference
    // survives later insertions, because an unordered_map does not move its elements.
    const Picture& picture(const std::string& name) {
        const auto [kept, isNew] = pictureCache_.try_emplace(name);
        if (isNew) kept->second = makePicture(name, 0);
        return kept->second;
    }

    // The figure keeps a reference to this table, and makes its animations and attachments from it
    // later.
    const Figure& figure(const std::string& name) {
        auto& kept = figureCache_[name];
        if (!kept) kept = std::make_unique<TableFigure>(*this, name);
        return *kept;
    }

    const ParticleLook& particles(const std::string& name) {
        const auto [kept, isNew] = particleCache_.try_emplace(name);
        ParticleLook& look = kept->second;
        if (!isNew) return look;
        const auto entry = particles_.find(name);
        if (entry) {
            const Value& value = *entry->value;
            look.size = number(value, "size", 24);
            // A lower limit keeps the duration from being zero or negative.
            look.seconds = std::max(0.1f, number(value, "seconds", 1));
            look.drift = named(text(value, "move", entry->numbers), {"burst", "rise", "fall", "glow"}, Drift::burst);
            if (const auto spread = floats<2>(value, "spread")) {
                look.spread = {(*spread)[0], (*spread)[1]};
            } else {
                // Without a spread of its own, it follows the size: 24 gives 96 in both
                // directions.
                look.spread = {look.size * 4, look.size * 4};
            }
        }
        Shape grain;
        grain.kind = Shape::Kind::emoji;
        grain.words = entry ? text(*entry->value, "emoji", entry->numbers) : "";
        // Reached by unknown names and by entries without an emoji, so that something can be seen
        // in both cases.
        if (grain.words.empty()) grain.words = "✨";
        grain.size = look.size;
        // A valid colour in "puff" takes precedence over the emoji and turns the grain into a soft
        // circle. A text that is no colour leaves the emoji in place.
        if (const auto puff = entry ? colourFrom(text(*entry->value, "puff", entry->numbers)) : std::nullopt) {
            grain.kind = Shape::Kind::circle;
            grain.colour = *puff;
            grain.area = {look.size, look.size};
            grain.soft = look.size / 2;
            look.grows = true;
        }
        look.draw = {grain};
        return look;
    }

private:
    // Makes its parts at once, but an animation or attachment when it is first asked for. Those go
    // into mutable caches, because the methods that return them are const.
    class TableFigure : public Figure {
    public:
        TableFigure(StandIns& table, const std::string& name) : table_(table) {
            const auto entry = table.figures_.find(name);
            if (!entry) {
                box = {-50, 0, 100, 100};
                parts.emplace_back().draw = table.unknown(name, {100, 100});
                // The substitute is drawn from 0 to 100, while the box reaches from -50 to 50, so
                // it moves left by half its width.
                for (Shape& shape : parts.back().draw) shape.at.x -= 50;
                return;
            }
            numbers_ = entry->numbers;
            const auto given = floats<4>(*entry->value, "box").value_or(std::array<float, 4>{-50, 0, 100, 100});
            // Has to be set before addParts, since shapes without a place or size of their own
            // take them from the box.
            box = {given[0], given[1], given[2], given[3]};
            addParts(parts, *entry->value, numbers_);
            addAll(*entry->value, "slots", slots_);
            addAll(*entry->value, "animations", animations_);
        }

        // Returns null for an animation that the table does not have.
        const FigureAnimation* animation(const std::string& name) const override {
            return cached(animationCache_, name, animations_, [&](const Value& value, const Numbers& numbers, int) {
                FigureAnimation made;
                made.move = moveOf(value, numbers);
                made.seconds = std::max(0.01f, number(value, "seconds", 1));
                addParts(made.parts, value, numbers);
                const auto joining = value.FindMember("joining");
                if (joining == value.MemberEnd() || !joining->value.IsArray()) return made;
                for (const Value& each : joining->value.GetArray()) {
                    if (!each.IsObject()) continue;
                    FigurePart part;
                    part.draw = table_.drawing(each, numbers, box, 0);
                    // The next line needs a first shape.
                    if (part.draw.empty()) continue;
                    // A joining part moves about the place of its first shape.
                    part.about = part.draw.front().at;
                    part.joining = number(each, "after", 0);
                    made.parts.push_back(std::move(part));
                }
                return made;
            });
        }

        const FigureSlot* attachment(const std::string& name) const override {
            // Here the entry is the list of shapes itself, not an object with a "draw" list. The
            // slot also keeps its position in the table.
            return cached(slotCache_, name, slots_, [&](const Value& value, const Numbers& numbers, int order) {
                FigureSlot made{order, {}};
                addPartsOf(made.parts, value, numbers);
                return made;
            });
        }

    private:
        static Move moveOf(const Value& value, const Numbers& numbers) {
            return named(text(value, "move", numbers),
                         {"still", "hop", "bob", "shake", "spin", "pulse", "sway", "wave", "blink"}, Move::still);
        }

        void addParts(FigureParts& to, const Value& entry, const Numbers& numbers) const {
            const auto list = entry.FindMember("draw");
            if (list != entry.MemberEnd()) addPartsOf(to, list->value, numbers);
        }

        // A shape with a move of its own is a part of its own; the others stay together.
        void addPartsOf(FigureParts& to, const Value& list, const Numbers& numbers) const {
            if (!list.IsArray()) return;
            for (const Value& each : list.GetArray()) {
                if (!each.IsObject()) continue;
                const Move move = moveOf(each, numbers);
                // Shapes that are still join the last part if that is still too. The moves still,
                // still, hop, still give three parts: the first two shapes, the hopping one and
                // the last one. The last can't go back to the first part without changing the
                // order in which they are drawn.
                if (to.empty() || move != Move::still || to.back().move != Move::still) {
                    FigurePart& part = to.emplace_back();
                    part.move = move;
                    part.seconds = std::max(0.01f, number(each, "seconds", 1));
                }
                FigurePart& part = to.back();
                const Drawing drawn = table_.shape(each, numbers, box, 0);
                // The first shape that draws something sets the point that the part moves about:
                // its "about", or else its own place. An entry whose picture turned out empty
                // leaves this to the next one.
                if (part.draw.empty() && !drawn.empty()) {
                    const auto about = floats<2>(each, "about");
                    part.about = about ? Point{(*about)[0], (*about)[1]} : drawn.front().at;
                }
                part.draw.insert(part.draw.end(), drawn.begin(), drawn.end());
            }
        }

        static void addAll(const Value& entry, const char* key, Entries& to) {
            const auto list = entry.FindMember(key);
            if (list == entry.MemberEnd() || !list->value.IsObject()) return;
            for (const auto& member : list->value.GetObject()) to.add(member.name.GetString(), member.value);
        }

        // A name without an entry is remembered as an empty optional, so it is searched for once
        // and gives null each time. The pointers stay valid when more is cached, because a map
        // does not move its elements.
        template <class Made, class Make>
        const Made* cached(std::map<std::string, std::optional<Made>>& cache, const std::string& name,
                           const Entries& entries, const Make& make) const {
            const auto [kept, isNew] = cache.try_emplace(name);
            if (isNew) {
                if (auto entry = entries.find(name)) {
                    // Its own numbers count first, then those of the figure.
                    entry->numbers.insert(entry->numbers.end(), numbers_.begin(), numbers_.end());
                    // If the figure "hero%d" was asked for as "hero2" and its animation "walk%d"
                    // as "walk7", the numbers are 7 and 2, so "$1" in a text gives 7 and "$2"
                    // gives 2.
                    kept->second = make(*entry->value, entry->numbers, entry->order);
                }
            }
            return kept->second ? &*kept->second : nullptr;
        }

        // The table owns this figure through its cache, so it outlives it.
        StandIns& table_;
        Numbers numbers_;
        Entries slots_;
        Entries animations_;
        mutable std::map<std::string, std::optional<FigureSlot>> slotCache_;
        mutable std::map<std::string, std::optional<FigureAnimation>> animationCache_;
    };

    void read(const std::filesystem::path& path) {
        const std::string file = path.filename().string();
        // Allocated on its own, because the entries keep pointers to its values, and these must
        // not move when files_ grows.
        auto document = std::make_unique<rapidjson::Document>();
        // A file that can't be read is parsed as an empty text, which is a parse error and so is
        // reported below.
        document->Parse(readFile(path.string()).value_or("").c_str());
        if (document->HasParseError() || !document->IsObject()) {
            const std::string why = document->HasParseError() ? rapidjson::GetParseError_En(document->GetParseError())
                                                              : "it is no object";
            fault(file + ": " + why + " (at byte " + std::to_string(document->GetErrorOffset()) + ")");
            return;
        }
        for (const auto& [section, entries] :
             {std::pair{"pictures", &pictures_}, {"skeletons", &figures_}, {"particles", &particles_}}) {
            const auto list = document->FindMember(section);
            if (list == document->MemberEnd() || !list->value.IsObject()) continue;
            for (const auto& member : list->value.GetObject()) {
                if (member.value.IsObject()) {
                    // Stored without the folder, as the public functions also remove it before
                    // they search.
                    entries->add(baseName(member.name.GetString()), member.value);
                } else {
                    fault(file + ": " + member.name.GetString() + " is no object");
                }
            }
        }
        files_.push_back(std::move(document));
    }

    // Logged at once, and kept for standInFaults.
    void fault(const std::string& line) {
        faults_.push_back(line);
        logLine("stand-in pictures: " + line);
    }

    // Doesn't use the cache, so a picture within others is made anew for each of them. The depth
    // says how many pictures surround this one.
    Picture makePicture(const std::string& name, int depth) {
        const auto entry = pictures_.find(name);
        if (!entry) return {{100, 100}, unknown(name, {100, 100})};
        const auto size = floats<2>(*entry->value, "size").value_or(std::array<float, 2>{100, 100});
        // Shapes that give no place or size of their own are fitted to this area.
        const Rect whole{0, 0, size[0], size[1]};
        return {{size[0], size[1]}, drawing(*entry->value, entry->numbers, whole, depth)};
    }

    static Drawing unknown(const std::string& name, Size size) {
        logLine("nothing to show for " + name);
        Shape box;
        box.at = {size.width / 2, size.height / 2};
        box.area = size;
        box.colour = {128, 128, 128, 160};
        box.round = 8;
        // The copy takes over the centre of the box, so the name stands in its middle.
        Shape words = box;
        words.kind = Shape::Kind::text;
        words.words = name;
        words.size = 12;
        words.colour = {};
        return {box, words};
    }

    Drawing drawing(const Value& entry, const Numbers& numbers, Rect whole, int depth) {
        const auto list = entry.FindMember("draw");
        return list == entry.MemberEnd() ? Drawing{} : shapes(list->value, numbers, whole, depth);
    }

    Drawing shapes(const Value& list, const Numbers& numbers, Rect whole, int depth) {
        Drawing drawn;
        if (!list.IsArray()) return drawn;
        for (const Value& entry : list.GetArray()) {
            if (!entry.IsObject()) continue;
            const Drawing one = shape(entry, numbers, whole, depth);
            drawn.insert(drawn.end(), one.begin(), one.end());
        }
        return drawn;
    }

    // One shape, or those of the other picture that it names.
    Drawing shape(const Value& entry, const Numbers& numbers, Rect whole, int depth) {
        // Also needed when the entry names a picture: its place, flip and opacity are then applied
        // to that picture's shapes.
        const Shape own = shapeFrom(entry, numbers, whole);
        const std::string inner = text(entry, "picture", numbers);
        if (inner.empty()) return {own};
        if (depth == deepestPicture) return {};
        // The name is searched for as written, so it must not contain a folder.
        const Picture picture = makePicture(inner, depth + 1);
        const float scale = number(entry, "scale", 1);
        Drawing drawn;
        for (Shape part : picture.draw) {
            // Measured from the picture's centre, so that it is mirrored and scaled about it. In a
            // picture of 100 x 100, a part at (70, 50) becomes (20, 0), flipped (-20, 0), at scale
            // 2 (-40, 0), and with the entry at (200, 100) it ends at (160, 100).
            part.at = part.at - Point{picture.size.width / 2, picture.size.height / 2};
            if (own.flip) {
                part.at.x = -part.at.x;
                // In a mirror, a turn goes the other way round. A part that was flipped already is
                // flipped back.
                part.turn = -part.turn;
                part.flip = !part.flip;
            }
            part = scaled(std::move(part), scale);
            part.at = part.at + own.at;
            // The opacities multiply, with 255 as one: 128 within 128 gives 64.
            part.opacity = part.opacity * own.opacity / 255;
            drawn.push_back(std::move(part));
        }
        return drawn;
    }

    static Size circleOf(const Value& entry, Rect whole) {  // two radii make an oval
        if (const auto oval = floats<2>(entry, "radius")) return {2 * (*oval)[0], 2 * (*oval)[1]};
        // Without a radius, the circle is the largest that fits into the area.
        const float radius = number(entry, "radius", std::min(whole.width, whole.height) / 2);
        return {2 * radius, 2 * radius};
    }

    // The first key found among "panel", "circle", "arc", "emoji" and "text" decides the kind, so
    // an entry with both a panel and a text becomes a panel.
    static Shape shapeFrom(const Value& entry, const Numbers& numbers, Rect whole) {
        Shape shape;
        shape.at = {whole.x + whole.width / 2, whole.y + whole.height / 2};
        if (const auto at = floats<2>(entry, "at")) shape.at = {(*at)[0], (*at)[1]};
        shape.turn = number(entry, "turn", 0);
        shape.opacity = static_cast<int>(std::clamp(number(entry, "opacity", 255), 0.0f, 255.0f));
        const auto flip = entry.FindMember("flip");
        shape.flip = flip != entry.MemberEnd() && flip->value.IsBool() && flip->value.GetBool();
        shape.edge = colour(entry, "edge", numbers, shape.edge);
        // A visible edge gets a width even if none is given; a clear one gets 0.
        shape.thick = number(entry, "thick", shape.edge.a ? 4 : 0);
        shape.round = number(entry, "round", 0);
        shape.soft = number(entry, "soft", 0);
        shape.below = colourFrom(text(entry, "below", numbers));

        if (entry.HasMember("panel")) {
            shape.colour = colour(entry, "panel", numbers, {});
            const auto at = floats<4>(entry, "at");
            // Four numbers give a corner and a size, while a shape is placed by its centre: 10,
            // 20, 100, 40 puts the centre at (60, 40). Otherwise the panel fills the whole area.
            const Rect area = at ? Rect{(*at)[0], (*at)[1], (*at)[2], (*at)[3]} : whole;
            shape.at = {area.x + area.width / 2, area.y + area.height / 2};
            shape.area = {area.width, area.height};
        } else if (entry.HasMember("circle")) {
            shape.kind = Shape::Kind::circle;
            shape.colour = colour(entry, "circle", numbers, {});
            shape.area = circleOf(entry, whole);
            shape.span = std::clamp(number(entry, "span", 360), 0.0f, 360.0f);
        } else if (entry.HasMember("arc")) {
            shape.kind = Shape::Kind::arc;
            shape.colour = colour(entry, "arc", numbers, {});
            shape.area = circleOf(entry, whole);
            shape.span = std::clamp(number(entry, "span", 180), 0.0f, 360.0f);
            // An arc gets a width even without an edge, so this replaces the value set above.
            shape.thick = number(entry, "thick", 6);
        } else if (entry.HasMember("emoji")) {
            shape.kind = Shape::Kind::emoji;
            shape.words = text(entry, "emoji", numbers);
            shape.size = number(entry, "size", std::min(whole.width, whole.height));
        } else if (entry.HasMember("text")) {
            shape.kind = Shape::Kind::text;
            shape.words = text(entry, "text", numbers);
            shape.size = number(entry, "size", 20);
            shape.colour = colour(entry, "colour", numbers, {});
            // For a text, "outline" goes before "edge". The width is then worked out again,
            // because the outline may be visible where the edge was not, and its default is
            // thinner.
            shape.edge = colour(entry, "outline", numbers, shape.edge);
            shape.thick = number(entry, "thick", shape.edge.a ? 2 : 0);
        }
        return shape;
    }

    // The three tables point into these documents. Declared before them, they are destroyed after
    // them.
    std::vector<std::unique_ptr<rapidjson::Document>> files_;
    std::vector<std::string> faults_;
    Entries pictures_;
    Entries figures_;
    Entries particles_;
    std::unordered_map<std::string, Picture> pictureCache_;
    std::unordered_map<std::string, std::unique_ptr<Figure>> figureCache_;
    std::unordered_map<std::string, ParticleLook> particleCache_;
};

// Being local, the table is made at the first call, not while the program starts.
StandIns& table() {
    static StandIns standIns;
    return standIns;
}

}  // namespace

Size pictureSize(const std::string& file) {
    static std::unordered_map<std::string, Size> known;
    // Measuring loads the whole picture, so this is done once for each file.
    if (const auto kept = known.find(file); kept != known.end()) return kept->second;
    const std::string path = findFile(file);
    if (path.empty()) return table().picture(baseName(file)).size;  // not kept: a download may bring it later
    SDL_Surface* picture = IMG_Load(path.c_str());
    if (!picture) {
        logLine("damaged picture: " + path);
        // Kept, unlike the size for a missing file, so the damage is logged once.
        return known[file] = table().picture(baseName(file)).size;
    }
    const Size size{static_cast<float>(picture->w), static_cast<float>(picture->h)};
    SDL_FreeSurface(picture);
    return known[file] = size;
}

Rect skeletonBox(const std::string& file) { return figureStandIn(file).box; }

// Returns 0 for an unknown animation. A known one lasts at least 0.01 seconds, so the two can't be
// confused.
float skeletonAnimationSeconds(const std::string& file, const std::string& animation) {
    const FigureAnimation* found = figureStandIn(file).animation(animation);
    return found ? found->seconds : 0;
}

// Searches the tables without making or caching anything, and without logging an unknown name.
bool hasStandIn(const std::string& name) { return table().knows(baseName(name)); }
std::vector<std::string> standInFaults() { return table().faults(); }

const Drawing& pictureStandIn(const std::string& file) { return table().picture(baseName(file)).draw; }
const Figure& figureStandIn(const std::string& file) { return table().figure(baseName(file)); }
const ParticleLook& particleStandIn(const std::string& file) { return table().particles(baseName(file)); }

}  // namespace engine
