/*
 * Connects eleven buttons to the methods of the same names, and shows the results of queries as
 * text. Each query builds one string, and setText replaces the former output with it. The other
 * operations make new songs and recipes or run the music updates. The day counter is shared: two
 * buttons advance it, and the radio and song updates read it, so letting days pass updates no
 * songs until one of those is clicked.
 */
#include "tools/data/TESTMUSIC.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Company_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_artist.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Radio_station_song.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(TESTMUSIC, outputText, dayText)

void TESTMUSIC::Awake() {
    using Me = TESTMUSIC;
    // Each string is both the name of the object sought in the scene and that of the method, so a
    // button renamed in the template has to be renamed here too. The method pointer is copied into
    // the listener because this table is gone once the loop ends.
    for (const auto& [name, operation] : std::initializer_list<std::pair<std::string_view, void (Me::*)()>>{
             {"onClickGENERALQUERY", &Me::onClickGENERALQUERY},
             {"onClickGetActiveSongs", &Me::onClickGetActiveSongs},
             {"onClickGetActiveSongsAndCompanies", &Me::onClickGetActiveSongsAndCompanies},
             {"onClickGetCompanies", &Me::onClickGetCompanies},
             {"onClickGenerateDefaultSongs", &Me::onClickGenerateDefaultSongs},
             {"onClickGenerateLaunchSongs", &Me::onClickGenerateLaunchSongs},
             {"onClickNext", &Me::onClickNext},
             {"onClick25Next", &Me::onClick25Next},
             {"onClickUpdateRadio", &Me::onClickUpdateRadio},
             {"onClickUpdateSongs", &Me::onClickUpdateSongs},
             {"onClickTESTQUERY", &Me::onClickTESTQUERY}})
        Listen(GetObject().Need(name).NeedComponent<Button>().clicked,
               [this, operation = operation] { (this->*operation)(); });
}

void TESTMUSIC::setText(std::string_view text) {
    outputText->text = std::string(text);
}

// ---- Showing songs and ingredients

void TESTMUSIC::onClickGetActiveSongs() {
    std::string text;
    for (const DAO::Cocina_ingrediente_data* row : IngredienteDAO::Ingredients())
        text += Join("ID: ", row->Id, " name : ", row->Nombre, " peso: ", row->Peso,
                     " calidad: ", row->Calidad, "\n");
    setText(text);
}

void TESTMUSIC::onClickGetActiveSongsAndCompanies() {
    // A fixed day, not the counter, so letting days pass does not change which day this list asks
    // about.
    constexpr float onDay = 100;
    std::string text;
    // Both the artist and the company of a song must exist, as their names are read directly.
    for (const DAO::Music_song* song : MusicLibraryDAO::GetActiveSongs(onDay))
        text += Join(
            song->Name, " By: ", DAOExcel::Music_song_artist->getByid(song->Id_company_artist)->Name,
            "       dist:",
            LocaleManager::getLiteral(CompanyDAO::GetCompanyById(song->Id_company_discografica)->Name), "\n");
    setText(text);
}

void TESTMUSIC::onClickGetCompanies() {
    std::string text;
    // Artists come first, then companies. Names of artists are shown as stored, while those of
    // companies go through LocaleManager.
    for (const DAO::Music_song_artist* artist : MusicLibraryDAO::GetArtists()) text += artist->Name + "\n";
    for (const DAO::Company_data* label : CompanyDAO::GetRecords())
        text += LocaleManager::getLiteral(label->Name) + "\n";
    setText(text);
}

// ---- Making new songs and recipes

// Deletes all songs and recipes, also those that the player owns, and makes new ones.
void TESTMUSIC::onClickGENERALQUERY() {
    // Owned recipes refer to recipes by Id_receta, so they are deleted before them, and the radio
    // and owned entries likewise before the songs. No row is left that points to a deleted one.
    DAOExcel::Radio_station_song->DeleteData();
    DAOExcel::Music_song_owned->DeleteData();
    DAOExcel::Music_song->DeleteData();
    DAOExcel::Cocina_receta_owned->DeleteData();
    DAOExcel::Cocina_receta->DeleteData();
    MusicLibraryDAO::createLibrary(*Engine::Get());
    CocinaLibraryDAO::createLibrary(*Engine::Get());
    // The tables were emptied above, so their sizes now count just the new rows.
    setText(Join(DAOExcel::Music_song->size(), " songs and ", DAOExcel::Cocina_receta->size(),
                 " recipes are new"));
}
void TESTMUSIC::onClickGenerateDefaultSongs() {
    MusicLibraryDAO::GenerateDefaultSongs();
    setText("DEFAULT SONGS GENERATED");
}
void TESTMUSIC::onClickGenerateLaunchSongs() {
    MusicLibraryDAO::GenerateLaunchSongs(2);
    setText("LAUNCH SONGS GENERATED");
}

// ---- Letting days pass

void TESTMUSIC::PassDays(int days) {
    // Changes only the counter and its label. From 0, one click on 25 and one on next give 26.
    day += days;
    dayText->text = Join(day);
}
void TESTMUSIC::onClickNext() {
    PassDays(1);
}
void TESTMUSIC::onClick25Next() {
    PassDays(25);
}
void TESTMUSIC::onClickUpdateRadio() {
    LogInfo("UPDATE RADIO CLICKED");
    // Update is a routine and may go on after this method returns. It gets the day as it is at the
    // click, so days passed later do not reach it. UpdateSongs below is an ordinary call.
    StartRoutine(MusicLibraryDAO::Update(float(day)));
}
void TESTMUSIC::onClickUpdateSongs() {
    MusicLibraryDAO::UpdateSongs(float(day));
}
