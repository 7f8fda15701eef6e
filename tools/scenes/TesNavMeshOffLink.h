// Somebody walks to a place and jumps where the way has a gap.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class TesNavMeshOffLink : public platform::Component {
public:
    void OnJumpFinished();

    // ---- Set by its template. Its first child is the animated model.
    Node destiny;
    platform::Ref<platform::Animator> animator;  // at the end of its state "jump" it tells "FinishedJump"

    void Start() override;
    void Update() override;
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

private:
    bool startLink = false, updatePosAndRot = false;
};
