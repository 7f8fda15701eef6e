// Keeps long lists cheap: what can't be seen of a ScrollView sleeps.
#pragma once

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

class ScrollOptimizer : public platform::Component {
public:
    ENUM_IN_CLASS(ContentType, int, VERTICAL_LAYOUT, HORIZONTAL_LAYOUT, GRID_LAYOUT)
    ContentType type = ContentType::VERTICAL_LAYOUT;
    bool isDynamic = true;
    bool run = false;
    void Pre();   // before the content changes
    void Post();  // after it
    void Start() override;
    void LateUpdate() override;
};
