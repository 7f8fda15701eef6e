// Somebody's five skills, one below the other.      <Use template="New_GUI/UIProfile/SkillBars"/>
#pragma once
#include <string>

#include "platform/scene/Component.h"

class VidstarController;

class SkillBars : public platform::Component {
public:
    // With `asTeammate`, one under contract shows where they can learn no more, and what their mood adds.
    void Fill(const VidstarController& vidstar, bool asTeammate = false);

    std::string rowTemplate;
};
