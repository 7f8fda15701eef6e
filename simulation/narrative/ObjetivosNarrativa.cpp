#include "simulation/narrative/ObjetivosNarrativa.h"

#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"

bool ObjetivosNarrativa::IsActive(EObjetivo objective) const {
    return Engine::Get()->narrativa->IsVisualObjectiveActive(objective);
}
