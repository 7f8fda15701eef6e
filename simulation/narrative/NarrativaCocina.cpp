#include "simulation/narrative/NarrativaCocina.h"

#include <utility>

#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance_narrativa.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/online/LogroID.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/FestivalLine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"

using enum Paso;

static constexpr std::string_view contestTitle = "_title_casa_5_cook";

NarrativaCocina::NarrativaCocina(Narrativa& parent)
    : FestivalLine(
          parent, platform::AllOf<EPaso>(),
          {.firstRequest = Balance().Casa1_EngargoId_Cocina->Value,
           .outingKind = Balance().Casa1_RestauranteId->Value,
           .outingCost = Balance().Casa1_CostRestaurante->Value,
           .outing = Casa1_Restaurante,
           .outingOver = Casa1_RestauranteFin,
           .opensPresentations = Casa2_CrearRestaurante,
           .opensMove = {Casa1_Cambiar, Casa2_MasEspacio, Casa3_Cambiar, Casa4_Cambiar, Casa5_FestivalFin},
           .goals =
               UsualGoals({{EObjetivo::Casa1Utensilio,
                            Casa1_Restaurante,
                            Casa1_RestauranteFin,
                            {},
                            Casa1_UtensilioComprado},
                           {EObjetivo::Casa1Restaurante, Casa1_Restaurante, Casa1_RestauranteFin,
                            Casa1_UtensilioComprado},
                           {EObjetivo::Casa1CompartirPiso, Casa1_RestauranteFin, Casa2_Inicio},
                           {EObjetivo::Casa5_Restaurante, Casa5_NumeroUno, Casa5_FestivalFin},
                           {EObjetivo::Casa5Espacio, Casa5_FestivalFin, Casa6_Inicio},
                           {EObjetivo::Casa6RestauranteEspacial, Casa6_Inicio, Casa6_RestauranteEspacial}}),
           .requestTitle = "narrativa_encargo_chef_title",
           .request = {"narrativa_encargo_hello", "narrativa_encargo_chef_1", "narrativa_encargo_how"},
           .requestOfOwn = "narrativa_encargo_1_1_cocina_no_send",
           .requestGood = "narrativa_encargo_chef_good",
           .requestBad = "narrativa_encargo_chef_bad",
           .outingInvitation = "narrativa_encargo_chef_2",
           .outingGood = "narrativa_restaurante_cuchillo_good",
           .outingBad = "narrativa_restaurante_cuchillo_miss",
           .outingPoor = "narrativa_restaurante_cuchillo_poor",
           .outingTool = Casa1_UtensilioComprado,
           .grudge = "narrativa_present_appeal_cook_hater_2",
           .moonFare = "narrativa_espacio_cook_100k_objetivo_cumplido"}) {}

void NarrativaCocina::OnNewUtensilioPurchasedEvent(int utensilioType) {
    if (UtensilioDAO::Utensilio(utensilioType) == UtensilioDAO::Utensilio::Knife1)
        OnReported(Casa1_UtensilioComprado);
}

// ---- Restaurant nights

std::string NarrativaCocina::BookOuting() {
    const Event night =
        parent.CreateDesafioCocina(EventDAO::EType::Restaurante1, false, {3, 6}, script_.outingCost,
                                   Balance().Casa1_DiasEsperaEvento->Value, false);
    return LocaleManager::getLiteral(night->Name);
}

void NarrativaCocina::BookContest(std::int64_t daysAhead) {
    AwaitContest(parent.CreateDesafioCocina(EventDAO::EType::Restaurante2, true, {}, script_.outingCost,
                                            daysAhead, true));
}

bool NarrativaCocina::Judge(const DAO::Event& contest) {
    const auto night = DesafioDAO::GetDesafioData(contest);
    return night->Puntuacion > std::exchange(night->Puntuacion_a_superar, 0);
}

// ---- Steps

bool NarrativaCocina::IsDue(Paso paso, Cause& cause) const {
    if (paso == Casa2_CrearRestaurante)
        return IsDone(Casa2_Inicio) &&
               parent.HaveMoreSubscribersThan(Balance().RequisitoSubscriptores_MiRestaurante->Value);
    if (paso == Casa6_RestauranteEspacial) return IsDone(Casa6_Inicio) && IsContestOver(cause);
    return FestivalLine::IsDue(paso, cause);
}

StoryLine::Lines NarrativaCocina::WordsAfter(Paso paso) const {
    if (paso == Casa6_Inicio) return {Friend("_title_casa_6_cook", "narrativa_cook_espacio_1")};
    return Challenge(contestTitle, "cook", {{"vidstar_name", NameOfRival()}});
}

void NarrativaCocina::InitPaso(Paso paso, const Cause& cause) {
    const std::int64_t daysToFestival = Balance().Casa5_RestauranteDiasDelay->Value;
    switch (paso) {
        case Casa2_CrearRestaurante:
            Complete(paso);
            Tutorial::StartPostTutorial(PostTutorial::CrearRestaurante);
            return;
        case Casa5_Festival:
            BookContest(daysToFestival);
            return CompleteAndVisit(paso);
        case Casa5_FestivalFin:
            if (HasWonContest(cause)) {
                Complete(paso);
                return Say({Somebody(Engine::Get()->vidstar.get(), LocaleManager::getLiteral(contestTitle),
                                     "narrativa_espacio_cook_100k")});
            }
            BookContest(daysToFestival);
            return Say({Friend(contestTitle, "narrativa_superar_puntuacion_kingchef_KO")});
        case Casa6_Inicio:
            BookContest(daysToFestival);
            return CompleteAndVisit(paso);
        case Casa6_RestauranteEspacial:
            if (HasWonContest(cause)) {
                Complete(paso);
                Logros::Unlock(LogroID::ACH_YOU_COMPLETE_COOK);
                return Say({FutureSelf("narrativa_cook_espacio_2_OK")});
            }
            BookContest(Balance().Casa6_RestauranteDiasDelay->Value);
            return Say({FutureSelf("narrativa_cook_espacio_2_KO")});
        default:
            return FestivalLine::InitPaso(paso, cause);
    }
}
