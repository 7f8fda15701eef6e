// Explains a kitchen tool, and then records with it.
#pragma once
#include "characters/content/cooking/BaseCocinaState.h"
#include "characters/content/video/Webcam.h"

class PlayerHouseCocinaStateTecnica : public BaseCocinaState {
public:
    using BaseCocinaState::BaseCocinaState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

protected:
    void Begin() override;

private:
    Webcam webcam_;
    bool talks_ = false;
};
