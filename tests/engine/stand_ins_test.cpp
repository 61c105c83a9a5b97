/*
 * Checks the drawings that stand in for pictures, skeletons and particles, and the nodes that show
 * them. The first tests run the table check over the built-in table and over a small one full of
 * mistakes. The others look names up, with numbers and folders in them, and compare the resulting
 * shapes, boxes and durations with expected values.
 */
#include "engine/stand_ins/stand_ins.h"

#include <gtest/gtest.h>
#include <rapidjson/document.h>

#include "engine/pictures.h"
#include "engine/stand_ins/table_check.h"
#include "engine/stand_ins/table_entry.h"

namespace engine {
namespace {

TEST(StandIns, TheTableHasNoMistakes) { EXPECT_EQ(standInFaults(), std::vector<std::string>{}); }

TEST(StandIns, AMistakeIsToldWithItsPlace) {
    rapidjson::Document table;
    table.Parse(R"({
      "pictures": {
        "dot_%d.png": {"size": [9, 9], "draw": [{"circle": ["#ff0000", "red"]}, {"emojy": "🍕"}]},
        "two.png": {"sise": [9, 9], "draw": [{"picture": "dot_7.png"}, {"picture": "dots.png"}]}},
      "skeletons": {
        "cook_ani": {"slots": {"pan_%d_%d": [{"picture": "dot_$2.png"}, {"picture": "dot_$3.png"}]},
                     "animations": {"cook_a": {"move": "jump"}}}},
      "particles": {"smoke.plist": {"puff": "#12345", "move": "rise"}}})");
    ASSERT_FALSE(table.HasParseError());
    TableEntries pictures;
    // The check needs the known pictures beforehand to judge references: "dot_7.png" fits the
    // entry "dot_%d.png", while "dots.png" fits none.
    pictures.addAll(&table["pictures"]);
    TableCheck check(pictures);
    check.check("a.json", table);
    // The faults come in the order of the table. "dot_$2.png" passes because "pan_%d_%d" has a
    // second number, but there is no third one for "$3".
    EXPECT_EQ(check.faults, (std::vector<std::string>{
                                "a.json: dot_%d.png: there is no colour \"red\"",
                                "a.json: dot_%d.png: unknown kind of shape",
                                "a.json: two.png: \"sise\" is not a key of a drawing",
                                "a.json: two.png: there is no picture \"dots.png\"",
                                "a.json: cook_ani: pan_%d_%d: there is no picture \"dot_$3.png\"",
                                "a.json: cook_ani: cook_a: there is no move \"jump\"",
                                "a.json: smoke.plist: there is no colour \"#12345\"",
                            }));
    check.faults.clear();
    // The same object remembers the entries of the first table, so their names now count as
    // duplicates.
    check.check("b.json", table);
    EXPECT_EQ(check.faults.front(), "b.json: dot_%d.png: is in a.json already");
}

TEST(StandIns, ANameWithNumbersFindsItsEntryAndFillsIt) {
    EXPECT_EQ(pictureSize("black_screen.png"), (Size{1024, 768}));
    EXPECT_EQ(pictureSize("some/folder/coin_25.png"), pictureSize("coin_7.png"));
    // The number from the name is filled into the words of the drawing.
    EXPECT_EQ(figureStandIn("skeleton").attachment("level_25")->parts.front().draw.back().words, "25");
    EXPECT_TRUE(hasStandIn("coin_25.png"));
    EXPECT_FALSE(hasStandIn("nobody_drew_this.png"));
    // Even an unknown picture gets a drawing, and its last shape shows the missing name.
    EXPECT_EQ(pictureStandIn("nobody_drew_this.png").back().words, "nobody_drew_this.png");
}

TEST(StandIns, AnEntryWithAFolderIsForFilesOfThatFolder) {
    // Tells which entry was chosen by the order of adding, counted from 0, or -1 for none.
    const auto found = [](const std::string& file) {
        static const rapidjson::Document written(rapidjson::kObjectType);
        TableEntries entries;
        for (const char* name : {"na_%d_ani", "nachos/na_%d_ani", "nachos/na_only.png"}) entries.add(name, written);
        const auto entry = entries.find(file);
        return entry ? entry->order() : -1;
    };
    EXPECT_EQ(found("na_1_ani"), 0);
    // Both patterns fit, and the one with the folder wins. Files of other folders fall back to the
    // pattern without one, but an entry with a folder doesn't serve a bare name.
    EXPECT_EQ(found("nachos/na_1_ani"), 1);
    EXPECT_EQ(found("upgrade/na_1_ani"), 0);
    EXPECT_EQ(found("na_only.png"), -1);
}

TEST(StandIns, WhatIsLargerThanTheScreenIsCutAtThePictureThatShowsIt) {
    float covered = 0;
    for (const Shape& shape : pictureStandIn("bu_raw_indication.png")) {
        if (shape.kind != Shape::Kind::panel || shape.edge.a > 0) continue;
        covered += shape.area.width * shape.area.height;
    }
    // That is 786432 - 37440 = 748992, small enough for a float to hold exactly.
    EXPECT_EQ(covered, 1024 * 768 - 312 * 120);  // everything except the hole, without gaps or overlaps
}

TEST(Pictures, StandOnTheirMiddleAndFiguresOnTheirRoot) {
    Node parent;
    const Sprite* sprite = parent.addSprite("black_screen.png", {600, 400});
    EXPECT_EQ(sprite->box(), (Rect{600 - 512, 400 - 384, 1024, 768}));

    Skeleton* figure = parent.addSkeleton("character_1_ani", {100, 50});
    const Rect root = figureStandIn("character_1_ani").box;
    figure->scale = {-0.5f, 0.5f};
    EXPECT_EQ(figure->size(), (Size{0, 0}));
    // The negative scale mirrors the figure, so the right edge of the root becomes the left edge
    // of the box. With a root from x = -40 and 100 wide, the box would start at 100 - 60 / 2 = 70
    // and be 50 wide.
    EXPECT_EQ(figure->box(), (Rect{100 - (root.x + root.width) / 2, 50 + root.y / 2, root.width / 2, root.height / 2}));
    EXPECT_GT(figure->animationSeconds("ch1_animation_happy"), 0);
    EXPECT_EQ(figure->animationSeconds("nobody moves so"), 0);
}

TEST(Pictures, ABarKeepsItsPercentageWithinItsRange) {
    ProgressBar bar("black_screen.png", Fill::fromLeft);
    for (const auto& [asked, kept] : {std::pair{39.9f, 39.9f}, {140.0f, 100.0f}, {-3.0f, 0.0f}}) {
        bar.setPercentage(asked);
        EXPECT_EQ(bar.percentage(), kept);
    }
}

}  // namespace
}  // namespace engine
