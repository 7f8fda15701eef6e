// Two play at the computer: one on its chair, the other on a stool that comes for the occasion.
#pragma once
#include "characters/content/gaming/DuoAtConsole.h"
#include "characters/content/video/DeskSeat.h"

class TComputer;
class THeadphone;

class PlayerPlayPcDuo : public DuoAtConsole {
public:
    explicit PlayerPlayPcDuo(PlayerStateManager& manager);

    void OnUpdate() override;
    void OnExitState() override;
    bool CheckTechHealth();  // true if the computer has broken down

protected:
    bool MayUse() override;
    void OnBegin() override;
    void KeepPlace() override;
    bool HasGotUp() override;

private:
    platform::Ref<TComputer> computer_;
    platform::Ref<THeadphone> headphones_;
    DeskSeat seat_;
};
