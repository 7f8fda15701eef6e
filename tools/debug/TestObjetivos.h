// Reaches what the player dreams of in life, and writes what each dream brings before and after.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/vidstar/VidstarDAO.h"

class TestObjetivos : public platform::Component {
public:
    void Test(VidstarDAO::Perks perk);
    void DebugAllRewards();

    void Start() override;
};
