// The registry of all tables: `DAOExcel::Company` is the store of the table `Company`. To use a
// table, include its own header too: "data/tables/Company.h".
#pragma once
#include <array>
#include <cstdint>
#include <functional>
#include <string>
#include <string_view>

#include "data/tables/TableMembers.h"

namespace DAO {

struct TableLayout;

class DAOExcel : public TableMembers {
public:
    static const std::array<const TableLayout*, tableCount> layouts;  // in the order of the tables

    static void createEmpty();  // a new, empty store for every table
};

}  // namespace DAO
