// Choices of which only some can be on.
#pragma once
#include <functional>
#include <vector>

#include "platform/scene/Component.h"

class UIModaSetCollabCreation_TogglePair;

class UIModaSetCollabCreation_ToggleGroup : public platform::Component {
public:
    int MaxAllowedSelection = 1;
    void Init(std::function<void(int)> handler);
    std::vector<int> GetSelectedValues() const;
    void OnChildChange(UIModaSetCollabCreation_TogglePair& pair);
};
