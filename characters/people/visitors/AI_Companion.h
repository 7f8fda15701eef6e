// The flatmate drops in.
#pragma once
#include <string>
#include <vector>

#include "characters/people/visitors/AI_HouseGuest.h"
#include "platform/core/Enum.h"

class AI_Companion : public AI_HouseGuest {
public:
    ENUM_IN_CLASS(ECanDO, int, None, Console, PC, Sleep, Music, Cocina, Fashion)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);
    void ShowCompanionSalutComment(ECanDO action);
    std::string GetCompanionSalutComment(ECanDO action) const;

    std::vector<ECanDO> canDo;  // what there is to do now
};
