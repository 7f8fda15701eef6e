// How far something is filled up.
#pragma once
#include "minigames/restaurant/views/BaseUIView.h"

namespace platform {
class ProgressBar;
}

class UIToppingView : public BaseUIView {
public:
    platform::Ref<platform::ProgressBar> progressBar;
};

class UIDrinkView : public UIToppingView {};
