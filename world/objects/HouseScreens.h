// What the screens of the house's things open with.
#pragma once
#include "platform/core/Ref.h"
#include "services/interface/EPopup.h"

class TObject;
class VideoMaker;

struct JobsAtDoor {
    static constexpr EPopup screen = EPopup::Work;
    platform::Ref<TObject> lastSelectedDoor;  // one goes to work through it
};

struct PartsOfComputer {
    static constexpr EPopup screen = EPopup::InfoPC;
    int groupPC = -1;
    EPopup OriginScreen = EPopup::Empty;  // while a video is set up: the screen to return to,
    VideoMaker* videMaker = nullptr;      // and that video
};
