// One of them, and what it stands for.
#pragma once
#include "platform/scene/Component.h"

class UIModaSetCollabCreation_TogglePair : public platform::Component {
public:
    int toggleValue = 0;
    bool IsSelected() const;
    void OnChange(bool state);
    void UnSelect();
};
