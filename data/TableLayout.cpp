/*
 * Turns a row into fields separated by tabs and back, guided by the kind and offset of each
 * column. getColumnNames() and formatData() write header and fields in the same order. To read,
 * fillTraductor() first matches a header with the columns, and parseData() then uses the result
 * for the lines under it, so a text may have its columns in another order, lack some or have
 * unknown ones.
 */
#include "data/TableLayout.h"

#include <algorithm>
#include <stdexcept>

#include "data/Numbers.h"
#include "data/QuickNumbers.h"
#include "platform/core/Text.h"

namespace DAO {
namespace {

// A tab or a line break inside a text would end the field or the row, so other characters replace them.
constexpr std::pair<char, char> hidden[] = {{'\t', '\x1f'}, {'\n', '\x1e'}, {'\r', '\x1d'}};

void AppendText(std::string& to, const std::string& text) {
    const std::size_t start = to.size();
    to += text;
    if (std::none_of(text.begin(), text.end(), [](char c) { return c == '\t' || c == '\n' || c == '\r'; }))
        return;
    // Begins at `start`, because the tabs before it in `to` separate the fields already written.
    for (const auto& [typed, written] : hidden) std::replace(to.begin() + start, to.end(), typed, written);
}

void parsestring(std::string& to, std::string_view field) {
    to = field;
    if (std::none_of(to.begin(), to.end(), [](char c) { return c >= '\x1d' && c <= '\x1f'; })) return;
    for (const auto& [typed, written] : hidden) std::replace(to.begin(), to.end(), written, typed);
}

}  // namespace

// The column must be of kind Id or Integer: only these two are told apart, and the value is
// written straight into the row's memory.
void TableLayout::set(DAOData& row, int column, std::int64_t value) const {
    void* at = reinterpret_cast<char*>(&row) + columns[column].offset;
    if (columns[column].kind == ColumnKind::Id)
        static_cast<RowId*>(at)->id_ = value;
    else
        *static_cast<std::int64_t*>(at) = value;
}
void TableLayout::set(DAOData& row, int column, float value) const {
    *reinterpret_cast<float*>(reinterpret_cast<char*>(&row) + columns[column].offset) = value;
}
void TableLayout::set(DAOData& row, int column, std::string_view value) const {
    *reinterpret_cast<std::string*>(reinterpret_cast<char*>(&row) + columns[column].offset) = value;
}

std::string TableLayout::getColumnNames() const {
    std::string names;
    for (const Column& column : columns) names.append(names.empty() ? "" : "\t").append(column.name);
    return names;
}

void TableLayout::formatData(const DAOData& row, std::string& to) const {
    const char* at = reinterpret_cast<const char*>(&row);
    for (const Column& column : columns) {
        if (&column != &columns[0]) to += DAOData::fieldSeparator;
        const void* value = at + column.offset;
        switch (column.kind) {
            case ColumnKind::Id:
                AppendNumber(to, static_cast<const RowId*>(value)->id_);
                break;
            case ColumnKind::Integer:
                AppendNumber(to, *static_cast<const std::int64_t*>(value));
                break;
            case ColumnKind::Float:
                AppendNumber(to, *static_cast<const float*>(value));
                break;
            case ColumnKind::Text:
                AppendText(to, *static_cast<const std::string*>(value));
                break;
        }
    }
}

// With the columns Id and Name, the header "Name, Old, Id" gives 1, -1, 0 and returns 3: unknown
// names count as fields too. If a name stands there twice, the first one gets the column and the
// other stays -1.
int TableLayout::fillTraductor(std::string_view campos, Traductor& traductor) const {
    std::vector<std::string_view> names = platform::Split(platform::Trim(campos), DAOData::fieldSeparator);
    // Ignore blanks around the names of columns.
    for (std::string_view& name : names) name = platform::Trim(name);
    if (names.size() > traductor.size()) throw std::out_of_range("more columns than a table can have");
    traductor.fill(-1);
    for (std::size_t k = 0; k < columns.size(); ++k) {
        const auto found = std::find(names.begin(), names.end(), columns[k].name);
        if (found != names.end()) traductor[found - names.begin()] = k;
    }
    return names.size();
}

// Columns that the header lacks aren't touched, so the row keeps what it held there. The outcome
// names the first field with the gravest fault, by the order of `Parsed`: a fraction in field 2
// gives way to a non-number in field 4, but not to another fraction.
TableLayout::Outcome TableLayout::parseData(DAOData& row, std::string_view tsv, const Traductor& traductor,
                                            int numberOfFields) const {
    Outcome outcome{Parsed::Whole, 0};
    const char* at = tsv.data();
    const char* const last = at + tsv.size();
    for (int field = 0;; ++field, ++at) {
        // Tested before `traductor` is read, which has no entry for this field.
        if (field == int(traductor.size())) throw std::out_of_range("more fields than a row can have");
        const int column = field < numberOfFields ? traductor[field] : -1;
        if (column < 0)
            at = std::find(at, last, DAOData::fieldSeparator);
        else if (const Parsed parsed = takeField(row, column, at, last); parsed > outcome.parsed)
            outcome = {parsed, field};
        // At a tab the loop goes on and steps over it, so a tab at the very end is followed by one
        // more, empty field.
        if (at != last) continue;
        // If the header has 5 fields and the line ends after 3, this returns TooShort with 3,
        // whatever was found in the fields before.
        if (field + 1 < numberOfFields) return {Parsed::TooShort, field + 1};
        return outcome;
    }
}

// Reads one field, and moves `at` behind it.
TableLayout::Parsed TableLayout::takeField(DAOData& row, int column, const char*& at,
                                           const char* last) const {
    char* const value = reinterpret_cast<char*>(&row) + columns[column].offset;
    const ColumnKind kind = columns[column].kind;
    // The quick way comes first. It fails on an empty field, on eight digits or more and on other
    // notations, but then leaves `at` alone, so the slow way below begins at the same character.
    if (kind == ColumnKind::Float && TakeNumber(at, last, *reinterpret_cast<float*>(value)))
        return Parsed::Whole;
    if (std::int64_t whole;
        (kind == ColumnKind::Integer || kind == ColumnKind::Id) && TakeNumber(at, last, whole))
        return set(row, column, whole), Parsed::Whole;

    const char* const end = std::find(at, last, DAOData::fieldSeparator);
    const std::string_view data(at, end - at);
    // Moved even if the number turns out to be faulty, so that parseData() can go on with the next
    // field.
    at = end;
    Reading reading = Reading::Fine;
    if (kind == ColumnKind::Text)
        parsestring(*reinterpret_cast<std::string*>(value), data);
    else if (kind == ColumnKind::Float)
        *reinterpret_cast<float*>(value) = parsefloat(data, &reading);
    else
        set(row, column, parselong(data, &reading));
    return reading == Reading::Fine       ? Parsed::Whole
           : reading == Reading::Fraction ? Parsed::Fraction
                                          : Parsed::NotANumber;
}

}  // namespace DAO
