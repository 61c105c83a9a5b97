#include "engine/stand_ins/stand_ins.h"

#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <memory>

#include "engine/files.h"
#include "engine/platform.h"
#include "engine/sdl/picture_file.h"
#include "engine/stand_ins/stand_in_figure.h"
#include "engine/stand_ins/table_check.h"

namespace engine {
namespace {

// A file by its name and last folder: two of the same name may look different.
std::string lastPartsOf(const std::string& file) {
    // "a/b/c.png" gives "b/c.png", while "c.png" and "b/c.png" stay whole: npos + 1 is 0, so a
    // missing slash means starting at the beginning.
    const auto name = file.rfind('/');
    if (name == std::string::npos || name == 0) return file.substr(name + 1);
    return file.substr(file.rfind('/', name - 1) + 1);
}

// Without an entry the look keeps its default values and draws a sparkle.
ParticleLook particleLook(const std::optional<TableEntry>& entry) {
    ParticleLook look;
    Shape grain;
    grain.kind = Shape::Kind::emoji;
    grain.words = "✨";
    if (entry) {
        look.size = entry->number("size", look.size);
        look.seconds = std::max(0.1f, entry->number("seconds", look.seconds));
        look.drift = entry->oneOf("move", driftNames, Drift::burst);
        // Needs the size read above: a size of 20 without a "spread" gives 80 by 80.
        const Point spread = entry->point("spread").value_or(Point{4 * look.size, 4 * look.size});
        look.spread = {spread.x, spread.y};
        if (entry->has("emoji")) grain.words = entry->text("emoji");
        // A puff replaces the emoji, even one given in the same entry, by a soft circle that
        // grows.
        if (const auto puff = entry->colour("puff")) {
            grain.kind = Shape::Kind::circle;
            grain.colour = *puff;
            grain.soft = look.size / 2;
            look.grows = true;
        }
    }
    // Set only here because the entry may have changed the size.
    grain.size = look.size;
    grain.area = {look.size, look.size};
    look.draw = {grain};
    return look;
}

class StandIns {
public:
    StandIns() {
        // Read before the others, in whatever order filesIn() lists them; the loop skips it so
        // that its entries are not added twice.
        const std::string shared = "common.json";
        read(shared);
        for (const std::string& file : filesIn(folder()))
            if (file != shared && file.ends_with(".json")) read(file);
    }

    StandInPictures pictures;

    std::vector<std::string> faults() const {
        TableCheck check(pictures.entries);
        // Starts with the files that could not be read, as these are not in files_ and would
        // otherwise go unmentioned.
        check.faults = unread_;
        for (const auto& [file, table] : files_) check.check(file, *table);
        return check.faults;
    }

    bool knows(const std::string& name) const {
        return pictures.entries.find(name) || figures_.find(name) || particles_.find(name);
    }

    const Figure& figure(const std::string& name) {
        // The figure keeps a reference to `pictures`, which is declared before madeFigures_ and so
        // outlives it.
        auto& made = madeFigures_[name];
        if (!made) made = std::make_unique<StandInFigure>(pictures, figures_, name);
        return *made;
    }

    const ParticleLook& particles(const std::string& name) {
        const auto [kept, isNew] = madeParticles_.try_emplace(name);
        if (isNew) kept->second = particleLook(particles_.find(name));
        return kept->second;
    }

private:
    static std::string folder() { return resourcePath() + "stand-ins/"; }

    void read(const std::string& file) {
        auto document = std::make_unique<rapidjson::Document>();
        // A file that cannot be read is parsed as empty text, which RapidJSON reports as an error,
        // so it ends up in unread_ like a malformed one.
        document->Parse(readFile(folder() + file).value_or("").c_str());
        if (document->HasParseError() || !document->IsObject()) {
            const std::string why = document->HasParseError() ? rapidjson::GetParseError_En(document->GetParseError())
                                                              : "not a JSON object";
            unread_.push_back(file + ": " + why + " (at byte " + std::to_string(document->GetErrorOffset()) + ")");
            logLine("stand-in pictures: " + unread_.back());
            return;
        }
        for (const auto& [section, entries] :
             {std::pair{"pictures", &pictures.entries}, {"skeletons", &figures_}, {"particles", &particles_}}) {
            const auto list = document->FindMember(section);
            // A file need not have all three sections; one that is absent or not an object is
            // passed over here.
            if (list == document->MemberEnd() || !list->value.IsObject()) continue;
            for (const auto& member : list->value.GetObject()) entries->add(member.name.GetString(), member.value);
        }
        // The document stays for faults(). It is held by pointer, so the values passed to add()
        // keep their addresses when the vector grows.
        files_.emplace_back(file, std::move(document));
    }

    std::vector<std::pair<std::string, std::unique_ptr<rapidjson::Document>>> files_;
    std::vector<std::string> unread_;
    TableEntries figures_;
    TableEntries particles_;
    std::unordered_map<std::string, std::unique_ptr<Figure>> madeFigures_;
    std::unordered_map<std::string, ParticleLook> madeParticles_;
};

StandIns& table() {
    // Read at the first call, not at program start, and only once.
    static StandIns standIns;
    return standIns;
}

std::unordered_map<std::string, Size> knownSizes;  // by path

}  // namespace

Size pictureSize(const std::string& file) {
    const std::string path = findFile(file);
    // Not kept in knownSizes, so a file that is missing now is looked for again next time.
    if (path.empty()) return table().pictures.find(lastPartsOf(file)).size;
    if (const auto kept = knownSizes.find(path); kept != knownSizes.end()) return kept->second;
    const auto size = sizeOfPictureFile(path);
    return knownSizes[path] = size ? *size : table().pictures.find(lastPartsOf(file)).size;
}

// Needed when the file at a known path changes, since pictureSize() would go on returning the old
// size. A path that is not kept does no harm.
void forgetSize(const std::string& file) { knownSizes.erase(findFile(file)); }
bool isPicture(const std::string& path) { return loadPictureFile(path) != nullptr; }

bool hasStandIn(const std::string& name) { return table().knows(lastPartsOf(name)); }
std::vector<std::string> standInFaults() { return table().faults(); }

const Drawing& pictureStandIn(const std::string& file) { return table().pictures.find(lastPartsOf(file)).draw; }
const Figure& figureStandIn(const std::string& file) { return table().figure(lastPartsOf(file)); }
const ParticleLook& particleStandIn(const std::string& file) { return table().particles(lastPartsOf(file)); }

}  // namespace engine
