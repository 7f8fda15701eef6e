// The flatmate drops in.
#pragma once
#include <string>
#include <vector>

#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"

class AI_Companion : public AI_Base {
public:
    ENUM_IN_CLASS(ECanDO, int, None, Console, PC, Sleep, Music, Cocina, Fashion)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);
    bool IsThereAFreeComputer() const;
    bool IsThereAFreeConsole() const;
    bool IsThereAFreeMusicSeat() const;
    bool IsThereAfreeCocinaSeat() const;
    void ShowCompanionSalutComment(ECanDO action);
    std::string GetCompanionSalutComment(ECanDO action) const;

    std::vector<ECanDO> canDo;              // what there is to do now
    float timeInHouse = 0, timeAction = 0;  // game days
    bool onceSalutation = false;
};
