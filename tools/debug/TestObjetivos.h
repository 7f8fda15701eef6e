// Reaches the aims of the player's personality and writes what each brings.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/vidstar/VidstarDAO.h"

class TestObjetivos : public platform::Component {
public:
    void Test(VidstarDAO::Perks perk);
    void DebugAllRewards();
    void TestSuperstar();
    void TestRicachon();
    void TestEnrollado();
    void TestLumbreras();
    void TestJuerguista();
    void TestRomantico();

    void Update() override;

private:
    bool _once = false;
};
