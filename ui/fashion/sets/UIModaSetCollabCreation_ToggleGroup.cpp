/*
 * Builds one toggle per wish and keeps the number switched on within MaxAllowedSelection. Init
 * replaces any earlier toggles; after that a change goes through OnChildChange, which corrects the
 * selection before it tells the owner, who can then read it with GetSelectedValues.
 */
#include "ui/fashion/sets/UIModaSetCollabCreation_ToggleGroup.h"

#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/fashion/sets/UIModaSetCollabCreation_TogglePair.h"

using namespace platform;
using Pair = UIModaSetCollabCreation_TogglePair;

COMPONENT(UIModaSetCollabCreation_ToggleGroup, MaxAllowedSelection)

void UIModaSetCollabCreation_ToggleGroup::Init(const std::vector<Wish>& wishes,
                                               std::function<void()> valueChanged) {
    // The list is emptied before the old toggles are destroyed, so none of them is left in it when
    // the new ones are added.
    for (const auto& old : std::exchange(toggles_, {})) old->GetObject().Destroy();
    valueChanged_ = std::move(valueChanged);
    for (const Wish& wish : wishes) {
        Pair& pair = GetObject().AddChild(wish.text).AddComponent<Pair>();
        pair.width = fill;
        pair.toggleValue = wish.value;
        pair.text = wish.text;
        pair.icon = wish.icon;
        pair.picture = wish.picture;
        Listen(pair.switched, [this, &pair](bool) { OnChildChange(pair); });
        toggles_.push_back(&pair);
    }
}

std::vector<int> UIModaSetCollabCreation_ToggleGroup::GetSelectedValues() const {
    std::vector<int> values;
    for (const auto& pair : toggles_)
        if (pair->on) values.push_back(pair->toggleValue);
    return values;
}

void UIModaSetCollabCreation_ToggleGroup::OnChildChange(Pair& pair) {
    // The changed pair is already counted here. With a limit of 2, switching on a third gives 3
    // and that third goes off again.
    if (std::ssize(GetSelectedValues()) > MaxAllowedSelection) {
        if (MaxAllowedSelection == 1)
            for (const auto& other : toggles_) other->on = other.Get() == &pair;
        else
            pair.on = false;
    }
    if (valueChanged_) valueChanged_();
}
