#include "minigames/catwalk/ModaMinigameData.h"

#include "platform/core/Unbuilt.h"

void ModaMinigameData::ResetScore() {
    UNBUILT;
}
void ModaMinigameData::IncScore(std::int64_t, bool, bool, std::int64_t, std::int64_t) {
    UNBUILT;
}
Escenario ModaMinigameData::GetCatwalkScene() const {
    return UNBUILT;
}
