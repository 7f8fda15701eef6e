// A member of the band.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class TGenericInstrument;

class AI_ConcertPlay : public AI_Base {
public:
    void SetInstrument(TGenericInstrument* instrument);
    void StartPlaying();
    void StopPlaying();

    platform::Ref<TGenericInstrument> instrument;
};
