#include "ui/video/editor/AddCardBehaviour.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AddCardBehaviour)

void AddCardBehaviour::OnStateExit(platform::Animator& animator, const platform::Animator::State& state,
                                   int layer) {
    UNBUILT;
}
