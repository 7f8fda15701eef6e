/*
 * Turns the comma-separated text of a restaurant table into rows whose fields are converted when
 * asked for. A table name leads to a file, the file to one string, and that string to trimmed
 * lines, each split into text fields. Numbers are not checked while loading: a bad field throws
 * when a getter such as Whole or Number reads it. Each row carries its file name and line number,
 * so that Refuse can say where the trouble stands.
 */
#include "minigames/restaurant/data/KitchenTable.h"

#include "minigames/restaurant/data/BaseGameData.h"
#include "platform/core/Files.h"
#include "platform/core/Text.h"

using namespace platform;

static std::string FileOf(std::string_view name) {
    return Join(BaseGameData::dataPath, name, ".csv");
}

static std::string ReadFile(const std::string& file) {
    const std::optional<std::string> text = Files::Read(Files::Assets() / file);
    if (!text) throw std::runtime_error(Files::Problem());
    return *text;
}

KitchenTable::KitchenTable(std::string_view name) : KitchenTable(name, ReadFile(FileOf(name))) {}

// Parses text already in memory; the name serves only to build the place given in error messages.
KitchenTable::KitchenTable(std::string_view name, std::string_view text) {
    int number = 0;
    for (const std::string_view line : Split(text, '\n'))
        if (++number > 1 && !Trim(line).empty())
            rows.emplace_back(Join(FileOf(name), ", line ", number), Trim(line));
}

KitchenTable::Row::Row(std::string where, std::string_view line) : where_(std::move(where)) {
    for (const std::string_view field : Split(line, ',')) fields_.emplace_back(field);
}

void KitchenTable::Row::Refuse(int column, std::string_view why) const {
    // Columns count from 0 in code and from 1 in messages: column 2 is reported as field 3.
    throw std::runtime_error(Join(where_, ", field ", column + 1, ": ", why));
}

const std::string& KitchenTable::Row::Text(int column) const {
    // A field that is missing throws, unlike one that is empty. IsEmpty comes through here too, so
    // WholeOr and NumberOr fall back only when the field is there but empty.
    if (column >= std::ssize(fields_)) Refuse(column, "is missing");
    return fields_[std::size_t(column)];
}

int KitchenTable::Row::ToWhole(int column, std::string_view text) const {
    const std::optional<std::int64_t> number = platform::ToWhole(text);
    // Converting to int and comparing catches values that don't fit: 4294967297 would become 1,
    // which differs, so it is refused.
    if (!number || *number != int(*number)) Refuse(column, Join("\"", text, "\" is no whole number"));
    return int(*number);
}

int KitchenTable::Row::Whole(int column) const {
    return ToWhole(column, Text(column));
}

float KitchenTable::Row::Number(int column) const {
    const std::optional<double> number = ToNumber(Text(column));
    // The finite test also turns away infinities and NaN, which would otherwise spread through
    // later sums.
    if (!number || !std::isfinite(*number)) Refuse(column, Join("\"", Text(column), "\" is no number"));
    return float(*number);
}

std::vector<int> KitchenTable::Row::Wholes(int column) const {
    std::vector<int> numbers;
    // Empty parts are skipped: "2||5" gives 2 and 5, and an empty field gives an empty list.
    for (const std::string_view part : Split(Text(column), '|'))
        if (!part.empty()) numbers.push_back(ToWhole(column, part));
    return numbers;
}
