#include "ui/collections/options/UICollectionGameOptions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICollectionGameOptions)

void UICollectionGameOptions::Init(UIGamesCollection& parent, UICollectionGameInfo& info,
                                   const ChannelDAO::VideosDone& numVideosRelation) {
    UNBUILT;
}
void UICollectionGameOptions::SelectVideoType(int index) {
    UNBUILT;
}
void UICollectionGameOptions::ButtonSelectGame() {
    UNBUILT;
}
void UICollectionGameOptions::CheckUnlockeds() {
    UNBUILT;
}
void UICollectionGameOptions::ForceMultiplayer() {
    UNBUILT;
}
void UICollectionGameOptions::videoTypeEnabling(int index, bool enabled) {
    UNBUILT;
}
void UICollectionGameOptions::setBoxColor(int index) {
    UNBUILT;
}
