#include "data/TableLayout.h"

#include <algorithm>
#include <stdexcept>

#include "data/Numbers.h"
#include "platform/core/Text.h"

namespace DAO {
namespace {

// A tab or a line break inside a text would shift its row, so it is written as one of the separators
// that nobody types. Files that hold none of these read as ever.
constexpr std::pair<char, char> hidden[] = {{'\t', '\x1f'}, {'\n', '\x1e'}, {'\r', '\x1d'}};

void AppendText(std::string& to, const std::string& text) {
    const std::size_t start = to.size();
    to += text;
    if (std::none_of(text.begin(), text.end(), [](char c) { return c == '\t' || c == '\n' || c == '\r'; }))
        return;
    for (const auto& [typed, written] : hidden) std::replace(to.begin() + start, to.end(), typed, written);
}

void TakeText(std::string& to, std::string_view field) {
    to = field;
    if (std::none_of(to.begin(), to.end(), [](char c) { return c >= '\x1d' && c <= '\x1f'; })) return;
    for (const auto& [typed, written] : hidden) std::replace(to.begin(), to.end(), written, typed);
}

}  // namespace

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

int TableLayout::fillTraductor(std::string_view campos, Traductor& traductor) const {
    const std::vector<std::string_view> names =
        platform::Split(platform::Trim(campos), DAOData::fieldSeparator);
    if (names.size() > traductor.size()) throw std::out_of_range("more columns than a table can have");
    traductor.fill(-1);
    for (std::size_t k = 0; k < columns.size(); ++k) {
        const auto found = std::find(names.begin(), names.end(), columns[k].name);
        if (found != names.end()) traductor[found - names.begin()] = k;
    }
    return names.size();
}

TableLayout::Outcome TableLayout::parseData(DAOData& row, std::string_view tsv, const Traductor& traductor,
                                            int numberOfFields) const {
    Outcome outcome{Parsed::Whole, 0};
    char* at = reinterpret_cast<char*>(&row);
    const char* from = tsv.data();
    const char* const last = from + tsv.size();
    int field = 0;
    for (;; ++field) {
        if (field == int(traductor.size())) throw std::out_of_range("more fields than a row can have");
        const char* to = std::find(from, last, DAOData::fieldSeparator);
        const std::string_view data(from, to - from);
        if (field < numberOfFields && traductor[field] >= 0) {
            const Column& column = columns[traductor[field]];
            void* value = at + column.offset;
            bool isNumber = true;
            switch (column.kind) {
                case ColumnKind::Id:
                    static_cast<RowId*>(value)->id_ = parselong(data, &isNumber);
                    break;
                case ColumnKind::Integer:
                    *static_cast<std::int64_t*>(value) = parselong(data, &isNumber);
                    break;
                case ColumnKind::Float:
                    *static_cast<float*>(value) = parsefloat(data, &isNumber);
                    break;
                case ColumnKind::Text:
                    TakeText(*static_cast<std::string*>(value), data);
                    break;
            }
            if (!isNumber) outcome = {Parsed::NotANumber, field};
        }
        if (to == last) break;
        from = to + 1;
    }
    if (++field < numberOfFields) return {Parsed::TooShort, field};
    return outcome;
}

}  // namespace DAO
