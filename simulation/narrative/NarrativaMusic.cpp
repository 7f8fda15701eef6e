#include "simulation/narrative/NarrativaMusic.h"

#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance_narrativa.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/online/LogroID.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/FestivalLine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/EventDAO.h"
#include "world/objects/work/TGenericInstrument.h"

using enum Paso;

static constexpr std::string_view festivalTitle = "_title_casa_5_music";
static constexpr int wholeBand = 5;

NarrativaMusic::NarrativaMusic(Narrativa& parent)
    : FestivalLine(
          parent, platform::AllOf<EPaso>(),
          {.firstRequest = Balance().Casa1_EngargoId_Music->Value,
           .outingKind = Balance().Casa1_ConciertoId->Value,
           .outingCost = Balance().Casa1_CostConcierto->Value,
           .outing = Casa1_Concierto,
           .outingOver = Casa1_ConciertoFin,
           .opensPresentations = Casa2_CrearConcierto,
           .opensMove = {Casa1_Cambiar, Casa2_MasEspacio, Casa3_Cambiar, Casa4_Cambiar, Casa5_FestivalFin},
           .goals = UsualGoals(
               {{EObjetivo::Casa1Guitarra, Casa1_Concierto, Casa1_ConciertoFin, {}, Casa1_GuitarraComprada},
                {EObjetivo::Casa1Concierto, Casa1_Concierto, Casa1_ConciertoFin, Casa1_GuitarraComprada},
                {EObjetivo::Casa1CompartirPiso, Casa1_ConciertoFin, Casa2_Inicio},
                {EObjetivo::Casa5_Festival, Casa5_NumeroUno, Casa5_FestivalFin},
                {EObjetivo::Casa5Espacio, Casa5_FestivalFin, Casa6_Inicio},
                {EObjetivo::Casa6GrupoCompleto, Casa6_Inicio, Casa6_GrupoCompleto},
                {EObjetivo::Casa6ConciertoEspacial, Casa6_GrupoCompleto, Casa6_ConciertoEspacial}}),
           .request = {"narrativa_encargo_hello", "narrativa_encargo_music_1_1", "narrativa_encargo_how"},
           .requestOfOwn = "narrativa_encargo_music_1_1_no_send",
           .outingInvitation = "narrativa_encargo_music_2",
           .outingGood = "narrativa_concierto_guitarra_good",
           .outingBad = "narrativa_concierto_guitarra_bad",
           .outingPoor = "narrativa_concierto_guitarra_poor",
           .outingTool = Casa1_GuitarraComprada,
           .grudge = "narrativa_present_appeal_music_hater_2",
           .moonFare = "narrativa_espacio_music_100k_objetivo_cumplido"}) {}

void NarrativaMusic::OnNewInstrumentPurchasedEvent(int instrumentType) {
    if (Instrument(instrumentType) == Instrument::GuitarAcoustic1) OnReported(Casa1_GuitarraComprada);
}

// ---- Concerts

std::string NarrativaMusic::BookOuting() {
    const auto& balance = Balance();
    const Event concert =
        parent.CreateConcierto(EventDAO::EType::Concierto1, 1, int(Instrument::GuitarAcoustic1),
                               balance.Casa1_ConciertoSongId->Value, FriendId(),
                               balance.Casa1_CostConcierto->Value, balance.Casa1_DiasEsperaEvento->Value, 0);
    return LocaleManager::getLiteral(concert->Name);
}

void NarrativaMusic::BookFestival() {
    const auto& balance = Balance();
    AwaitContest(parent.CreateConcierto(
        EventDAO::EType::Concierto3, wholeBand, -1, -1, 0, balance.Casa1_CostConcierto->Value,
        balance.Casa5_ConciertoDiasDelay->Value, balance.Casa5_ConciertoScoreToBeat->Value));
}

bool NarrativaMusic::Judge(const DAO::Event& contest) {
    const auto concert = ConcertDAO::GetConcertData(contest);
    const auto& rival =
        IsInHouse(6) ? Balance().Casa6_ConciertoScoreToBeat : Balance().Casa5_ConciertoScoreToBeat;
    concert->Score_to_beat = 0;
    return concert->Score > float(rival->Value);
}

// ---- Steps

bool NarrativaMusic::IsDue(Paso paso, Cause& cause) const {
    // Whether the player has to beat a score at this concert.
    const auto isForTheRecord = [](const DAO::Event& event) {
        const auto concert = ConcertDAO::GetConcertById(event.Param1);
        return concert && concert->Score_to_beat > 0;
    };
    switch (paso) {
        case Casa2_CrearConcierto:
            return IsDone(Casa2_Inicio) &&
                   parent.HaveMoreSubscribersThan(Balance().RequisitoSubscriptores_MiConcierto->Value);
        case Casa6_GrupoCompleto:
            return IsDone(Casa6_Inicio) && parent.GetNumberCollaborators() >= wholeBand;
        case Casa6_ConciertoEspacial:
            return IsDone(Casa6_GrupoCompleto) &&
                   IsOver(LastPast(Balance().Casa5_ConciertoId->Value, isForTheRecord), cause);
        default:
            return FestivalLine::IsDue(paso, cause);
    }
}

StoryLine::Lines NarrativaMusic::WordsAfter(Paso) const {  // only needed for `Casa5_Festival`
    return Challenge(festivalTitle, "music", {{"name_vidstar_2", NameOfRival()}});
}

void NarrativaMusic::InitPaso(Paso paso, const Cause& cause) {
    switch (paso) {
        case Casa2_CrearConcierto:
            Complete(paso);
            Tutorial::StartPostTutorial(PostTutorial::CrearConcierto);
            return;
        case Casa5_Festival:
            BookFestival();
            return CompleteAndVisit(paso);
        case Casa5_FestivalFin:
            if (HasWonContest(cause)) {
                Complete(paso);
                return Say({Friend(festivalTitle, "narrativa_espacio_music_100k")});
            }
            BookFestival();
            return Say({Friend(festivalTitle, "narrativa_superar_puntuacion_festival_KO")});
        case Casa6_Inicio:
            Complete(paso);
            return Say({FutureSelf("narrativa_concierto_espacio_1")});
        case Casa6_GrupoCompleto:
            Complete(paso);
            return Say(
                {FutureSelf("narrativa_concierto_espacio_2",
                            {{"money", LocaleManager::formatMoney(
                                           ConcertDAO::GetHallCost(ConcertDAO::harborBowl, false), 0)}})});
        case Casa6_ConciertoEspacial:
            return EndSpaceConcert(cause);
        default:
            return FestivalLine::InitPaso(paso, cause);
    }
}

void NarrativaMusic::EndSpaceConcert(const Cause& cause) {
    const bool hasWon = HasWonContest(cause);
    if (ConcertDAO::GetConcertData(*cause.event)->Min_players < wholeBand)
        return Say({FutureSelf("narrativa_concierto_espacio_3_falta_gente")});
    if (!hasWon) return Say({FutureSelf("narrativa_concierto_espacio_3_KO")});
    Complete(Casa6_ConciertoEspacial);
    Logros::Unlock(LogroID::ACH_YOU_COMPLETE_MUSIC);
    Say({FutureSelf("narrativa_concierto_espacio_3_OK")});
}

StoryLine::Revenge NarrativaMusic::PlanRevenge() const {
    const platform::Ref<TGenericInstrument> one = parent.GetOneRemovableInstrument();
    if (!one) return {};
    return {.names = {{"instrumento_name", InstrumentDAO::GetInstrumentName(int(one->instrument))}},
            .take = [=, this] {
                if (one) parent.RemoveOneInstrument(*one);
            }};
}
