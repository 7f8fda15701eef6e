#include "ui/shops/music/UISongListHolder.h"

#include "data/tables/Music_song.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Panel.h"
#include "ui/shops/music/UIRadiofyShop.h"

using namespace platform;

COMPONENT_FROM(UISongListHolder, UISongFacts, imageBackground, playButton)

void UISongListHolder::Awake() {
    UISongFacts::Awake();
    Listen(playButton->clicked,
           [this] { GetObject().FindComponentAbove<UIRadiofyShop>()->SongSelection(*song); });
}

void UISongListHolder::setPlaying(bool playing) {
    imageBackground->fill = playing ? Style::accentTint : Style::white;
    playButton->icon = playing ? "songs" : "play";
}
