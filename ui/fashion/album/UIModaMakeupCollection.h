// All make-ups, what they need and which styles they suit.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class UIModaMakeupCollection : public UIWindowScreen {
public:
    void FillData() override;

    platform::Ref<platform::SceneObject> anchorPos;  // the cards
};
