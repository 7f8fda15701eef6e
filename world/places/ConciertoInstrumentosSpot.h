// Where a member of the band plays, by the size of the instrument.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class TGenericInstrument;

class ConciertoInstrumentosSpot : public platform::Component {
public:
    void SetUp(TGenericInstrument& instrument, std::int64_t size);  // 0 small, 1 medium, 2 big

    Node spotSmall, spotMedium, spotBig;        // of the instrument
    Node actionSmall, actionMedium, actionBig;  // of who plays it
    Node taburete, mediumStand;
};
