// Two cook together. Whoever leads has the tools; the partner lends a hand beside.
#pragma once
#include "characters/content/cooking/CookSpot.h"
#include "characters/content/cooking/CookingShow.h"
#include "characters/content/video/BaseDuoState.h"

class PlayerHouseCocinaStateDuo : public BaseDuoState {
public:
    explicit PlayerHouseCocinaStateDuo(PlayerStateManager& manager);

    void OnExitState() override;

protected:
    platform::SceneObject* GetOwnSpot() const override;
    bool MayUse() override;
    void OnBegin() override;
    void KeepPlace() override;

private:
    CookSpot place_{manager};
    CookingShow show_{manager};
    bool cooks_ = false;
};
