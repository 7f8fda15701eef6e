// The first scene: makes sure that everything the game needs is there, then goes on.
#pragma once

#include "platform/scene/Component.h"

class DownloadObb : public platform::Component {
public:
    void Update() override;

private:
    bool loadNextScene = false;
};
