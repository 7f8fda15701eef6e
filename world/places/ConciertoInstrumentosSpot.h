// Where a member of the band plays, by the size of the instrument.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ConciertoInstrumentosSpot : public platform::Component {
public:
    Node spotSmall, spotMedium, spotBig;
    Node actionSmall, actionMedium, actionBig;
    Node taburete, mediumStand;
};
