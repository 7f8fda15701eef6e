// The second step: what kind of person it is. The first box is chosen by itself.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
}  // namespace platform
class CharacterCreation;
class UICCPersonalityBox;

class UICCPersonality : public platform::Component {
public:
    void OnEnter();
    void FillBoxes();
    void OnToggleChanged(int index);  // box `index` was chosen

    platform::Ref<CharacterCreation> cc;
    platform::Ref<platform::Button> buttonNext;
    std::vector<platform::Ref<UICCPersonalityBox>> boxes;  // one for each perk
};
