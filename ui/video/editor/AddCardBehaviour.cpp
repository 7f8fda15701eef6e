#include "ui/video/editor/AddCardBehaviour.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/video/cards/UICardBox.h"

COMPONENT(AddCardBehaviour)

void AddCardBehaviour::OnStateExit(platform::Animator& animator, const platform::Animator::State&, int) {
    if (UICardBox* box = animator.GetObject().GetComponent<UICardBox>()) box->EndCardDestroy();
}
