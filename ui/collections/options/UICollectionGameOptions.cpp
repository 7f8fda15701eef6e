/*
 * Fits the shared options window to games. The rating of each kind of video and the video itself
 * come from VideoMakerGaming, for the game in itemId.
 */
#include "ui/collections/options/UICollectionGameOptions.h"

#include "data/tables/Gaming_game.h"
#include "platform/scene/ComponentType.h"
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
    // Owning the game is not enough: its console must be in the Purchased state, and another state
    // does not count.
    return GamingPlatformDAO::isGamingPlatformOwned(console) == PuchaseState::Purchased;
}
std::shared_ptr<VideoMaker> UICollectionGameOptions::MakeVideo(std::int64_t channel, std::int64_t vidstar) {
    return std::make_shared<VideoMakerGaming>(videoSelected, channel, vidstar,
                                              GamingGameLibraryDAO::GetGameForID(itemId));
}

// Keeps the last kind of video. If there was none, or it needs a partner, chooses the gameplay video.
void UICollectionGameOptions::OnOpened() {
    // AllVideoTypes stands for no choice here.
    if (videoSelected == VideoType::AllVideoTypes || videoSelected == VideoType::Live_GamingWFriends)
        videoSelected = VideoType::Gameplay;
}
