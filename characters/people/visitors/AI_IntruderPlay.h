// A friend who was invited: passes the time, eats, and stays until sent away.
#pragma once
#include <vector>

#include "characters/people/visitors/AI_HouseGuest.h"
#include "platform/core/Enum.h"

class AI_IntruderPlay : public AI_HouseGuest {
public:
    ENUM_IN_CLASS(ECanDO, int, None, Console, PC, Sleep, Walk, Music, Cocina, Fashion)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);

    std::vector<ECanDO> canDo;  // what there is to do now
    static constexpr float kMinTimeAction = 0.08f, kMaxTimeAction = 0.15f;

private:
    bool StandsAboutAtParty() const;
    void StepAside();

    float lastMeal_ = 0;  // as timeInHouse
};
