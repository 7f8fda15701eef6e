#include "world/places/ConciertoInstrumentosSpot.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "world/furnishing/Placing.h"
#include "world/objects/work/TGenericInstrument.h"

COMPONENT(ConciertoInstrumentosSpot, spotSmall, spotMedium, spotBig, actionSmall, actionMedium, actionBig,
          taburete, mediumStand)

void ConciertoInstrumentosSpot::SetUp(TGenericInstrument& instrument, std::int64_t size) {
    Show(taburete, size != 0);
    Show(mediumStand, size == 1);
    Placing::PutByOffset(instrument.GetObject(), *(size == 0 ? spotSmall : size == 1 ? spotMedium : spotBig));
    instrument.trStart = size == 0 ? actionSmall : size == 1 ? actionMedium : actionBig;
}
