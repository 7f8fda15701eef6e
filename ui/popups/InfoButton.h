// The "?" of a screen: the guide explains what one does there.
//     <Button text="?" isRound="true"><InfoButton topic="MiniGame"/><LocaleTooltip key="info_how"/></Button>
#pragma once
#include "ui/popups/UIGenericPopupInfo.h"

class InfoButton : public platform::Component {
public:
    UIGenericPopupInfo::InfoKeyPoint topic{};
    void Awake() override;
};
