// What the screens of the house's things open with.
#pragma once
#include "platform/core/Ref.h"
#include "services/interface/EPopup.h"

class TObject;

struct JobsAtDoor {
    static constexpr EPopup screen = EPopup::Work;
    platform::Ref<TObject> lastSelectedDoor;  // one goes to work through it
};

struct PartsOfComputer {
    static constexpr EPopup screen = EPopup::InfoPC;
    int groupPC = -1;
};
