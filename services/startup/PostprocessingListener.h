// On a camera: outlines things under the pointer only while the machine is fast enough for it.
#pragma once

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

class PostprocessingListener : public platform::Component {
public:
    void QualityChanged();
    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Start() override;
    void Update() override;

private:
    float timeFps = 0;
    int frames_ = 0;
    bool checkFPSAvarage = false;
    platform::Subscription settingsChanged_;
};
