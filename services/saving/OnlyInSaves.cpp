#include "services/saving/OnlyInSaves.h"

#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/tables/Player_data.h"
#include "platform/core/Text.h"

using DAO::DAOExcel;
using platform::Join;

static constexpr std::string_view inHand = "in_hand ";

void OnlyInSaves::Add(std::string_view what, const Kept& kept) {
    DAO::Player_data& row = *DAOExcel::Player_data->New();
    row.Name_field = Join(inHand, what, " ", kept.about);
    for (const std::int64_t number : kept.numbers)
        row.Value_field += Join(row.Value_field.empty() ? "" : " ", number);
    row.Save();
}

std::vector<OnlyInSaves::Kept> OnlyInSaves::Take(std::string_view what) {
    const std::string begin = Join(inHand, what, " ");
    std::vector<Kept> all;
    const auto isMeant = [&](const DAO::Player_data& row) { return row.Name_field.starts_with(begin); };
    for (DAO::Player_data* row : DAO::InOrderOfAge(*DAOExcel::Player_data, isMeant)) {
        Kept& kept = all.emplace_back(row->Name_field.substr(begin.size()));
        for (const std::string_view word : platform::Words(row->Value_field))
            kept.numbers.push_back(platform::ToWhole(word).value_or(0));
        row->Delete();
    }
    return all;
}

void OnlyInSaves::Clear() {
    DAOExcel::Player_data->DeleteData(
        [](const DAO::Player_data& row) { return row.Name_field.starts_with(inHand); });
}
