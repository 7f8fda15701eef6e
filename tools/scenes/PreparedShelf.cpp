// What a prepared gaming channel owns and knows:   game Gaming games=30 console=18 learnt=1
#include "data/DAOExcel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "tools/scenes/PreparedGame.h"

namespace {

using Library = GamingGameLibraryDAO;

DAO::Gaming_game& OwnNewGame(const DAO::Gaming_platform& console) {
    const auto game = Library::GenerateNewRandomgame(console, Engine::Get()->current_day, Library::Generes(),
                                                     Engine::savegame, console.Traction);
    game->Launch_date = Engine::Get()->current_day;
    GamingGamesOwnedDAO::AddPurchasedGame(game->Id, PuchaseState::Purchased);
    return *game;
}

// The player owns this many games. They can be for any console.
const PreparedGame::Setting games("games", [](Engine& engine, double count) {
    const Library::Platforms consoles = Library::GetActivePlatforms(engine.current_day);
    for (const DAO::Gaming_game* game : Library::GetNotOwnedGames())
        if (Library::GetOwnedGamesCount() < count)
            GamingGamesOwnedDAO::AddPurchasedGame(game->Id, PuchaseState::Purchased);
    for (int owned = Library::GetOwnedGamesCount(); owned < count; ++owned)
        OwnNewGame(*consoles[std::size_t(owned) % consoles.size()]);
});

// The player owns the console with this id, and the game Robot Rodeo for it.
const PreparedGame::Setting console("console", [](Engine&, double id) {
    GamingPlatformDAO::PurchaseConsoleImmeadiate(std::int64_t(id), 0);
    OwnNewGame(*GamingPlatformDAO::GetPlatformById(std::int64_t(id))).Name = "Robot Rodeo";
});

// The player can make every kind of gaming video, vlogs and interviews.
const PreparedGame::Setting learnt("learnt", [](Engine& engine, double) {
    using enum TalentTree::TalentType;
    const auto learn = [&](TalentTree::TalentType talent) {
        engine.talentController->rankUp(int(talent), true);
    };
    for (const VideoKind& kind : videoKinds)
        if (kind.channel == ChannelType::Gaming) learn(kind.talent);
    learn(Vlog);
    learn(Interview);
});

}  // namespace
