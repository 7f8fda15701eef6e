// Stops the Animator beside it while the game is paused, so that a film lasts as long as its evening.
//     <Animator controller="town/film"/><StandsInPause/>
#pragma once
#include "platform/scene/Component.h"

class StandsInPause : public platform::Component {
public:
    void Update() override;
};
