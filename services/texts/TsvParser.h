// Text with a row in each line and tabs between the cells.
#pragma once
#include <string>
#include <string_view>
#include <vector>

class TsvParser {
public:
    using Row = std::vector<std::string>;
    explicit TsvParser(std::string text, bool ignoreFirst = false);
    void ParseInput();
    const std::vector<Row>& Rows() const& { return rows; }
    std::vector<Row> Rows() && { return std::move(rows); }  // of a parser that is gone at once

    // The value of a cell; "null" is the empty one. Throws std::invalid_argument for anything else.
    template <class T>
    static T parse(std::string_view cell);

private:
    std::string input;
    bool ignoreFirst;
    std::vector<Row> rows;
};
template <>
bool TsvParser::parse(std::string_view cell);
template <>
int TsvParser::parse(std::string_view cell);
template <>
float TsvParser::parse(std::string_view cell);
template <>
std::string TsvParser::parse(std::string_view cell);
