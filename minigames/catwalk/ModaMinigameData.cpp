/*
 * Adds points to the whole show and to the current model's round in one call, and picks the hall's
 * scene from the show's row.
 */
#include "minigames/catwalk/ModaMinigameData.h"

#include "data/tables/Moda_minigame_shows.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "services/startup/Escenario.h"

void ModaMinigameData::IncScore(std::int64_t inc, bool isCloth, bool isQte, std::int64_t tipo,
                                std::int64_t seconds) {
    totalScore += inc;
    secondsScore += seconds;
    // The comma keeps both steps under the one condition.
    if (isCloth) clothsScore += inc, ++clothsGoods;
    if (isQte) ++qTEGoods;

    // The show's totals are already raised here, so points given without a current round still
    // count for the show.
    RoundData* const round = ModaMinigameController::instance->getCurentRoundData();
    if (!round) return;
    round->totalScore += inc;
    round->SecondsScore += seconds;
    if (isCloth) {
        round->clothesScore += inc;
        ++round->clothesGoods;
        // Only a right choice is entered here; a kind without an entry has had none.
        round->clothesResult[tipo] = true;
    }
    if (isQte) {
        round->qTEScore += inc;
        ++round->qTEGoods;
    }
}

std::int64_t ModaMinigameData::CountAskedCloths() const {
    std::int64_t asked = 0;
    for (const RoundData& round : roundData) asked += std::ssize(round.selected_piezes);
    return asked;
}

// Needs show_config to be set. Any show other than the two named here takes place in the first
// hall.
Escenario ModaMinigameData::GetCatwalkScene() const {
    return show_config->Show == "moda_show_02"   ? Escenario::Pasarela2
           : show_config->Show == "moda_show_03" ? Escenario::Pasarela3
                                                 : Escenario::Pasarela1;
}
