// The registry of all tables: `DAOExcel::Company` is the store of the table `Company`. To use a
// table, include its own header too: "data/tables/Company.h".
#pragma once
#include <array>
#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "data/tables/TableMembers.h"

namespace DAO {

class CDAOList;
struct TableLayout;

class DAOExcel : public TableMembers {
public:
    using onLoadDelegate = std::function<void()>;
    static const std::array<const TableLayout*, tableCount> layouts;  // in the order of the tables

    // Begins or loads a game: new tables, the design data, then the rows of `dinamic_data`, brought up
    // to date. Without a text there is design data alone. With `convert_old_bd`, or if the text can't be
    // used, the last slot file is read as a save of the oldest kind; if it is none either, the tables
    // are empty afterwards, and SaveGameDataManagerHelper::problem says why.
    //
    // Rows of the game before stay readable until the next call, since its scene still runs a moment.
    static void loadGame(std::optional<std::string_view> dinamic_data, const onLoadDelegate& onLoadGame = {},
                         bool convert_old_bd = false);

    static std::string getSaveGameData();    // the text that a save stores
    static std::string getDefaultDinData();  // the text of a new game

    static void createEmpty();  // a new, empty store for every table
    static CDAOList getDAOList();
    static CDAOList getDAOListByReadOnly(bool ro);
    static void load(CDAOList& tablas);  // moves the rows into the stores
    static void clean();                 // leaves no design tables

    static bool valueInList(std::int64_t value, std::string_view list);  // 4 in "3,4,5"
};

}  // namespace DAO
