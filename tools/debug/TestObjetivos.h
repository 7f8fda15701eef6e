// Reaches what the player dreams of in life.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/vidstar/VidstarDAO.h"

class TestObjetivos : public platform::Component {
public:
    void Test(VidstarDAO::Perks perk);

    void Start() override;
};
