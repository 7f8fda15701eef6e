#include "services/texts/TsvParser.h"

#include "platform/core/Unbuilt.h"

TsvParser::TsvParser(std::string text, bool ignoreFirst) {}
void TsvParser::ParseInput() {
    UNBUILT;
}
