// The design data as one text. It is kept as a file for each table: assets/tables/Company_data.tsv,
// and assets/tables/new_game/Savegame.tsv for what a new game begins with. Lines that start with "#"
// are comments.
#pragma once
#include <string>
#include <string_view>

namespace DAO {

// "datos_est" (design tables) or "datos_din" (the rows of a new game). Throws if there is none.
std::string DesignText(std::string_view resource);

// The folder of its files, below assets: "tables/".
std::string_view DesignFolder(std::string_view resource);

}  // namespace DAO
