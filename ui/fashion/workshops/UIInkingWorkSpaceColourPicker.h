// The dyes.
#pragma once
#include "platform/scene/Component.h"

class UIInkingWorkSpaceColourSelector;

class UIInkingWorkSpaceColourPicker : public platform::Component {
public:
    void Init(UIInkingWorkSpaceColourSelector& selector);
    void FillData();
    void AddDyes(int dye_level);
    void EnableBoxInAnimator();
    void DisableBoxInAnimator();
    void Hide();
};
