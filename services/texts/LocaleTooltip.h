// Beside a widget: says what it is when it is pointed at.
//     <Stars name="Quality"><LocaleTooltip key="shop_tip_quality"/></Stars>
#pragma once
#include <string>

#include "platform/scene/Component.h"

class LocaleTooltip : public platform::Component {
public:
    std::string key;

    void Awake() override;
};
