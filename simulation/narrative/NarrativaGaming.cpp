#include "simulation/narrative/NarrativaGaming.h"

#include <cmath>

#include "data/tables/Event.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "services/online/LogroID.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/narrative/StoryLine.h"

using enum Paso;

NarrativaGaming::NarrativaGaming(Narrativa& parent)
    : StoryLine(
          parent, platform::AllOf<EPaso>(),
          {.firstRequest = Balance().Casa1_EngargoId_Gaming->Value,
           .outingKind = Balance().Casa1_FeriaId->Value,
           .outingCost = Balance().Casa1_CostFeria->Value,
           .outing = Casa1_Congreso,
           .outingOver = Casa1_CongresoFin,
           .opensPresentations = Casa2_EventoblackBerryFin,
           .opensMove = {Casa1_Cambiar, Casa2_MasEspacio, Casa3_Cambiar, Casa4_Cambiar, Casa5_NumeroUno},
           .goals = UsualGoals({{EObjetivo::Casa1Congreso, Casa1_Congreso, Casa1_CongresoFin},
                                {EObjetivo::Casa1CompartirPiso, Casa1_CongresoFin, Casa2_Inicio},
                                {EObjetivo::Casa5Espacio, Casa5_NumeroUno, Casa6_Inicio}}),
           .request = {"narrativa_encargo_hello", "narrativa_encargo_1_1", "narrativa_encargo_how"},
           .requestOfOwn = "narrativa_encargo_1_1_no_send",
           .outingInvitation = "narrativa_encargo_2",
           .outingGood = "narrativa_congreso_good",
           .outingBad = "narrativa_congreso_bad",
           .grudge = "narrativa_present_appeal_hater_2",
           .moonFare = "narrativa_rank1_espacio_objetivo_cumplido"}) {}

std::string NarrativaGaming::BookOuting() {
    const auto& balance = Balance();
    const float day = Narrativa::AfterFirstExam(std::floor(parent.GetCurrentDay()) +
                                                float(balance.Casa1_DiasEsperaEvento->Value));
    const Event fair = parent.CreateEvent(balance.Casa1_FeriaId->Value, balance.Casa1_CostFeria->Value, day,
                                          platform::Join(FriendId(), "_X_X"));
    return LocaleManager::getLiteral(fair->Name);
}

bool NarrativaGaming::IsDue(Paso paso, Cause& cause) const {
    // If the first exam came after the player accepted the first request, the fair is due at once, even while
    // the request is still open.
    if (paso == Casa1_Congreso && IsDone(Casa1_Encargo) && IsDone(Casa1_Examen) &&
        DaysSince(Casa1_Examen) <= DaysSince(Casa1_Encargo))
        return true;
    return StoryLine::IsDue(paso, cause);
}

StoryLine::Lines NarrativaGaming::WordsAfter(Paso) const {  // only needed for `Casa5_NumeroUno`
    const std::string key = IsFriendGrump() ? "narrativa_rank1_hater_" : "narrativa_rank1_amigo_";
    return Friend("_title_casa_5", {key + "1", key + "2"}, {{"name_vidstar_2", NameOfRunnerUp()}});
}

void NarrativaGaming::InitPaso(Paso paso, const Cause& cause) {
    switch (paso) {
        case Casa5_PresentacionFin:
            DAO::SaveNumber(platform::NameOf(paso), cause.WasThere());
            Complete(paso);
            if (cause.WasThere()) parent.AddMoney(launchGift);
            return;
        case Casa5_NumeroUno:
            if (Begin(paso)) Say({FutureSelf("narrativa_rank1_objetivo_cumplido")});
            return Visit([=, this] { CompleteAndSay(paso); });
        case Casa6_Inicio:
            Complete(paso);
            Logros::Unlock(LogroID::ACH_YOU_COMPLETE);
            return Say({FutureSelf("narrativa_gestiona_casa6_1"), FutureSelf("narrativa_gestiona_casa6_2")});
        default:
            return StoryLine::InitPaso(paso, cause);
    }
}
