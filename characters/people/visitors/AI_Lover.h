// Husband or wife comes by.
#pragma once
#include <vector>

#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Friend_data;
}  // namespace DAO

class AI_Lover : public AI_Base {
public:
    ENUM_IN_CLASS(ECanDO, int, Console, PC, Sleep)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);
    bool IsThereAFreeComputer() const;
    bool IsThereAFreeConsole() const;

    std::vector<ECanDO> canDo;              // what there is to do now
    float timeInHouse = 0, timeAction = 0;  // game days
    bool onceSalutation = false;
    DAO::Friend_data* friendReference = nullptr;
    static constexpr float kMinTimeAction = 0.03f, kMaxTimeAction = 0.06f;
};
