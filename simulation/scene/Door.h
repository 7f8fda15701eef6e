// The front door of a house.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "simulation/scene/IPausable.h"

namespace platform {
class Animator;
}

class Door : public platform::Component, public IPausable {
public:
    void Start() override;
    void Update() override;
    void OnEnable() override;
    void OpenDoor();
    using platform::Component::OnPause;
    void OnPause() override;
    void OnResum() override;

    platform::Ref<platform::Animator> animator;

private:
    bool IsSomebodyPassing() const;

    bool isPassed_ = false;
};
