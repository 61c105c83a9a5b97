// A skeleton from resources/stand-ins. Its slots and animations are read when they are first shown.
#pragma once

#include <map>

#include "engine/stand_ins/stand_in_pictures.h"

namespace engine {

class StandInFigure : public Figure {
public:
    StandInFigure(const StandInPictures& pictures, const TableEntries& figures, const std::string& name);
    const FigureAnimation* animation(const std::string& name) const override;
    const FigureSlot* attachment(const std::string& name) const override;

private:
    FigureParts partsOf(const std::vector<TableEntry>& shapes) const;
    std::optional<TableEntry> find(const TableEntries& entries, const std::string& name) const;

    const StandInPictures& pictures_;
    std::vector<int> numbers_;  // matched by "%d" in its name
    TableEntries slots_;
    TableEntries animations_;
    mutable std::map<std::string, std::optional<FigureSlot>> madeSlots_;
    mutable std::map<std::string, std::optional<FigureAnimation>> madeAnimations_;
};

}  // namespace engine
