// How a console's popularity goes on, one day each frame.
#pragma once
#include "platform/scene/Component.h"

class testString : public platform::Component {
public:
    // ---- Set by its template.
    int plaformid = 0;
    float date = 0;

    void Start() override;
    void Update() override;
};
