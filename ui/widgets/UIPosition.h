// Stands at another place on screens of another shape.
#pragma once

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "platform/ui/Widget.h"
#include "services/utilities/EAspectRatio.h"

class UIPosition : public platform::Component {
public:
    // Offsets from the widget's anchor; the one chosen replaces the widget's own, it isn't added
    // to it.
    platform::vec2 position_4_3{0}, position_16_9{0}, position_16_10{0};
    platform::Anchor anchor_4_3{}, anchor_16_9{}, anchor_16_10{};
    // While false the anchor_ values go unused and the widget keeps its anchor.
    bool changeAnchor = false;
    void OnEnable() override;
    void OnDisable() override;

private:
    platform::vec2 originalPosition{0};
    platform::Anchor originalAnchor{};
    // Never set back, so the saved originals stay those of the first enabling.
    bool isMoved_ = false;
};
