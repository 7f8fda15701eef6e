#include "ui/collections/options/UICollectionGameOptions.h"

#include <algorithm>

#include "data/tables/Gaming_game.h"
#include "platform/scene/ComponentType.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/makers/VideoMakerGaming.h"

COMPONENT_FROM(UICollectionGameOptions, UICollectionOptions)

int UICollectionGameOptions::GetAdequation(VideoType type) const {
    return VideoMakerGaming::getVideoComboAdequation(type, itemId);
}
bool UICollectionGameOptions::CanBegin() const {
    const std::int64_t console = GamingGameLibraryDAO::GetGameForID(itemId)->Id_platform;
    return GamingPlatformDAO::isGamingPlatformOwned(console) == PuchaseState::Purchased;
}
std::shared_ptr<VideoMaker> UICollectionGameOptions::MakeVideo(std::int64_t channel, std::int64_t vidstar) {
    return std::make_shared<VideoMakerGaming>(videoSelected, channel, vidstar,
                                              GamingGameLibraryDAO::GetGameForID(itemId));
}

// Of a game, one always can show how it is played.
void UICollectionGameOptions::OnOpened() {
    if (videoSelected == VideoType::AllVideoTypes || videoSelected == VideoType::Live_GamingWFriends)
        videoSelected = VideoType::Gameplay;
}

// Whoever has just learned the first look may find nothing in the shop that is new enough for it.
std::string UICollectionGameOptions::Prospect() {
    using Library = GamingGameLibraryDAO;
    if (videoSelected != VideoType::FirstImpressions ||
        std::ranges::any_of(Library::GetActiveNotOwnedGamesForOwnedConsoles(),
                            [](const auto* game) { return Library::IsNewEnough(*game); }))
        return {};
    Library::Games coming = Library::GetCommingNotOwnedGames();
    std::erase_if(coming, [](const auto* game) {
        return GamingPlatformDAO::isGamingPlatformOwned(game->Id_platform) == PuchaseState::NotOwned;
    });
    if (coming.empty()) return {};
    const float next = (*std::ranges::min_element(coming, {}, &DAO::Gaming_game::Launch_date))->Launch_date;
    return " " + LocaleManager::getLiteral("shelf_next_game", "date", LocaleManager::formatDate(next));
}
