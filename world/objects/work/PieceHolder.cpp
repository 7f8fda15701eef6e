#include "world/objects/work/PieceHolder.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"

void PieceHolder::PutExactly(platform::SceneObject& thing, platform::SceneObject& hook) {
    thing.SetParent(hook, false);
    TransformCopy::GoToZero(thing);
}
void PieceHolder::SetUp(platform::SceneObject& thing, platform::SceneObject& place) {
    PutExactly(thing, place);
    thing.SetLocalScale(1);
    thing.SetActive(true);
}

void PieceHolder::Remember(platform::SceneObject& root) {
    places_.clear();
    for (const auto& child : root.GetChildren())
        child->ForEach([&](const platform::SceneObject& thing) {
            places_.push_back({const_cast<platform::SceneObject*>(&thing), thing.GetParent(),
                               thing.GetIndex(), TransformCopy(thing)});
            return true;
        });
}

bool PieceHolder::GiveToHands(platform::SceneObject& root, PlayerStateManager& character) {
    const Node hooks[] = {character.HookExtern1, character.HookExtern2, character.HookExtern5,
                          character.HookExtern6};
    static constexpr std::string_view names[] = {"hook_extern1", "hook_extern2", "hook_extern5",
                                                 "hook_extern6"};
    Remember(root);
    bool given = false;
    for (const Place& place : places_)
        for (std::size_t i = 0; i < std::size(names); ++i) {
            if (!hooks[i] || platform::Lower(place.thing->name).find(names[i]) == std::string::npos) continue;
            PutExactly(*place.thing, *hooks[i]);
            given = true;
        }
    return given;
}

std::vector<Node> PieceHolder::FindPieces(const platform::SceneObject& root) const {
    std::vector<Node> pieces;
    const auto add = [&](const platform::SceneObject& thing) {
        if (platform::Lower(thing.name).starts_with("hook_extern"))
            pieces.emplace_back(const_cast<platform::SceneObject*>(&thing));
        return true;
    };
    if (places_.empty()) root.ForEach(add);
    for (const Place& place : places_)
        if (place.thing) add(*place.thing);
    return pieces;
}

void PieceHolder::TakeBack() {
    for (const Place& place : places_) {
        if (!place.thing || !place.parent) continue;
        if (place.thing->GetParent() != place.parent.Get()) {
            place.thing->SetParent(*place.parent, false);
            place.thing->SetIndex(place.index);
        }
        place.at.Assign(*place.thing);
    }
    places_.clear();
}
