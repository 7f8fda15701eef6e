#include "tools/prototypes/PHCharacterDesigner.h"

#include "platform/animation/Skeleton.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(PHCharacterDesigner, root, skins, hairs, eyebrows, eyes, mouths, clothes, pants)

void PHCharacterDesigner::Start() {
    Generate();
}

Node PHCharacterDesigner::Generate() {
    const Node character = GenerateWithConfig(config);
    character->name = "root";
    return character;
}
Node PHCharacterDesigner::GenerateWithConfig(const Config& chosen) {
    return GenerateWithConfig(World::Get().Instantiate(root, &GetObject()), chosen);
}

// Adds all parts to the character's skeleton, so that they move together.
Node PHCharacterDesigner::GenerateWithConfig(Node character, const Config& chosen) {
    SceneObject& skeleton = character->FindComponent<Skeleton>()->GetObject();
    const std::array<const Variants*, parts> elements{&skins,  &hairs,   &eyebrows, &eyes,
                                                      &mouths, &clothes, &pants};
    for (std::size_t part = 0; part < parts; ++part) {
        auto piece = std::make_unique<SceneObject>("Part");
        piece->AddComponent<SkinnedModel>().model = Model::Load(elements[part]->at(chosen[part]));
        skeleton.AddChild(std::move(piece));
    }
    return character;
}
