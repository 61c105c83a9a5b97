/*
 * Paints a list of shapes, later ones over earlier ones, into a new surface. areaOf finds the
 * bounds and paint fills an area with pixels; for each shape, paintInPlace moves the origin to its
 * centre, turns the pen and sets the opacity, and paintShape picks the way to paint it. Units have
 * y pointing up, unlike cairo's rows, so paint flips the pen and paintLetters flips pictures back.
 * Both the bounds and the clip rely on reachOf, which must grow with whatever a shape paints
 * outside its area.
 */
#include "engine/sdl/painter.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/sdl/lettering.h"

namespace engine {
namespace {

constexpr double pi = std::numbers::pi;

double radians(double degrees) { return degrees * pi / 180; }

double fading(double way) { return way * way * (3 - 2 * way); }  // smoothstep, for values from 0 to 1

// How far the shadow of a raised panel falls; 0 for flat shapes.
float shadowOf(const Shape& shape) {
    const bool raised =
        shape.kind == Shape::Kind::panel && shape.round > 0 && shape.edge.a > 0 && shape.colour.a == 255;
    // A panel of 200 by 100 gets 100 * 0.06 = 6 units; one 20 units high would get 1.2 and is
    // raised to 1.5.
    return raised ? std::clamp(std::min(shape.area.width, shape.area.height) * 0.06f, 1.5f, 8.0f) : 0;
}

// How far a shape reaches from its centre before it is turned.
Size reachOf(const Shape& shape) {
    constexpr float softEdge = 1;
    const auto reach = [](Size size, float more) {
        return Size{size.width / 2 + more + softEdge, size.height / 2 + more + softEdge};
    };
    switch (shape.kind) {
        // The middle of the line runs along the border of the area, so half its thickness lies
        // outside.
        case Shape::Kind::arc: return reach(shape.area, shape.thick / 2);
        case Shape::Kind::emoji: return reach({1.2f * shape.size, shape.size}, 0);
        case Shape::Kind::text:  // an upper limit, since measuring the text would take too long here
            return reach({shape.size * static_cast<float>(shape.words.size() + 1), 1.6f * shape.size}, shape.thick);
        // The shadow is moved down by its own length and fades out over the same length again, so
        // it ends two lengths below the panel.
        default: return reach(shape.area, 2 * shadowOf(shape));
    }
}

void setColour(cairo_t* pen, Colour colour) {
    cairo_set_source_rgba(pen, colour.r / 255.0, colour.g / 255.0, colour.b / 255.0, colour.a / 255.0);
}

// Makes a path along the border of a panel or a circle, at the given distance inside it.
void trace(cairo_t* pen, const Shape& shape, double inside) {
    const double across = shape.area.width / 2 - inside, up = shape.area.height / 2 - inside;
    // The corners shrink with the distance, so that inner and outer borders stay parallel: a
    // radius of 10 becomes 6 at 4 units inside, and a square corner from 10 units on. A negative
    // distance makes the path larger than the shape.
    const double round = shape.round > 0 ? std::min({shape.round - inside, across, up}) : 0;
    cairo_new_path(pen);
    // Nothing is left that far inside. The path stays empty, and filling it paints nothing.
    if (across <= 0 || up <= 0) return;
    if (shape.kind == Shape::Kind::circle) {
        // A unit circle is stretched into an oval. The matrix is restored before anything is
        // stroked, otherwise the line would be stretched as well.
        cairo_save(pen);
        cairo_scale(pen, across, up);
        cairo_arc(pen, 0, 0, 1, 0, 2 * pi);
        cairo_restore(pen);
    } else if (round > 0) {
        // Cairo joins the four arcs with straight lines, which become the sides.
        cairo_arc(pen, across - round, up - round, round, 0, pi / 2);
        cairo_arc(pen, round - across, up - round, round, pi / 2, pi);
        cairo_arc(pen, round - across, round - up, round, pi, 3 * pi / 2);
        cairo_arc(pen, across - round, round - up, round, 3 * pi / 2, 2 * pi);
    } else {
        cairo_rectangle(pen, -across, -up, 2 * across, 2 * up);
    }
    cairo_close_path(pen);
}

// Fills a circle with the current colour, which fades out over the last `inside` units before the border.
void fillFadingCircle(cairo_t* pen, const Shape& shape, double inside) {
    const double across = shape.area.width / 2, up = shape.area.height / 2;
    // The part of the radius that fades: 10 units of a radius of 40 make 0.25. It stops at 1,
    // where the fading begins at the centre.
    const double way = std::min(1.0, inside / std::min(across, up));
    cairo_pattern_t* fade = cairo_pattern_create_radial(0, 0, 0, 0, 0, 1);
    // Nine stops from the border inwards, from transparent at 1 to opaque at 1 - way. A step of
    // 0.125 is exact in binary, so the loop does reach 1.
    for (double part = 0; part <= 1; part += 0.125)
        cairo_pattern_add_color_stop_rgba(fade, 1 - way * part, 0, 0, 0, fading(part));
    // Stretches the round mask to the oval. The colours stay in place, because cairo fixes a
    // source to the matrix in force when it was set.
    cairo_scale(pen, across, up);
    cairo_mask(pen, fade);
    cairo_pattern_destroy(fade);
}

// Fills a panel with the current colour, which fades out between `inside` units inside the border and `outside` units
// outside it. The panel is filled many times, each time a little smaller and more opaque.
void fillFadingPanel(cairo_t* pen, const Shape& shape, double outside, double inside) {
    // Measures the width of the fade in pixels, to take about one step for each: 12 units at 2
    // pixels per unit make 24 steps.
    double across = outside + inside, up = 0;
    cairo_user_to_device_distance(pen, &across, &up);
    const int steps = std::clamp(static_cast<int>(std::hypot(across, up)), 1, 128);
    cairo_push_group_with_content(pen, CAIRO_CONTENT_ALPHA);
    // Each smaller fill replaces the opacity below it. With the usual operator the layers would
    // add up and the fade would be too steep.
    cairo_set_operator(pen, CAIRO_OPERATOR_SOURCE);
    for (int step = 0; step < steps; ++step) {
        cairo_set_source_rgba(pen, 0, 0, 0, fading((step + 0.5) / steps));
        trace(pen, shape, (outside + inside) * step / steps - outside);
        cairo_fill(pen);
    }
    // Ending the group also brings back the caller's source and operator, so the mask is filled
    // with the caller's colour.
    cairo_pattern_t* fade = cairo_pop_group(pen);
    cairo_mask(pen, fade);
    cairo_pattern_destroy(fade);
}

void paintShadow(cairo_t* pen, const Shape& shape, double shadow) {
    cairo_save(pen);
    cairo_translate(pen, 0, -shadow);
    cairo_set_source_rgba(pen, 0.15, 0.07, 0, 0.3);
    fillFadingPanel(pen, shape, shadow, shadow);
    cairo_restore(pen);
}

// The colours of a panel or a circle from top to bottom. A raised panel is a little lighter above and darker below.
void setColours(cairo_t* pen, const Shape& shape, bool raised) {
    const Colour above = shape.colour, below = shape.below.value_or(above);
    cairo_pattern_t* colours = cairo_pattern_create_linear(0, shape.area.height / 2, 0, -shape.area.height / 2);
    // The middle stop matters where the light is cut off at 1. White stays white down to the
    // middle and only then falls to 0.93; with two stops it would darken from the top.
    for (const double place : {0.0, 0.5, 1.0}) {
        const auto part = [&](int from, int to, double light = 0) {
            return std::clamp((from + (to - from) * place) / 255 + light, 0.0, 1.0);
        };
        const double light = raised ? 0.07 - 0.14 * place : 0;
        cairo_pattern_add_color_stop_rgba(colours, place, part(above.r, below.r, light), part(above.g, below.g, light),
                                          part(above.b, below.b, light), part(above.a, below.a));
    }
    cairo_set_source(pen, colours);
    // The pen holds its own reference to the pattern.
    cairo_pattern_destroy(colours);
}

void paintArea(cairo_t* pen, const Shape& shape) {
    const double shadow = shadowOf(shape);
    if (shadow > 0) paintShadow(pen, shape, shadow);
    if (shape.span < 360) {
        // The sector is centred on straight down, as -pi / 2 points there with y up: a span of 90
        // runs from -135 to -45 degrees. Its radius is larger than the shape, so that the clip
        // cuts along the two straight sides alone.
        const double side = radians(shape.span / 2);
        cairo_move_to(pen, 0, 0);
        cairo_arc(pen, 0, 0, shape.area.width + shape.area.height, -pi / 2 - side, -pi / 2 + side);
        cairo_clip(pen);
    }
    setColours(pen, shape, shadow > 0);
    // A soft shape gets no edge line.
    if (shape.soft > 0) {
        if (shape.kind == Shape::Kind::circle) return fillFadingCircle(pen, shape, shape.soft);
        return fillFadingPanel(pen, shape, 0, shape.soft);
    }
    const bool edged = shape.thick > 0 && shape.edge.a > 0;
    // Plain panels end on whole pixels. Otherwise the background would shine through where two of them meet.
    if (!edged && shape.round == 0 && shape.turn == 0 && shape.kind == Shape::Kind::panel)
        cairo_set_antialias(pen, CAIRO_ANTIALIAS_NONE);
    // The line is centred on its path. With a thickness of 4 the path runs 2 units inside, and the
    // line ends exactly on the border.
    trace(pen, shape, edged ? shape.thick / 2 : 0);
    cairo_fill_preserve(pen);
    if (!edged) return;
    setColour(pen, shape.edge);
    cairo_set_line_width(pen, shape.thick);
    cairo_stroke(pen);
}

void paintArc(cairo_t* pen, const Shape& shape) {
    const double end = radians(shape.span / 2);
    cairo_save(pen);
    cairo_scale(pen, shape.area.width / 2, shape.area.height / 2);
    cairo_arc(pen, 0, 0, 1, -pi / 2 - end, -pi / 2 + end);
    // The path keeps its oval form, while the line gets the same thickness all along.
    cairo_restore(pen);
    setColour(pen, shape.colour);
    cairo_set_line_width(pen, shape.thick);
    cairo_set_line_cap(pen, CAIRO_LINE_CAP_ROUND);
    cairo_stroke(pen);
}

void paintLetters(cairo_t* pen, const Pixels& letters, double perUnit, bool flip) {
    if (!letters) return;
    double left = -widthOf(letters) / perUnit / 2, top = heightOf(letters) / perUnit / 2;
    cairo_user_to_device(pen, &left, &top);  // letters are sharpest if they begin on a whole pixel
    left = std::round(left), top = std::round(top);
    cairo_device_to_user(pen, &left, &top);
    cairo_translate(pen, left, top);
    // The rows of a picture run downwards, so y is flipped back, and one pixel becomes 1 / perUnit
    // units.
    cairo_scale(pen, 1 / perUnit, -1 / perUnit);
    if (flip) {
        // Mirroring turns the picture over its left side, so it is first moved by its width to end
        // up in the same place.
        cairo_translate(pen, widthOf(letters), 0);
        cairo_scale(pen, -1, 1);
    }
    cairo_set_source_surface(pen, letters.get(), 0, 0);
    cairo_paint(pen);
}

void paintShape(cairo_t* pen, const Shape& shape, float sharpness) {
    switch (shape.kind) {
        case Shape::Kind::panel:
        case Shape::Kind::circle: return paintArea(pen, shape);
        case Shape::Kind::arc: return paintArc(pen, shape);
        case Shape::Kind::emoji: {
            const Pixels emoji = paintEmoji(shape.words);
            // Scales the emoji to the height of the shape: 128 pixels for a size of 32 make 4
            // pixels per unit. The max keeps a size of 0 from dividing by zero.
            return paintLetters(pen, emoji, emoji ? heightOf(emoji) / std::max(1.0f, shape.size) : 1, shape.flip);
        }
        case Shape::Kind::text: {
            const TextStyle style{.size = shape.size,
                                  .colour = shape.colour,
                                  .outline = shape.edge.a ? shape.thick : 0,
                                  .outlineColour = shape.edge};
            // The letters are painted and placed with the same sharpness, so in an unturned text
            // one of their pixels covers one pixel of the painting.
            return paintLetters(pen, paintText(shape.words, style, sharpness), sharpness, shape.flip);
        }
    }
}

void paintInPlace(cairo_t* pen, const Shape& shape, float sharpness) {
    cairo_save(pen);
    cairo_translate(pen, shape.at.x, shape.at.y);
    // Cairo turns from x towards y, which is anticlockwise with y up. The minus makes a positive
    // turn clockwise.
    cairo_rotate(pen, -radians(shape.turn));
    const Size reach = reachOf(shape);
    cairo_rectangle(pen, -reach.width, -reach.height, 2 * reach.width, 2 * reach.height);
    cairo_clip(pen);  // keeps the groups below as small as the shape
    // The shape is first painted opaque into a group and then faded as one. If its parts were
    // faded singly, the fill would show through the edge and the shadow through the fill.
    if (shape.opacity < 255) cairo_push_group(pen);
    paintShape(pen, shape, sharpness);
    if (shape.opacity < 255) {
        cairo_pop_group_to_source(pen);
        cairo_paint_with_alpha(pen, shape.opacity / 255.0);
    }
    cairo_restore(pen);
}

}  // namespace

Rect areaOf(const Drawing& drawing, float sharpness) {
    if (drawing.empty()) return {};
    float left = 1e9f, low = 1e9f, right = -1e9f, top = -1e9f;
    for (const Shape& shape : drawing) {
        const Size reach = reachOf(shape);
        const float turn = static_cast<float>(radians(shape.turn));
        const float cosine = std::abs(std::cos(turn)), sine = std::abs(std::sin(turn));
        const bool oval = shape.kind == Shape::Kind::circle || shape.kind == Shape::Kind::arc;
        // Half the width of the upright box around a turned shape. At 45 degrees, a reach of 50 by
        // 50 gives 70.7 for a panel but still 50 for a circle.
        const auto turned = [oval](float one, float other) { return oval ? std::hypot(one, other) : one + other; };
        const float across = turned(cosine * reach.width, sine * reach.height);
        const float up = turned(sine * reach.width, cosine * reach.height);
        left = std::min(left, shape.at.x - across), right = std::max(right, shape.at.x + across);
        low = std::min(low, shape.at.y - up), top = std::max(top, shape.at.y + up);
    }
    // Rounds down to a whole pixel; with both signs turned it rounds up. At sharpness 2, a right
    // border of 10.3 becomes 10.5.
    const auto before = [&](float place) { return std::floor(place * sharpness) / sharpness; };
    left = before(left), low = before(low);
    return {left, low, -before(-right) - left, -before(-top) - low};
}

Painting paint(const Drawing& drawing, Rect area, float sharpness) {
    const auto pixels = [&](float length) { return static_cast<int>(std::lround(length * sharpness)); };
    const int width = pixels(area.width), height = pixels(area.height);
    if (width <= 0 || height <= 0) return {};
    Painting painting{makePixels(width, height), area};
    if (!painting.pixels) return painting;
    const Pen pen = penOn(painting.pixels);
    cairo_scale(pen.get(), sharpness, -sharpness);
    // Puts the upper left corner of the area on the first pixel; its lower border, area.height
    // units further down, falls on the last row's end.
    cairo_translate(pen.get(), -area.x, -area.y - area.height);
    for (const Shape& shape : drawing) paintInPlace(pen.get(), shape, sharpness);
    return painting;
}

}  // namespace engine
