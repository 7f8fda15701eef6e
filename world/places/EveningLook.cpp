#include "world/places/EveningLook.h"

#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "simulation/stories/Tonight.h"

using namespace platform;

COMPONENT(EveningLook, folder, usual)

void EveningLook::Awake() {
    const std::string kind = Tonight::GetKind();
    std::string look = Join(folder, "/", kind);
    if (kind.empty() || !Resources::Exists(look, {".xml"})) look = usual;
    if (look.empty()) return;
    World::Get().Instantiate(look, &GetObject());
    if (Resources::Exists(look, {".controller"}))
        GetObject().NeedComponent<Animator>().SetController(Controller::Load(look));
}
