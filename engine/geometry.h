// Points, sizes and transforms. The origin is the lower left corner and y grows upwards. Unless stated otherwise,
// coordinates are in the space of the parent node.
#pragma once

#include <cstdint>
#include <optional>

namespace engine {

struct Point {
    float x = 0;
    float y = 0;
    friend Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }
    friend Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
    friend Point operator*(Point a, float k) { return {a.x * k, a.y * k}; }
    friend bool operator==(Point, Point) = default;
};

struct Size {
    float width = 0;
    float height = 0;
    friend bool operator==(Size, Size) = default;
};

// Converts from a single number, which scales width and height alike.
struct Scale {
    float x = 1;
    float y = 1;
    Scale() = default;
    Scale(float both) : x(both), y(both) {}
    Scale(float horizontal, float vertical) : x(horizontal), y(vertical) {}
    friend bool operator==(Scale, Scale) = default;
};

struct Rect {
    float x = 0;
    float y = 0;
    float width = 0;
    float height = 0;
    bool contains(Point p) const { return p.x >= x && p.x <= x + width && p.y >= y && p.y <= y + height; }
    friend bool operator==(Rect, Rect) = default;
};

struct Colour {
    std::uint8_t r = 255;
    std::uint8_t g = 255;
    std::uint8_t b = 255;
    std::uint8_t a = 255;
    friend bool operator==(Colour, Colour) = default;
};

// Maps (x, y) to (a x + c y + tx, b x + d y + ty).
struct Transform {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    Point apply(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    Rect boundingBox(Rect area) const;              // the bounding box of the transformed rectangle
    Transform after(const Transform& first) const;  // applies `first`, then this
    std::optional<Transform> inverse() const;       // nothing if the transform scales to 0
    friend bool operator==(const Transform&, const Transform&) = default;
};

}  // namespace engine
