#include "world/furnishing/Placing.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/render/Texture.h"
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

std::function<void(std::shared_ptr<platform::Picture>)> Placing::CoverFor(Node box) {
    return [box](std::shared_ptr<platform::Picture> cover) {
        platform::Renderer* renderer = box && cover ? box->FindComponent<platform::Renderer>() : nullptr;
        if (renderer && renderer->CountMaterials() > 0)
            renderer->GetMaterial().SetTexture("_MainTex", std::make_shared<platform::Texture>(*cover));
    };
}
