// How long a party or an event outside still goes on, and a button to leave at once.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}

class UITopEventCounter : public platform::Component {
public:
    void CheckHasToShow();
    void ButtonIrseYa();

    // ---- Set by its template.
    platform::Ref<platform::Label> timeLeftBox;

    void Update() override;
};
