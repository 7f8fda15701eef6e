/*
 * Changes the rows of a loaded save in place until they fit the current design tables and rules.
 * ChechdatabaseVersion compares the save's version with the one that follows from the list of
 * steps, and ProcessDatabaseUpdate runs the steps that the save hasn't had yet, in order. The
 * steps take no arguments: they read and write the stores in DAOExcel directly, so both the design
 * data and the rows of the save must be loaded before. The clothing step also needs the tables of
 * old garments, which lead from an old id to a new one.
 */
#include "data/DatabaseVersionUpdater.h"

#include <set>
#include <span>

#include "data/DAOExcel.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_item_old.h"
#include "data/tables/Cloth_item_old_converter.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Royalty_data.h"
#include "data/tables/Savegame.h"
#include "data/tables/Social_network_friend.h"
#include "platform/core/Log.h"

namespace DAO {
namespace {

constexpr std::int64_t hair = 5;  // a type of garment

// The colour codes of old hairstyles, each with the name of the colour that replaces it.
const std::map<std::string_view, std::string_view> hairColours = {
    {"00C620", "color_brown_hair"},        {"331c00", "color_black_hair"},
    {"4C3A3A", "color_red_brown_hair"},    {"656CE1", "color_turquoise_hair"},
    {"714118", "color_brown_dark_hair"},   {"984F00", "color_brown_hair"},
    {"A65306", "color_brown_yellow_hair"}, {"CF4F0F", "color_orange_red__hair"},
    {"D98200", "color_orange_hair"},       {"FB5E58", "color_orange_red__hair"},
    {"FD67FF", "color_pink_hair"},         {"FE60FE", "color_violet_hair"},
    {"FE7218", "color_orange_hair"},       {"FFAE00", "color_yellow_dark_hair"},
};

// Returns the new colour for an old hairstyle. Empty if the hairstyle or its colour is unknown.
std::string HairColour(std::int64_t oldCloth) {
    // The colour code must match a key exactly, capitals included. An unknown garment takes the
    // same way out as an unknown colour.
    const auto old = DAOExcel::Cloth_item_old->getByid(oldCloth);
    const auto colour = old ? hairColours.find(old->Color_hex) : hairColours.end();
    return colour == hairColours.end() ? std::string() : std::string(colour->second);
}

// Gives owned garments their new ids and keeps one row for each id. Several old garments may share
// a successor: if 12 and 15 both lead to 300, the first row becomes 300 and the second is deleted.
// A garment without a converter keeps its id but still counts as seen.
void ConvertWardrobe() {
    std::set<std::int64_t> seen;
    for (Cloth_owned* owned : DAOExcel::Cloth_owned->fill()) {
        if (owned->Id_cloth == 0) continue;
        if (const auto converter = DAOExcel::Cloth_item_old_converter->getByid(owned->Id_cloth)) {
            const auto old = DAOExcel::Cloth_item_old->getByid(owned->Id_cloth);
            // The colour hangs on the old id, so it is fetched before the id is replaced below.
            const std::string colour = old && old->Type == hair ? HairColour(owned->Id_cloth) : "";
            if (!colour.empty()) owned->Color_1 = colour;
            owned->Id_cloth = converter->New_fashion_id;
        }
        if (!seen.insert(owned->Id_cloth).second) owned->Delete();
    }
}

// Copies the id and colours only; where type, model or variation may differ, the caller sets them.
void Wear(Avatar_piece& piece, const Cloth_item& cloth) {
    piece.Id_cloth = cloth.Id;
    piece.Color_1 = cloth.Color_1;
    piece.Color_2 = cloth.Color_2;
}

// Replaces a worn piece by the successor of its old id. Without a converter, or if the successor
// isn't in Cloth_item, the piece stays as it was.
void ConvertKnownPiece(Avatar_piece& piece) {
    const auto converter = DAOExcel::Cloth_item_old_converter->getByid(piece.Id_cloth);
    if (!converter) return;
    const auto cloth = DAOExcel::Cloth_item->getByid(converter->New_fashion_id);
    if (!cloth) {
        platform::LogWarning(
            "Alerta navegantes: CLOTH BD CHANGE -> No se ha encontrado ninguna pieza con el id que se "
            "pide: old id ",
            converter->Id);
        return;
    }
    // This needs the old id and the old type, and both are overwritten in the next lines.
    const std::string colour = piece.Enum_type == hair ? HairColour(piece.Id_cloth) : "";
    Wear(piece, *cloth);
    piece.Enum_type = cloth->Type;
    piece.Type = cloth->Model;
    piece.Variation = cloth->Variation;
    // Wear has just put in the garment's own colours. A known hair colour takes the place of the
    // first, and the second is emptied so that it doesn't mix with it.
    if (!colour.empty()) {
        piece.Color_1 = colour;
        piece.Color_2.clear();
    }
}

// Finds the garment for a worn piece without an id, by its model and variation, or else by its model alone.
void ConvertUnnamedPiece(Avatar_piece& piece) {
    // The first garment of the same type and model is the fallback. For model 7, variation 3, a
    // garment 7/1 is remembered and a later 7/3 still wins; if there is none, 7/1 is worn and the
    // variation becomes 1.
    const Cloth_item* alike = nullptr;
    for (const Cloth_item* cloth : DAOExcel::Cloth_item->fill()) {
        if (cloth->Type != piece.Enum_type || cloth->Model != piece.Type) continue;
        if (cloth->Variation == piece.Variation) return Wear(piece, *cloth);
        if (!alike) alike = cloth;
    }
    if (!alike) {
        if (piece.Type != 0)  // 0: nothing is worn there
            platform::LogWarning(
                "Alerta navegantes: CLOTH BD CHANGE -> No se ha encontrado ninguna pieza parecida");
        return;
    }
    Wear(piece, *alike);
    piece.Variation = alike->Variation;
}

void ConvertClothes() {
    ConvertWardrobe();
    for (Avatar_piece* piece : DAOExcel::Avatar_piece->fill()) {
        if (piece->Id_cloth != 0)
            ConvertKnownPiece(*piece);
        else
            ConvertUnnamedPiece(*piece);
    }
}

// Licenses for songs used to count views; now they count videos.
void ConvertMusicLicences() {
    for (Music_song_owned* song : DAOExcel::Music_song_owned->fill()) {
        // Licences without views left are skipped, so they gain no videos.
        if (song->Remaining_views <= 0) continue;
        const auto licence = DAOExcel::Royalty_data->getByid(song->Id_royalty);
        song->Remaining_views = 0;
        // If the licence is no longer in the design data, the song gets two videos.
        song->Remaining_videos = licence ? licence->Videos : 2;
    }
}

// Makes the person whom the story has chosen a friend and a follower, if the player doesn't know them yet.
void BefriendWhomTheStoryChose() {
    constexpr std::int64_t unknown = 0, befriended = 2;  // relations
    for (const Savegame* save : DAOExcel::Savegame->fill())
        for (Friend_data* row : DAOExcel::Friend_data->fill()) {
            // The relation is changed right below, so a row that is already befriended can't get a
            // second follower through another save.
            if (row->Vidstar != save->Id_archienemigo || row->Relation != unknown) continue;
            row->Relation = befriended;
            row->Level = 100;
            Social_network_friend* const follower = DAOExcel::Social_network_friend->New();
            follower->Id_savegame = save->Id;
            follower->Vidstar_id = row->Vidstar;
            follower->Save();
        }
}

// The text goes to the log; the function does the work on the stores.
struct Step {
    const char* what;
    void (*convert)();
};

// Each step raises the version by one, so add new steps at the end and never remove one.
constexpr std::int64_t firstVersion = 10000;
constexpr Step steps[] = {
    {"1.5 preproduction fashion cloth changes", ConvertClothes},
    {"1.5 preproduction music licences to publications", ConvertMusicLicences},
    {"the story's friend is one from the choice on", BefriendWhomTheStoryChose},
};

}  // namespace

constexpr std::int64_t DatabaseVersionUpdater::currentVersion = firstVersion + std::ssize(steps);

void DatabaseVersionUpdater::ChechdatabaseVersion(Savegame& save) {
    if (save.Db_version < currentVersion) ProcessDatabaseUpdate(save);
    // Set after the steps have run, because they are chosen by the old number.
    save.Db_version = currentVersion;
}

void DatabaseVersionUpdater::ProcessDatabaseUpdate(const Savegame& save) {
    platform::LogInfo("<color=green>DatabaseVersionUpdater -> ProcessDatabaseUpdate</color>");
    // The version tells how many steps are done: 10001 skips the first and runs the other two,
    // while anything up to 10000 runs all three. The version must not be above currentVersion
    // here, or the span would begin past its end; ChechdatabaseVersion sees to that.
    const auto done = std::max<std::int64_t>(save.Db_version - firstVersion, 0);
    for (const Step& step : std::span(steps).subspan(std::size_t(done))) {
        platform::LogInfo("<color=green>", step.what, "</color>");
        step.convert();
    }
}

}  // namespace DAO
