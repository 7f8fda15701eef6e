#include "world/furnishing/ObjectFloor.h"

#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/objects/TObject.h"

COMPONENT(ObjectFloor, floor, disableTObject)

void ObjectFloor::Awake() {
    Listen(Game::eventSceneChangeFloor, [this] { UpdateFloorVisibility(); });
}

void ObjectFloor::Start() {
    collected_ = false;
    if (!Game::instance) return;
    Game::instance->floorObjects.push_back(this);
    own_ = GetObject().GetComponent<TObject>();
}

void ObjectFloor::CollectChildcomponents() {
    const auto collect = [this]<class T>(std::vector<platform::Ref<T>>& all) {
        const auto found = GetObject().FindComponents<T>();
        all.assign(found.begin(), found.end());
    };
    collect(renderers_);
    collect(colliders_);
    collect(objects_);
    collected_ = true;
}

void ObjectFloor::_UpdateFloorVisibility(bool force) {
    if (!collected_ || !Game::instance || !Game::instance->loaded) return;
    SetVisible(Game::instance->currentActiveFloor == floor || FloorsOnShow::AreAll(true), force);
}

void ObjectFloor::SetVisible(bool value, bool force) {
    if (!force && value == visible) return;
    if (disableTObject && own_) own_->SetEnabled(value);
    // Colliders of a hidden floor ignore only rays, such as clicks, because people still walk on that floor.
    for (const auto& collider : colliders_)
        if (collider) collider->meetsRays = value;
    for (const auto& renderer : renderers_)
        if (renderer) renderer->SetEnabled(value);
    for (const auto& object : objects_)
        if (object) object->SetStatusByFloor(value);
    visible = value;
}
