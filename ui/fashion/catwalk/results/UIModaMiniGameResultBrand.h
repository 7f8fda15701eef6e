// How a brand likes the player after the show. The second bar follows the first one.
#pragma once
#include <cstdint>
#include <functional>
#include <utility>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Company_data;
}  // namespace DAO
namespace platform {
class Image;
class Label;
class ProgressBar;
}  // namespace platform

class UIModaMiniGameResultBrand : public platform::Component {
public:
    ENUM_IN_CLASS(EBehaviour, int, INCREASING, DECREASING)
    void Init(EBehaviour behaviour, const DAO::Company_data& companydata, float affinity);
    void ApplyEffect(int offset, std::function<void()> callback);         // the callback: once it is shown
    static std::pair<int, float> GetAffinityLevelValues(float affinity);  // the level, and how much of it

    platform::Ref<platform::Image> iconImage;
    platform::Ref<platform::Label> nameText, pointsText, levelText;
    platform::Ref<platform::ProgressBar> frontBar, backBar;

private:
    platform::Routine Animate(float affinity, std::function<void()> callback);
    platform::Routine FillBoth(float value);
    void SetLevel(int level);

    EBehaviour _behaviour = EBehaviour::INCREASING;
    int _companyLevel = 0;
    float _initialAffinity = -1;  // below 0: the player doesn't know the brand
};
