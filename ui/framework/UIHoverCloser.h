// Takes down hover cards when its object is hidden.
#pragma once

#include "platform/scene/Component.h"

class UIHoverCloser : public platform::Component {
public:
    void OnDisable() override;
};
