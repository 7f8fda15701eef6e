#include "world/effects/FXPool.h"

#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(FXPool, mouseClicksParent, WalkClickVFX_prefab)

static constexpr float markerStays = 3;  // seconds

Ref<FXPool> FXPool::instance() {
    static Ref<FXPool> found;
    if (!found) found = World::Get().FindComponent<FXPool>();
    return found;
}

Node FXPool::SpawnMouseClickEffect(vec3 position) {
    std::erase_if(mouseClicksPool, [](const Node& marker) { return !marker; });
    Node marker;
    if (mouseClicksPool.empty()) {
        marker = World::Get().Instantiate(WalkClickVFX_prefab);
    } else {
        marker = mouseClicksPool.front();
        mouseClicksPool.erase(mouseClicksPool.begin());
        marker->SetParent(World::Get().GetScene());
    }
    marker->SetPosition(position);
    marker->SetActive(true);
    for (Particles* ring : marker->FindComponents<Particles>()) {
        ring->Clear();  // it may have begun where the marker was
        ring->Play();
    }
    CallLater(markerStays, [this, marker] { TakeBack(marker); });
    return marker;
}

void FXPool::TakeBack(Node marker) {
    if (!marker) return;
    marker->SetActive(false);
    marker->SetParent(mouseClicksParent ? *mouseClicksParent : GetObject());
    mouseClicksPool.push_back(marker);
}
