// One of the team who could take over a commission; an empty place is hidden.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class ListRow;
class Portrait;
}  // namespace platform
class Story;
class UIAssignEncargo;
class VidstarController;

class UIAssignEncargoCollaboratorButton : public platform::Component {
public:
    void Init(VidstarController* vidstar, const Story& request, UIAssignEncargo& parent);

    // ---- Set by its template.
    platform::Ref<platform::ListRow> button;
    platform::Ref<platform::Portrait> avatar;

    void Awake() override;

private:
    platform::Ref<UIAssignEncargo> parent_;
    std::int64_t vidstarId_ = 0;
};
