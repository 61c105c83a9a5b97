/*
 * Builds a skeleton's parts from its table entry. The constructor converts the box and the "draw"
 * list at once, but hands over the slots and animations unconverted; animation() and attachment()
 * convert one on its first request and keep the result, even if nothing was found. Both rely on
 * partsOf(), which leaves the shapes to the shared StandInPictures and only groups them by how
 * they move.
 */
#include "engine/stand_ins/stand_in_figure.h"

#include <algorithm>

namespace engine {
namespace {

Move moveOf(const TableEntry& entry) { return entry.oneOf("move", moveNames, Move::still); }

float secondsOf(const TableEntry& entry) { return std::max(0.01f, entry.number("seconds", 1)); }

}  // namespace

StandInFigure::StandInFigure(const StandInPictures& pictures, const TableEntries& figures, const std::string& name)
    : pictures_(pictures) {
    // Reaches from -50 to 50 across and from 0 to 100 in y, and stays so if the entry gives no
    // box.
    box = {-50, 0, 100, 100};
    const auto entry = figures.find(name);
    if (!entry) {
        parts.emplace_back().draw = StandInPictures::unknown(name, box);
        return;
    }
    numbers_ = entry->numbers();
    // Must come before partsOf(), which centres shapes without an "at" in this box.
    box = entry->rect("box").value_or(box);
    parts = partsOf(entry->list("draw"));
    slots_.addAll(entry->value("slots"));
    animations_.addAll(entry->value("animations"));
}

// Each shape with a `move` becomes a part of its own; consecutive shapes without one form a common part.
FigureParts StandInFigure::partsOf(const std::vector<TableEntry>& shapes) const {
    FigureParts made;
    for (const TableEntry& each : shapes) {
        const Drawing drawn = pictures_.shape(each, box);
        if (drawn.empty()) continue;
        const Move move = moveOf(each);
        // A still shape joins the last part only if that one is still, too: still, still, moving,
        // still gives three parts. Two moving shapes in a row stay apart even if their moves are
        // the same.
        if (made.empty() || move != Move::still || made.back().move != Move::still) {
            // Length and pivot come from the shape that opens the part; those of still shapes that
            // join later are ignored.
            made.push_back({{}, move, secondsOf(each), each.point("about").value_or(drawn.front().at), {}});
        }
        made.back().draw.insert(made.back().draw.end(), drawn.begin(), drawn.end());
    }
    return made;
}

// The numbers in the name of the slot or animation come before those in the figure's name.
std::optional<TableEntry> StandInFigure::find(const TableEntries& entries, const std::string& name) const {
    auto entry = entries.find(name);
    if (entry) entry->addNumbers(numbers_);
    return entry;
}

const FigureAnimation* StandInFigure::animation(const std::string& name) const {
    const auto [kept, isNew] = madeAnimations_.try_emplace(name);
    auto& made = kept->second;
    if (const auto entry = isNew ? find(animations_, name) : std::nullopt) {
        made.emplace(FigureAnimation{moveOf(*entry), secondsOf(*entry), partsOf(entry->list("draw"))});
        // Each item has a "draw" list of its own and becomes a single still part, so a "move" on
        // its shapes has no effect.
        for (const TableEntry& each : entry->list("joining")) {
            const Drawing drawn = pictures_.drawing(each, box);
            if (drawn.empty()) continue;
            made->parts.push_back({drawn, Move::still, 1, drawn.front().at, each.number("after", 0)});
        }
    }
    return made ? &*made : nullptr;
}

const FigureSlot* StandInFigure::attachment(const std::string& name) const {
    const auto [kept, isNew] = madeSlots_.try_emplace(name);
    auto& made = kept->second;
    if (const auto entry = isNew ? find(slots_, name) : std::nullopt) {
        made.emplace(FigureSlot{entry->order(), partsOf(entry->items())});
    }
    return made ? &*made : nullptr;
}

}  // namespace engine
