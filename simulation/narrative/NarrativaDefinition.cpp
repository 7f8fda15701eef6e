#include "simulation/narrative/NarrativaDefinition.h"

#include "simulation/narrative/Narrativa.h"

bool NarrativaDefinition::IsPasoStarted(int paso) const {
    return parent.IsPasoStarted(paso);
}
bool NarrativaDefinition::IsPasoCompleted(int paso) const {
    return parent.IsPasoCompleted(paso);
}
