/*
 * Copies a pattern piece by piece and cuts off what is done, so inserted numbers are not searched
 * again.
 */
#include "engine/text_format.h"

namespace engine {

std::string fillNumbers(std::string_view pattern, std::initializer_list<int> numbers) {
    std::string filled;
    for (int number : numbers) {
        const std::size_t next = pattern.find("%d");
        // Surplus numbers are dropped, and surplus marks stay in the text.
        if (next == std::string_view::npos) break;
        filled += pattern.substr(0, next);
        filled += std::to_string(number);
        pattern.remove_prefix(next + 2);
    }
    filled += pattern;
    return filled;
}

}  // namespace engine
