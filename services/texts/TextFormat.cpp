#include "services/texts/TextFormat.h"

#include "platform/core/Unbuilt.h"

std::string Formatted(std::string text, TextFormat format) {
    return UNBUILT;
}
