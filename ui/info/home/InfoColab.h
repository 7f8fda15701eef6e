// A place in the team, on the screen of expenses.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class Portrait;
}  // namespace platform
class VidstarController;

class InfoColab : public platform::Component {
public:
    void ShowTeammate(VidstarController& teammate, float salary);
    void ShowFree(int firstHouse);  // that has room for it

    platform::Ref<platform::SceneObject> availablePanel, unavailablePanel;
    platform::Ref<platform::Label> colabsName, colabsSalary, unlock_text;
    platform::Ref<platform::Portrait> colabsImage;
    platform::Ref<platform::Icon> freeSign;
};
