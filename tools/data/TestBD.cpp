/*
 * Loads the tables, then logs the food rows that pass a fixed filter, in sorted order.
 */
#include "tools/data/TestBD.h"

#include "data/DAOExcel.h"
#include "data/tables/Food_data.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestBD)

void TestBD::Start() {
    DAO::DAOExcel::loadGame({});
    const auto food = DAO::DAOExcel::Food_data->FillData(
        [](const DAO::Food_data& row) {
            return row.House <= 2 && row.Level <= 10 && row.Endless == 0 &&
                   (row.Season == 0 || row.Season == 1);
        },
        [](const DAO::Food_data& a, const DAO::Food_data& b) {
            // Different seasons are compared in reverse, so season 1 (0 - 1 = -1) comes before
            // season 0. Within one season, lower types come first.
            return int(a.Season != b.Season ? b.Season - a.Season : a.Type - b.Type);
        });
    for (const DAO::Food_data* row : food) platform::LogInfo(row->Season, " ", row->Type, " ", row->Name);
}
