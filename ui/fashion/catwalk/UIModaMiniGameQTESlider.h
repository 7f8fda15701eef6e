// One with a slider.
#pragma once
#include <string>

#include "ui/fashion/catwalk/UIModaMiniGameQTEController.h"

enum class EQTEResult : int;

class UIModaMiniGameQTESlider : public UIModaMiniGameQTEController {
public:
    void Setup(QTESize size, const std::string& button) override;
    EQTEResult UpdateTime(float percentTime) override;
};
