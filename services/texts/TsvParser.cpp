/*
 * Splits a text into rows and cells when it is constructed; single cells become values only when
 * parse is called. The cells are copies, so they don't depend on the input.
 */
#include "services/texts/TsvParser.h"

#include <stdexcept>

#include "platform/core/Text.h"

using namespace platform;

TsvParser::TsvParser(std::string text, bool ignoreFirst) : input(std::move(text)), ignoreFirst(ignoreFirst) {
    ParseInput();
}

void TsvParser::ParseInput() {
    // Makes a second call start afresh instead of adding the rows again.
    rows.clear();
    for (std::string_view line : Split(input, '\n')) {
        while (line.starts_with('\r')) line.remove_prefix(1);
        while (line.ends_with('\r')) line.remove_suffix(1);
        Row& row = rows.emplace_back();
        for (const std::string_view cell : Split(line, '\t')) row.emplace_back(cell);
    }
    // Only now, because the first line is split like the others.
    if (ignoreFirst) rows.erase(rows.begin());
}

namespace {
template <class T>
T Need(const std::optional<T>& value, std::string_view cell, std::string_view expected) {
    // The message quotes the cell, so that the faulty one can be found in the table.
    if (!value) throw std::invalid_argument(Join("\"", cell, "\" is not ", expected));
    return *value;
}
}  // namespace

template <>
bool TsvParser::parse(std::string_view cell) {
    const std::string word = Lower(cell);
    // "TRUE" is accepted as well, but "null" only in small letters; it gives false.
    if (word != "true" && word != "false" && cell != "null")
        throw std::invalid_argument(Join("\"", cell, "\" is not true or false"));
    return word == "true";
}
template <>
int TsvParser::parse(std::string_view cell) {
    return cell == "null" ? 0 : int(Need(ToWhole(cell), cell, "a whole number"));
}
template <>
float TsvParser::parse(std::string_view cell) {
    return cell == "null" ? 0 : float(Need(ToNumber(cell), cell, "a number"));
}
template <>
std::string TsvParser::parse(std::string_view cell) {
    return cell == "null" ? std::string() : std::string(cell);
}
