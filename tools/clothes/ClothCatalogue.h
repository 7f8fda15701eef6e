// The rows of Cloth_item for the tools that may change them. Nothing of this reaches the game's own files:
// Save() writes the table into the data folder of this run, and Load() goes on with it.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace DAO {
struct Cloth_item;
}
namespace platform {
class DropDown;
}

namespace ClothCatalogue {

using Row = DAO::Cloth_item;

void Load();  // the design tables with the clothes that were saved last, if they aren't there yet
std::vector<Row*> All();
Row& Add();  // a new one; Save it with DAOData::Save
void Delete(Row& row);
void Save();

// A column by its name in any case. What can't be its value is refused, with a word in the log.
bool Change(Row& row, std::string_view column, std::string_view value);
std::string ValueOf(const Row& row, std::string_view column);

// What a column can hold, as a list shows it.
struct Option {
    std::string text, stored;
};
using Options = std::vector<Option>;
Options OptionsOf(std::string_view column);  // type, sex, season, style_1, brand, dresscode, color_1, color_2
// `blank` comes first.
void Fill(platform::DropDown& list, const Options& options, std::string_view blank = {});

}  // namespace ClothCatalogue
