// Fills the placeholders %d and %s: format("KeyValue%d_%d", world, restaurant). The compiler checks that pattern and
// arguments match.
#pragma once

#include <concepts>
#include <string>
#include <string_view>
#include <type_traits>

namespace engine {

namespace detail {

void placeholdersDoNotMatchTheArguments();  // not constexpr, so calling it is a compile error at the faulty pattern

template <class T>
inline constexpr char placeholderOf = std::integral<std::remove_cvref_t<T>> ? 'd' : 's';

inline void appendValue(std::string& to, std::string_view text) { to += text; }
template <std::integral T>
void appendValue(std::string& to, T number) {
    to += std::to_string(number);
}

template <class... Arguments>
struct Pattern {
    std::string_view text;

    template <class Text>
    requires std::convertible_to<const Text&, std::string_view>
    consteval Pattern(const Text& pattern) : text(pattern) {
        constexpr char expected[] = {placeholderOf<Arguments>..., '\0'};
        std::size_t found = 0;
        for (std::size_t i = 0; i + 1 < text.size(); ++i) {
            if (text[i] != '%') continue;
            if (found == sizeof...(Arguments) || text[i + 1] != expected[found]) placeholdersDoNotMatchTheArguments();
            ++found;
        }
        if (found != sizeof...(Arguments)) placeholdersDoNotMatchTheArguments();
    }
};

}  // namespace detail

template <class... Arguments>
std::string format(detail::Pattern<std::type_identity_t<Arguments>...> pattern, const Arguments&... arguments) {
    std::string filled;
    std::string_view rest = pattern.text;
    [[maybe_unused]] auto fill = [&](const auto& argument) {
        const std::size_t next = rest.find('%');
        filled += rest.substr(0, next);
        detail::appendValue(filled, argument);
        rest.remove_prefix(next + 2);
    };
    (fill(arguments), ...);
    filled += rest;
    return filled;
}

// For patterns that are only known at run time, such as those in restaurant records: fills as many %d as there are
// numbers, from left to right.
std::string fillNumbers(std::string_view pattern, std::initializer_list<int> numbers);

}  // namespace engine
