// Which furniture and consoles of the catalogue are missing in this house?
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
}

class CheckHouseItems : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<platform::Button> items, consoles;

    void Awake() override;

private:
    void CheckItems();
    void CheckConsoles();
};
