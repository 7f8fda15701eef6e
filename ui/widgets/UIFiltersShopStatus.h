// The tabs of a shop's sections: the open one can't be pressed.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
}  // namespace platform

class UIFiltersShopStatus : public platform::Component {
public:
    std::vector<platform::Ref<platform::Control>> buttonsGo;
    void SectionActive(int e);
    void SelectSection(int e);
    void DeselectSection(int e);
};
