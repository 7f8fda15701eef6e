// Gives the charts below it something to show, for the scene developers/widget_sheet.
#pragma once
#include "platform/scene/Component.h"

class ChartsSheet : public platform::Component {
public:
    void Start() override;
};
