// The phone's home screen: the hour, its owner, the day's ruler, and what comes next.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Label;
class Portrait;
}  // namespace platform
class UIMobileAgendaBoxList;

class PhoneHome : public platform::Component {
public:
    void Awake() override;
    void Fill();
    void ShowTime(const std::string& time);

    // ---- Set by its template.
    platform::Ref<platform::Label> clock;
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<UIMobileAgendaBoxList> next;
    platform::Ref<platform::SceneObject> nothingPlanned;
};
