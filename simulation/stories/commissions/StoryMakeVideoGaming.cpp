#include "simulation/stories/commissions/StoryMakeVideoGaming.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/vidstar/VidstarController.h"

using Library = GamingGameLibraryDAO;

const VideoCommission::Traits StoryMakeVideoGaming::traits{.kind = EStoryType::MakeVideoGaming,
                                                           .channel = ChannelType::Gaming,
                                                           .leastViews = 0,
                                                           .networkVariants = 1,
                                                           .stem = "story_gameplay",
                                                           .offer = "gaming",
                                                           .delivery = "game",
                                                           .parcel = "game"};

// Whether the player has the game's console, or can buy it now.
static bool CanBePlayed(const DAO::Gaming_game& game) {
    return GamingPlatformDAO::GetPlatformOwned(game.Id_platform) ||
           (Library::IsPlatformOnSale(game.Id_platform) &&
            AskedThing::IsInReach(*GamingPlatformDAO::GetPlatformById(game.Id_platform)));
}
static Library::Games ThatCanBePlayed(Library::Games games) {
    std::erase_if(games, [](const DAO::Gaming_game* game) { return !CanBePlayed(*game); });
    return games;
}

Library::Games StoryMakeVideoGaming::GamesToAskFor() {
    if (HasTalent(Talent::AmigoDeLasEditoras) && MathFuncs::RandomRange(0, 99) > 49) {
        const Library::Games announced = ThatCanBePlayed(Library::GetCommingNotOwnedGames());
        if (!announced.empty()) return announced;
    }
    const Library::Games onSale = Engine::Get()->current_house > 1
                                      ? ThatCanBePlayed(Library::GetActiveNotOwnedGames())
                                      : Library::GetActiveNotOwnedGamesForOwnedConsoles();
    // If there is no new game to ask for or the shelf is full, ask for a game that the player has. If none of
    // those can be played, a new one is lent all the same.
    const bool isFromShelf = onSale.empty() || GamingGamesOwnedDAO::FreeGamesSpace() < 1;
    constexpr std::size_t newest = 6;
    Library::Games owned = ThatCanBePlayed(Library::GetOwnedGames(0, -1));
    if (!isFromShelf || owned.empty()) return onSale;
    if (owned.size() > newest) owned.resize(newest);
    return owned;
}

bool StoryMakeVideoGaming::ChooseSubject(const DAO::Story_data& design, bool forNetwork) {
    game = design.Param1 ? Library::GetGameForID(design.Param1)
                         : Library::Game(Extensions::PickRandom(GamesToAskFor()));
    if (!game) {
        platform::LogWarning(
            "StoryMakeVideoGaming No se han encontrado juegos, es necesario crear un juego nuevo");
        return false;
    }
    data->Param1 = game->Id;
    data->Param2 = int(DrawVideoType(design, IsNew(game->Launch_date)));
    data->Money =
        std::int64_t(float(Engine::Get()->vidstar->mainLevel * game->Rating) * 2.2f) * (forNetwork ? 2 : 1);
    return true;
}

bool StoryMakeVideoGaming::FindSubject() {
    return (game = DAO::DAOExcel::Gaming_game->getByid(data->Param1));
}

bool StoryMakeVideoGaming::IsValidVideo(const VideoMaker& video) const {
    const auto* made = dynamic_cast<const VideoMakerGaming*>(&video);
    return data && made && made->game && made->game->Id == data->Param1 &&
           int(video.videoType) == data->Param2;
}

float StoryMakeVideoGaming::GetExternalRatio() const {
    return float(game->Rating) / 10;
}

std::int64_t StoryMakeVideoGaming::Company() const {
    return game ? game->Id_company : 0;
}

bool StoryMakeVideoGaming::IsOwned() const {
    return GamingGamesOwnedDAO::isGameOwned(data->Param1) != PuchaseState::NotOwned;
}

void StoryMakeVideoGaming::Lend(float arrival) {
    DeliveryDataDAO::AddGameDelivery(*game, arrival);
    GamingGamesOwnedDAO::AddPurchasedGame(game->Id, PuchaseState::Delivering, true);
}

void StoryMakeVideoGaming::TakeBack() {
    if (game) GamingGamesOwnedDAO::FreeBorrowedGame(game->Id);
}

LocaleManager::Labels StoryMakeVideoGaming::SubjectLabels() const {
    const auto console = game ? GamingPlatformDAO::GetPlatformById(game->Id_platform) : nullptr;
    return {{"gamename", game ? game->Name : ""},
            {"console_name", console ? Library::getConsoleFullName(console->Name) : ""}};
}

std::string StoryMakeVideoGaming::OfferKey(bool isOwned) const {
    return platform::Join("narrativa_encargo_1_", GetSimpleRandom(data, 5), isOwned ? "_no_send" : "");
}
