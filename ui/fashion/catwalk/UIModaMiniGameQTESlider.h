// One with a slider: a name without a game so far.
#pragma once
#include "ui/fashion/catwalk/UIModaMiniGameQTEController.h"

class UIModaMiniGameQTESlider : public UIModaMiniGameQTEController {
protected:
    void Setup(QTESize size, const std::string& button) override;
    EQTEResult UpdateTime(float percentTime) override;
};
