// A friend who was invited, and stays until sent away.
#pragma once
#include <vector>

#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"

class AI_IntruderPlay : public AI_Base {
public:
    ENUM_IN_CLASS(ECanDO, int, None, Console, PC, Sleep, Walk, Music, Cocina, Fashion)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);
    bool IsThereAFreeComputer() const;
    bool IsThereAFreeConsole() const;
    bool IsThereAFreeMusicSeat() const;
    bool IsThereAfreeCocinaSeat() const;

    std::vector<ECanDO> canDo;              // what there is to do now
    float timeInHouse = 0, timeAction = 0;  // game days
    bool onceSalutation = false;
    static constexpr float kMinTimeAction = 0.08f, kMaxTimeAction = 0.15f;
};
