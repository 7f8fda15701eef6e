// Where somebody listens to a concert.
#pragma once
#include "platform/scene/Component.h"

class ConciertoPublicoSpot : public platform::Component {
public:
    bool isSitDown = false;
    int concertQuality = 0;
};
