// A song in a station's list: one can listen to it, and buy it.
#pragma once
#include "ui/shops/music/UISongFacts.h"

namespace platform {
class Panel;
}

class UISongListHolder : public UISongFacts {
public:
    void Awake() override;
    void setPlaying(bool playing);

    platform::Ref<platform::Panel> imageBackground;
    platform::Ref<platform::Button> playButton;
};
