// A games convention: stands, a star with a guard, people who play and are interviewed.
#pragma once
#include <vector>

#include "world/places/PlaceEvent.h"

class PlayerSpawn;
namespace DAO {
struct Gaming_platform;
}

class Presentacio : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    platform::Routine cSetup() override;

    std::vector<Node> positionsIdle, friendPositions, positionsPlay;
    std::vector<Node> positionsInterviewer, positionsInterviewePassive;
    std::vector<platform::Ref<PlayerSpawn>> positionsStores;
    Node positionPro;
    Character segurata;
    Node matConsoleLogo;  // shows the logo of what is sold
    std::vector<const DAO::Gaming_platform*> allRetros;
    const DAO::Gaming_platform* platformChosen = nullptr;  // the guard asks for it
    Node goConsoleToSell;
};
