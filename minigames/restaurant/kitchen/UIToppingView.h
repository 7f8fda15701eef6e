// How far something is filled up.
#pragma once
#include "minigames/restaurant/views/BaseUIView.h"
#include "world/SceneRefs.h"

class UIToppingView : public BaseUIView {
public:
    Node ProgressBar;
};

class UIDrinkView : public UIToppingView {};
