// On a label: the mood of the teammate whom the player talks or writes to. Empty for everybody else.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

class collaboratorsMoodText : public platform::Component {
public:
    void Update() override;

private:
    std::int64_t shownOf_ = 0;  // a Vidstar's id
    int shown_ = -1;            // a Collaborators::Mood; -1: none
};
