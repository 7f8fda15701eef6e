// The rows of all tables as one text holds them, read from it or about to be written.
//
//     ###Castig                        a line with the table's name,
//     Id  Enum_type  End_date          the columns it has, in any order,
//     1   2          1834.25           then a line for each row; tabs between the fields.
//
// Design data, the rows of a new game and saves are all written like this.
#pragma once
#include <array>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/ReadRows.h"
#include "data/tables/TableMembers.h"

namespace DAO {

// Something in a text that isn't as it should be, and where.
struct TextFlaw {
    enum Kind { ShortRow, Fraction, NotANumber, NoId, UnknownColumn, UnknownTable } kind;
    std::string text;
};

class CDAOList {
public:
    static constexpr std::string_view _tableNameStart = "###";

    // For every table its rows, or none; in the order of the registry.
    std::array<std::optional<ReadRows>, tableCount> lists;

    std::string formatData() const;

    // What can be read is read. `source` names the text in messages: "saves/a.vsg", or, if it ends
    // with a slash, the folder with a file for each table. Throws if a row has more fields than any
    // table could.
    void parse(std::string_view data, std::string_view source);
    const std::vector<TextFlaw>& flaws() const { return flaws_; }

private:
    std::vector<TextFlaw> flaws_;  // the first few
};

}  // namespace DAO
