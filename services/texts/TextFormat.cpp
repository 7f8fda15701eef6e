/*
 * Passes a text on as it is or in another case, with the work on letters left to the platform.
 */
#include "services/texts/TextFormat.h"

#include "platform/core/Letters.h"

namespace Letters = platform::Letters;

std::string Formatted(std::string text, TextFormat format) {
    switch (format) {
        case TextFormat::Normal:
            return text;
        case TextFormat::UpperCase:
            return Letters::Upper(text);
        case TextFormat::LowerCase:
            return Letters::Lower(text);
        case TextFormat::Capitalize:
            return Letters::Title(text);
        case TextFormat::UpperCaseFirst: {
            // The rest becomes small too: "NEW Game" gives "New game". The first letter may be
            // several bytes long, so its own size says where the rest begins.
            const std::string small = Letters::Lower(text);
            const std::string_view first = Letters::First(small, 1);
            return Letters::Upper(first) + small.substr(first.size());
        }
    }
    return text;
}
