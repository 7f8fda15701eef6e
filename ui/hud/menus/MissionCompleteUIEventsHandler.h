// Tells the HUD that the show for a finished mission is over.
#pragma once
#include "platform/scene/Component.h"

class MissionCompleteUIEventsHandler : public platform::Component {
public:
    void OnEventFinishAnimatiom();
    void OnAnimationEvent(std::string_view name, std::string_view value) override;
};
