// Decides when the steps that all story lines share are due.
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Player_dataQueries.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Escenario.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/narrative/StoryLine.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/StoryFactory.h"

using enum Paso;

const DAO::Game_balance_narrativaDAO& StoryLine::Balance() {
    return *DAO::DAOExcel::Game_balance_narrativa;
}

bool StoryLine::IsInHouse(int number) const {
    return parent.ImInHouse(int(Escenario::Casa1) + number - 1);
}

bool StoryLine::HasTeam() const {
    return parent.GetNumberCollaborators() >= 2;  // the player is counted, too
}

bool StoryLine::HasTeamMadeVideos() const {
    return IsInHouse(3) && IsDone(Casa3_ContrataColaborador) &&
           (IsDone(Casa3_ColaboradorContratado) || HasTeam()) &&
           parent.GetVideosDoneFromCollaborators() >= parent.RequisiteVideos_ColabCasa3();
}

bool StoryLine::IsFriendGrump() const {
    const auto friendship = Narrativa::GetFriend(FriendId());
    return !friendship || EFriendRelation(friendship->Relation) == EFriendRelation::Hater;
}

// ---- Whether an event is over

bool StoryLine::Cause::WasThere() const {
    return event && event->Assisted == 1;
}

StoryLine::Event StoryLine::LastPast(std::int64_t kind,
                                     const std::function<bool(const DAO::Event&)>& suits) const {
    for (DAO::Event* event : parent.GetPastEvents(kind))
        if (!suits || suits(*event)) return event;
    return nullptr;
}

bool StoryLine::IsOver(Event event, Cause& cause) const {
    // An event that the player left halfway isn't over, because it begins again.
    if (!event || Engine::Get()->eventController->LeftHalfway() == event) return false;
    cause.event = event;
    const float daysPast = parent.GetCurrentDay() - event->Day;
    return daysPast > 0 &&
           (event->Assisted == 1 || event->Canceled == 1 || (cause.stayedHome && !event->Payed) ||
            (daysPast > float(Balance().Eventos_MaxWaitTime->Value) &&
             !Engine::Get()->events->IsToCome(*event)));
}

bool StoryLine::IsOverOrLost(Event event, Paso booked, float patience, Cause& cause) const {
    return event ? IsOver(event, cause) : DaysSince(booked) > patience;
}

// ---- When each step is due

