#include "world/furnishing/Placing.h"

#include "platform/resources/Resources.h"
#include "platform/scene/World.h"

Node Placing::Create(std::string_view path) {
    if (!platform::Resources::Exists(path, {".xml"})) return {};
    return platform::World::Get().Instantiate(path);
}

void Placing::PutUnder(platform::SceneObject& thing, platform::SceneObject& anchor) {
    thing.SetParent(anchor, false);
}

void Placing::PutAt(platform::SceneObject& thing, platform::SceneObject& anchor) {
    PutUnder(thing, anchor);
    thing.SetLocalPosition(platform::vec3(0));
    thing.SetLocalTurn(platform::quat(1, 0, 0, 0));
    thing.SetLocalScale(1);
}
