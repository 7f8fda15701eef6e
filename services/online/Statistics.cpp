#include "services/online/Statistics.h"

#include "data/DAOExcel.h"
#include "data/tables/Player_data.h"
#include "platform/core/Text.h"
#include "services/online/Logros.h"

using DAO::DAOExcel;

void Statistics::UpdateStats(std::string_view key, int how) {
    DAO::Player_data* row = DAOExcel::Player_data->getByName_field(key);
    const std::int64_t value = how + (row ? platform::ToWhole(row->Value_field).value_or(0) : 0);
    if (!row) {
        row = DAOExcel::Player_data->New();
        row->Name_field = key;
    }
    row->Value_field = platform::ToText(value);
    row->Save();
    if (key == "NumBreads" && value == 10) Logros::Unlock(LogroID::ACH_10_PAN);
}

int Statistics::GetStat(std::string_view key) {
    const auto row = DAOExcel::Player_data->getByName_field(key);
    return row ? int(platform::ToWhole(row->Value_field).value_or(0)) : 0;
}
