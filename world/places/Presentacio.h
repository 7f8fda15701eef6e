// A games fair: stands, a star with a guard, people who play and are interviewed.
// Each of the `positions…` is an object whose children are the points.
#pragma once
#include <vector>

#include "world/places/PlaceEvent.h"

namespace DAO {
struct Gaming_platform;
}
namespace platform {
class SpriteRenderer;
}

class Presentacio : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override;

    Node positionsIdle, friendPositions, positionsPlay, positionsInterviewer, positionsInterviewePassive;
    std::vector<Spawn> positionsStores;
    Node positionPro;
    Character segurata;
    std::vector<platform::Ref<platform::SpriteRenderer>> matConsoleLogo;  // show the logo of what is sold
    std::vector<Node> consoleStands;                                      // and the thing itself
    std::vector<const DAO::Gaming_platform*> allRetros;
    const DAO::Gaming_platform* platformChosen = nullptr;  // the guard asks for it

private:
    platform::Routine cBringStar();
    void InstructGuard(const DAO::Vidstar& star);
    platform::Routine cOpenStands();
    platform::Routine cPlace(DAO::Vidstar* who, Node point);
    platform::Routine cFillPlayPositions();
    platform::Routine cFillInterviews(Node points, bool ask);
    const DAO::Gaming_platform* AnyRetro() const;
};
