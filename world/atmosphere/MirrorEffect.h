// A mirror. It is sharp while somebody uses it.
#pragma once
#include "platform/scene/Component.h"

class MirrorEffect : public platform::Component {
public:
    void Prepare();
    void Release();
    void Start() override;
};
