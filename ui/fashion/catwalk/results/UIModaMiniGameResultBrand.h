// How a brand likes the player after the show.
#pragma once
#include <cstdint>
#include <functional>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Company_data;
}  // namespace DAO

class UIModaMiniGameResultBrand : public platform::Component {
public:
    ENUM_IN_CLASS(EBehaviour, int, INCREASING, DECREASING)
    static constexpr float START_EFFECT = .7f, LERP_DURATION = 1, STEP_DURATION = 1;
    void Init(EBehaviour behaviour, const DAO::Company_data& companydata);
    void ApplyEffect(std::int64_t offset, std::function<void()> callback);
    void GetAffinityLevelValues(float affinity, int& level, float& percentage) const;
    void Close();
};
