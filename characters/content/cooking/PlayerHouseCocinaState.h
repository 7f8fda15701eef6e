// Cooks for a video that the player records.
#pragma once
#include "characters/content/cooking/BaseCocinaState.h"
#include "characters/content/cooking/CookingShow.h"
#include "characters/content/video/Webcam.h"

class PlayerHouseCocinaState : public BaseCocinaState {
public:
    using BaseCocinaState::BaseCocinaState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

protected:
    void Begin() override;

private:
    CookingShow show_{manager};
    Webcam webcam_;
};