bool StoryLine::IsDue(Paso paso, Cause& cause) const {
    const auto& balance = Balance();
    const auto isLaunchOver = [&](Phone phone, Paso booked, int house) {
        return IsDone(booked) && IsInHouse(house) &&
               IsOverOrLost(parent.GetPresentationEvent(int(phone)), booked, 30, cause);
    };
    const auto has = [&](Phone phone) { return cause.isReported || TechnologyDAO::IsMobileOwned(phone); };

    if (paso == script_.outing) return IsDone(Casa1_EncargoFin);
    if (paso == script_.outingOver)
        return IsDone(script_.outing) && IsInHouse(1) &&
               IsOverOrLost(LastPast(script_.outingKind), script_.outing, 60, cause);
    switch (paso) {
        case Casa1_Inicio:
            return true;
        case Casa1_ConsigueSubs:
            return IsDone(Casa1_Inicio) && parent.CanReceiveMoneyFromvideos();
        case Casa1_Encargo:
            return IsDone(Casa1_ConsigueSubs) &&
                   DaysSince(Casa1_ConsigueSubs) > float(balance.Casa1_DiasEsperaEncargo->Value);
        case Casa1_EncargoFin:  // a request that has vanished without an outcome counts as failed
            cause.success = DAO::SavedNumber(platform::NameOf(paso)) == 1;
            return IsDone(Casa1_Encargo) && (DAO::HasSavedNumber(platform::NameOf(paso)) ||
                                             Engine::Get()->storyFactory->activeStories.empty());
        case Casa1_Cambiar:
            return IsDone(script_.outingOver) && parent.HaveMoneyToMoveFrom(0);

        case Casa2_Inicio:
            return IsInHouse(2);
        case Casa2_EventoblackBerry:
            return IsDone(Casa2_Inicio) &&
                   (cause.isReported || !Tutorial::IsToCome(PostTutorial::Casa2Inicio));
        case Casa2_EventoblackBerryFin:
            return isLaunchOver(Phone::Blackberry, Casa2_EventoblackBerry, 2);
        case Casa2_EventoblackBerryBuy:
            return IsDone(Casa2_EventoblackBerryFin) && has(Phone::Blackberry);
        case Casa2_BlackberryPublicaciones:
            return IsDone(Casa2_EventoblackBerryBuy) &&
                   parent.SocialMediaPublishCount() >= parent.RequisiteMessagePublish_Casa2();
        case Casa2_MasEspacio:
            return IsDone(Casa2_BlackberryPublicaciones) &&
                   parent.HaveMoreSubscribersThan(parent.RequisiteSubs_EndCasa2());
        case Casa2_Cambiar:
            return IsDone(Casa2_MasEspacio) && (cause.isReported || IsBegun(paso));

        case Casa3_ContrataColaborador:
            return IsInHouse(3);
        case Casa3_ColaboradorContratado:
            return IsDone(Casa3_ContrataColaborador) && HasTeam();
        case Casa3_NuevoPC:
            return HasTeamMadeVideos();
        case Casa3_NuevoPCComprado:
            return CanAccessNewPC() && IsInHouse(3) && parent.GetNumberComputersActive() >= 2;
        case Casa3_Cambiar:
            return IsDone(Casa3_NuevoPCComprado) && IsInHouse(3) &&
                   parent.GetVideosDoneSinceDate(parent.GetDateOfPaso(Casa3_NuevoPCComprado)) >=
                       parent.RequisiteVideos_EndCasa3();

        case Casa4_Inicio:
            return IsInHouse(4) && IsDone(Casa3_Cambiar);
        case Casa4_AlgunaNetwork:
            return IsDone(Casa4_Inicio) && (cause.isReported || parent.ImInAnyNetwork());
        case Casa4_Presentacion:
            return IsDone(Casa4_AlgunaNetwork) && (IsBegun(paso) || parent.ImInAnyNetwork());
        case Casa4_PresentacionFin:
            return isLaunchOver(Phone::Iphone, Casa4_Presentacion, 4);
        case Casa4_IPhoneBuy:
            return IsDone(Casa4_PresentacionFin) && has(Phone::Iphone);
        case Casa4_IPhoneSelfies:
            return IsDone(Casa4_IPhoneBuy) && parent.NumSelfiesMade() >= parent.RequisiteSelfies_Casa4();
        case Casa4_NetworkTop:
        case Casa4_Cambiar:
            return IsDone(Casa4_IPhoneSelfies) &&
                   parent.HaveMoreSubscribersThan(balance.RequisitoSubscriptores_IrCasa5->Value) &&
                   parent.ImIntheBestNetwork();

        case Casa5_Inicio:
            return IsInHouse(5) && CanAccessChangeHouse(3);
        case Casa5_Presentacion:
            return IsDone(Casa5_Inicio) && IsInHouse(5) &&
                   parent.GetCurrentDay() > parent.GetTimeLastPaso() + 5;
        case Casa5_PresentacionFin:
            return isLaunchOver(Phone::Samsung, Casa5_Presentacion, 5);
        case Casa5_NumeroUno:
        case Casa5_SuperaZelvi:
            return IsDone(Casa5_Inicio) && IsInHouse(5) && (IsBegun(paso) || parent.GetRanking() <= 1);
        case Casa5_Cambiar:
            return CanAccessChangeHouse(4) && IsInHouse(5) && parent.HaveMoneyToMoveFrom(4);

        case Casa6_Inicio:
            return IsInHouse(6);
        default:
            return cause.isReported;
    }
}
