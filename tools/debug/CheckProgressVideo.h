// Lets a video of a save gain its views again, and writes them down.
#pragma once
#include "platform/scene/Component.h"

class CheckProgressVideo : public platform::Component {
public:
    void LoadSaveGame();
    void ParseVideo();

    void Update() override;
};
