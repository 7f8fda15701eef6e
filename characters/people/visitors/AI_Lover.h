// Husband or wife comes by.
#pragma once
#include <vector>

#include "characters/people/visitors/AI_HouseGuest.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Friend_data;
}  // namespace DAO

class AI_Lover : public AI_HouseGuest {
public:
    ENUM_IN_CLASS(ECanDO, int, Console, PC, Sleep)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);

    std::vector<ECanDO> canDo;  // what there is to do now
    DAO::Friend_data* friendReference = nullptr;
    static constexpr float kMinTimeAction = 0.03f, kMaxTimeAction = 0.06f;

private:
    void GreetWithAPresent();
};
