// Keeps its widget twice as wide as high, as all videos are, and as large as there is room in its parent.
#pragma once
#include "platform/scene/Component.h"

class WideScreen : public platform::Component {
public:
    void Fit();
    void Update() override { Fit(); }
};
