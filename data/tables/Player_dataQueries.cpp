/*
 * Stores whole numbers as text in rows found by name. Reading tolerates a missing row or a text
 * that is no number; saving creates the row when the name is new.
 */
#include "data/tables/Player_dataQueries.h"

#include "data/DAOExcel.h"
#include "data/tables/Player_data.h"
#include "platform/core/Text.h"

namespace DAO {

bool HasSavedNumber(std::string_view name) {
    const Link<Player_data> row = DAOExcel::Player_data->getByName_field(name);
    // This asks whether the text can be read as a number, not what it is: a saved 0 counts.
    return row && platform::ToWhole(row->Value_field);
}

std::int64_t SavedNumber(std::string_view name, std::int64_t otherwise) {
    const Link<Player_data> row = DAOExcel::Player_data->getByName_field(name);
    return row ? platform::ToWhole(row->Value_field).value_or(otherwise) : otherwise;
}

void SaveNumber(std::string_view name, std::int64_t value) {
    Player_data* row = DAOExcel::Player_data->getByName_field(name);
    if (!row) {
        row = DAOExcel::Player_data->New();
        row->Name_field = name;
    }
    row->Value_field = platform::ToText(value);
    row->Save();
}

std::int64_t AddToSavedNumber(std::string_view name, std::int64_t amount) {
    // A name without a readable number starts from 0, so adding 5 saves 5.
    const std::int64_t value = SavedNumber(name) + amount;
    SaveNumber(name, value);
    return value;
}

}  // namespace DAO
