/*
 * Flattens the pictures of the table into plain lists of shapes. find() makes a picture through
 * make(), drawing() and shape(), and keeps it by name. A shape that names an inner picture leads
 * back to make(), one level deeper, and placed() converts what comes back to the outer picture's
 * coordinates. Inner pictures are not kept but made again for each use.
 */
#include "engine/stand_ins/stand_in_pictures.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <tuple>

#include "engine/platform.h"

namespace engine {
namespace {

constexpr int deepestPicture = 8;  // limit for pictures within pictures, in case one contains itself
constexpr Size unknownSize{100, 100};
constexpr float screenWidth = 1024;

// Without a radius the circle fills the shorter side: an area of 200 by 100 gives a radius of 50
// and a size of 100 by 100.
Size circleOf(const TableEntry& entry, Rect whole) {  // two radii make an oval
    if (const auto oval = entry.point("radius")) return {2 * oval->x, 2 * oval->y};
    const float radius = entry.number("radius", std::min(whole.width, whole.height) / 2);
    return {2 * radius, 2 * radius};
}

// Reads what all kinds have in common, then lets the first key found among panel, circle, arc,
// emoji and text decide the kind and override some of it. An entry with "picture" uses the result
// only for its place, turn, opacity and flip.
Shape shapeFrom(const TableEntry& entry, Rect whole) {
    Shape shape;
    shape.at = entry.point("at").value_or(Point{whole.x + whole.width / 2, whole.y + whole.height / 2});
    shape.turn = entry.number("turn", 0);
    shape.opacity = static_cast<int>(std::clamp(entry.number("opacity", 255), 0.0f, 255.0f));
    shape.flip = entry.isTrue("flip");
    shape.edge = entry.colour("edge").value_or(shape.edge);
    // A visible edge colour is enough to get an outline; without one the thickness is 0 unless
    // given.
    shape.thick = entry.number("thick", shape.edge.a ? 4 : 0);
    shape.round = entry.number("round", 0);
    shape.soft = entry.number("soft", 0);
    shape.below = entry.colour("below");

    if (entry.has("panel")) {
        shape.colour = entry.colour("panel").value_or(Colour{});
        // For a panel "at" is a rectangle, not a centre: 10, 20, 100, 50 gives the centre 60, 45.
        // Without it the panel fills the whole area.
        const Rect area = entry.rect("at").value_or(whole);
        shape.at = {area.x + area.width / 2, area.y + area.height / 2};
        shape.area = {area.width, area.height};
    } else if (entry.has("circle")) {
        shape.kind = Shape::Kind::circle;
        shape.colour = entry.colour("circle").value_or(Colour{});
        shape.area = circleOf(entry, whole);
        shape.span = std::clamp(entry.number("span", 360), 0.0f, 360.0f);
    } else if (entry.has("arc")) {
        shape.kind = Shape::Kind::arc;
        shape.colour = entry.colour("arc").value_or(Colour{});
        shape.area = circleOf(entry, whole);
        shape.span = std::clamp(entry.number("span", 180), 0.0f, 360.0f);
        shape.thick = entry.number("thick", 6);
    } else if (entry.has("emoji")) {
        shape.kind = Shape::Kind::emoji;
        shape.words = entry.text("emoji");
        shape.size = entry.number("size", std::min(whole.width, whole.height));
    } else if (entry.has("text")) {
        shape.kind = Shape::Kind::text;
        shape.words = entry.text("text");
        shape.size = entry.number("size", 20);
        shape.colour = entry.colour("colour").value_or(Colour{});
        shape.edge = entry.colour("outline").value_or(shape.edge);
        // Read again because "outline" may have set the edge only now, and because text gets a
        // thinner default.
        shape.thick = entry.number("thick", shape.edge.a ? 2 : 0);
    }
    return shape;
}

// Converts a shape of an inner picture, relative to that picture's centre, to the coordinates of the outer picture.
Shape placed(Shape shape, const Shape& picture, float scale) {
    // Mirroring comes before the turn and reverses the shape's own turn, as a mirrored image turns
    // the other way. Two flips cancel each other.
    if (picture.flip) {
        shape.at.x = -shape.at.x;
        shape.turn = -shape.turn;
        shape.flip = !shape.flip;
    }
    const float turn = picture.turn * std::numbers::pi_v<float> / 180;
    const Point at = shape.at * scale;
    // Turns the scaled offset about the inner picture's centre: with a turn of 90, (10, 0) becomes
    // (0, -10). The place of the picture itself is not scaled.
    shape.at = picture.at +
               Point{at.x * std::cos(turn) + at.y * std::sin(turn), at.y * std::cos(turn) - at.x * std::sin(turn)};
    shape.turn += picture.turn;
    shape.area = {shape.area.width * scale, shape.area.height * scale};
    for (float* length : {&shape.size, &shape.thick, &shape.round, &shape.soft}) *length *= scale;
    // Opacities multiply on a scale of 255: 128 within 128 gives 64.
    shape.opacity = shape.opacity * picture.opacity / 255;
    return shape;
}

// Clips a plain panel to the rectangle and rounds its edges, so that adjacent panels have no gap.
void cutAt(Rect border, Shape& shape) {
    if (shape.kind != Shape::Kind::panel || shape.turn != 0 || shape.round > 0 || shape.thick > 0 || shape.soft > 0)
        return;
    // Rounds both edges instead of centre and length, so neighbours that share an edge round it
    // alike. Centre 10.3 and length 20.2 give edges 0.2 and 20.4, thus 0 and 20, and a panel that
    // starts at 20.4 also starts at 20. One that lies wholly outside shrinks to length 0 at the
    // border.
    const auto within = [](float at, float length, float from, float size) {
        const float low = std::clamp(std::round(at - length / 2), from, from + size);
        const float high = std::clamp(std::round(at + length / 2), from, from + size);
        return std::pair{(low + high) / 2, high - low};
    };
    std::tie(shape.at.x, shape.area.width) = within(shape.at.x, shape.area.width, border.x, border.width);
    std::tie(shape.at.y, shape.area.height) = within(shape.at.y, shape.area.height, border.y, border.height);
}

}  // namespace

const StandInPicture& StandInPictures::find(const std::string& name) {
    const auto [kept, isNew] = made_.try_emplace(name);
    // make() does not touch the map, and an unordered_map leaves its elements in place when it
    // grows, so references handed out earlier stay valid.
    if (isNew) kept->second = make(name, 0);
    return kept->second;
}

StandInPicture StandInPictures::make(const std::string& name, int depth) const {
    const auto entry = entries.find(name);
    const Rect unknownArea{0, 0, unknownSize.width, unknownSize.height};
    if (!entry) return {unknownSize, unknown(name, unknownArea)};
    const Point size = entry->point("size").value_or(Point{unknownSize.width, unknownSize.height});
    return {{size.x, size.y}, drawing(*entry, {0, 0, size.x, size.y}, depth)};
}

// The label shares the centre and area of the box and follows it in the list. A missing inner
// picture is logged each time it is made, a missing outer one only at its first find().
Drawing StandInPictures::unknown(const std::string& name, Rect whole) {
    logLine("no picture and no stand-in for " + name);
    Shape box;
    box.at = {whole.x + whole.width / 2, whole.y + whole.height / 2};
    box.area = {whole.width, whole.height};
    box.colour = {128, 128, 128, 160};
    box.round = 8;
    Shape words = box;
    words.kind = Shape::Kind::text;
    words.words = name;
    words.size = 12;
    words.colour = {};
    return {box, words};
}

Drawing StandInPictures::drawing(const TableEntry& entry, Rect whole, int depth) const {
    Drawing drawn;
    for (const TableEntry& each : entry.list("draw")) {
        const Drawing one = shape(each, whole, depth);
        drawn.insert(drawn.end(), one.begin(), one.end());
    }
    return drawn;
}

Drawing StandInPictures::shape(const TableEntry& entry, Rect whole, int depth) const {
    const Shape own = shapeFrom(entry, whole);
    const std::string inner = entry.text("picture");
    if (inner.empty()) return {own};
    // Ends the recursion with nothing drawn. A picture that contains itself is made at depths 0 to
    // 8, so its other shapes appear nine times.
    if (depth == deepestPicture) return {};
    const StandInPicture picture = make(inner, depth + 1);
    Drawing drawn;
    for (Shape part : picture.draw) {
        // Inner shapes are measured from the picture's corner, but placed() expects them from its
        // centre. In a picture of 200 by 100, a shape at (150, 50) becomes (50, 0); with scale 2
        // and the picture at (400, 300) it ends up at (500, 300).
        part.at = part.at - Point{picture.size.width / 2, picture.size.height / 2};
        drawn.push_back(placed(std::move(part), own, entry.number("scale", 1)));
        // Without clipping, the invisible parts of such a large picture would be painted, too.
        if (picture.size.width > screenWidth) cutAt(whole, drawn.back());
    }
    return drawn;
}

}  // namespace engine
