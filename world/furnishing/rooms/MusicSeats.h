// Where one plays in the music room. One character at a time has a seat.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ObjectsLoaderMusic_SeatDefinition : public platform::Component {
public:
    void Awake() override;

    int seatID = 0;
    Node positionActive, positionPasive;  // the player, and a partner
    Node cameraPositionSmallInstruments, cameraPositionBigInstruments;
    Character isBeingUsed;
};

// Where the partner of a duet plays.
class ObjectsLoaderMusic_PasiveSeat : public platform::Component {
public:
    Node actionPosition;
    Node taburete, peana;  // a stool, and a stand for middle-sized instruments
    Node anchorMedium, anchorBig;
    Node cameraPositionSmallInstruments, cameraPositionBigInstruments;
};
