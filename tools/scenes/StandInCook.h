// Cooks on restaurant night for a script, with real presses: no script can know what the guests will want.
#pragma once
#include "platform/scene/Component.h"

class InteractableView;

class StandInCook : public platform::Component {
public:
    enum class Device { Mouse, Gamepad };

    static void Hire(Device device);  // for every restaurant of this game

    void Start() override;

private:
    platform::Routine Work();
    platform::Routine Click(platform::Ref<InteractableView> piece);
    platform::Routine PourDrink();
    platform::Routine PointAt(platform::Ref<const InteractableView> piece);
    InteractableView* ChooseNext() const;  // none: nothing to do

    bool isThere_ = false;  // points at what it wanted
};
