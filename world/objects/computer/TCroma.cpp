#include "world/objects/computer/TCroma.h"

#include "platform/animation/Animator.h"
#include "platform/core/Text.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(TCroma, TComputerPart, animator, scenery)

void TCroma::StartAnimation() {
    if (users_++ == 0 && animator) animator->SetTrigger("desplegar");
}
void TCroma::StopAnimation() {
    if (--users_ == 0 && animator) animator->SetTrigger("plegar");
}

void TCroma::HideScenery() {
    if (scenery) scenery->GetObject().SetActive(false);
}
void TCroma::ShowScenery(int level) {
    if (!scenery) return;
    scenery->texture = platform::Texture::Load(platform::Join("Musica/Sceneries/scenery_", level));
    scenery->GetObject().SetActive(true);
}
