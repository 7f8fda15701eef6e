// Moves a relation up or down by a step, and does what each step brings. See FriendData.h.
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/Tonight.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using namespace platform;
using DAO::DAOExcel;
using enum EFriendRelation;

namespace {

EFriendRelation NextStep(EFriendRelation from, bool dating) {
    switch (from) {
        case Unknown:
            return Someone;
        case Someone:
            return Friend;
        case Friend:
            return dating ? More_than_friends : Colaborator;
        case More_than_friends:
            return Dating;
        case Dating:
            return Engaged;
        case Engaged:
            return Married;
        case Hater:
            return Unknown;
        default:
            return from;
    }
}

// Calls `show` with the portrait, which may take some frames.
void WithPortrait(std::int64_t vidstar, std::function<void(std::shared_ptr<Picture>)> show) {
    if (!Game::instance || !Game::instance->vidstarGen) return;
    Game::instance->vidstarGen->GetPhoto(VidstarDAO::GetVidstarController(vidstar).Get(), std::move(show));
}

void Tell(const DAO::Friend_data& fd, EFriendRelation from, EFriendRelation to, std::string text) {
    if (from == Engaged && to != Married)
        LocaleManager::AddSentence(text, LocaleManager::getLiteral("relation_wedding_off"));
    WithPortrait(fd.Vidstar,
                 [=, name = FriendData::GetName(fd), vidstar = fd.Vidstar](std::shared_ptr<Picture> face) {
                     News news(News::EType::RELATION_CHANGE);
                     news.title = name;
                     news.des = text;
                     news.sprite = face;
                     news.fromRelation = int(from);
                     news.toRelation = int(to);
                     news.waitTime = 10;
                     news.color = News::eventcolor::yellow;
                     news.vidstar = vidstar;
                     news.callback = [](ShownNews& box) { box.HideNotification(2); };
                     Ui::Tell(news);
                 });
}

std::string RelationText(const char* key, EFriendRelation to) {
    return LocaleManager::getLiteral(key, "relation", LocaleManager::getLiteral(NameOf(to)));
}

void LogStep(const DAO::Friend_data& fd, const char* way, EFriendRelation from, EFriendRelation to) {
    LogInfo(FriendData::GetName(fd), "-> ", way, " level Relation from ", NameOf(from), " to ", NameOf(to));
}

// ---- Collaborators.

void Welcome(const DAO::Friend_data& fd) {
    const Ref<Engine> engine = Engine::Get();
    const Ref<VidstarController> vidstar = VidstarDAO::GetVidstarController(fd.Vidstar);
    if (vidstar) {
        vidstar->SetMaxStats();
        vidstar->last_day = 0;  // so that the days since an earlier contract don't tire the teammate
    }
    if (engine) engine->collaborators->Init();
    const ChannelType channel = Engine::GetChannelType();
    const bool needsSkills =
        channel == ChannelType::Music || channel == ChannelType::Cocina || channel == ChannelType::Moda;
    if (vidstar && needsSkills && VidstarSkillDAO::getAllVidstarSkills(fd.Vidstar).empty())
        VidstarSkillDAO::generatePlayerInitialSkills(*vidstar->data, channel);
}

// `what` is how the keys of the news begin.
void TellThatGone(const DAO::Friend_data& fd, std::string_view what, std::string_view icon,
                  const std::string& title = {}) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(Join(what, "_title"));
    news.des =
        LocaleManager::getLiteral(Join(what, "_des"), {{"title", title}, {"name", FriendData::GetName(fd)}});
    news.icon = icon;
    news.color = News::eventcolor::yellow;
    news.vidstar = fd.Vidstar;
    Ui::Tell(std::move(news));
}

// Tells the player which unfinished work goes with this teammate, and drops it.
void DropWork(const DAO::Friend_data& fd) {
    if (const Engine::Video film = VideoOrder::FilmOf(fd.Vidstar))
        TellThatGone(fd, "teammate_film_gone", "video", film->data->Title);
    Engine::Get()->CancelCurrentWorkingVideo(fd.Vidstar);
    const Ref<VidstarController> vidstar = VidstarDAO::GetVidstarController(fd.Vidstar);
    if (!vidstar || !vidstar->createModaSetInfo) return;
    TellThatGone(fd, "teammate_outfit_gone", "fashion");
    ModaSetCreatorDAO::DropModaSet(*vidstar);
}

// Ends the teammate's contract and current work, and takes them out of all stories.
void LeaveTeam(const DAO::Friend_data& fd) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    engine->collaborators->EndContract(fd.Vidstar);
    DropWork(fd);
    if (engine->vidstarSelected() == fd.Vidstar) engine->SelectVidstar(engine->vidstar->GetID());
    engine->storyFactory->RemoveCollaboratorFromStories(fd.Vidstar);
}

bool IsUnhappyAtWork(const DAO::Friend_data& fd) {
    const Ref<Engine> engine = Engine::Get();
    return engine &&
           engine->collaborators->GetCollaboratorMood(fd.Vidstar) <= Collaborators::Mood::Demotivated;
}

}  // namespace

// Deletes the planned wedding with this partner, unless the player is on the way there.
void FriendData::CallOffWedding(const DAO::Friend_data& partner) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    for (DAO::Event* wedding : EventDAO::GetEventsByType(EventDAO::EType::Boda)) {
        const bool isOnTheWay = Tonight::GetEvent() == wedding;  // `OnPlayerExitDoor` cancels it
        if (isOnTheWay || !DAO::ComesAlong(*wedding, partner.Vidstar)) continue;
        engine->agendaDAO->RemoveRows(AgendaDAORowType::wedding, wedding->Day);
        wedding->Delete();
    }
    engine->events->SyncEvents();
}

EFriendRelation FriendData::StepDown(EFriendRelation from) {
    switch (from) {
        case Unknown:
            return Hater;
        case Friend:
            return Someone;
        case More_than_friends:
        case Colaborator:
            return Friend;
        case Dating:
        case Married:
            return More_than_friends;
        case Engaged:
            return Dating;
        default:
            return Unknown;
    }
}

void FriendData::PlanWedding(const DAO::Friend_data& engaged) {
    const Ref<Engine> engine = Engine::Get();
    const EventDAO::Event wedding = engine ? EventDAO::AddWeddingEvent(engaged.Vidstar) : nullptr;
    if (!wedding) return;
    engine->agendaDAO->InsertNewRow(wedding->Day, int(engine->current_day), "event_name_wedding",
                                    AgendaDAORowType::wedding, "");
    engine->events->AddIncomingEvent(wedding);
}

void FriendData::IncreaseRelation(DAO::Friend_data& fd, bool dating) {
    PlayerStateManager::OnEvent_event_IncreasedRelation(int(fd.Vidstar));
    const EFriendRelation from = EFriendRelation(fd.Relation);
    const EFriendRelation to = NextStep(from, dating);
    fd.Relation = std::int64_t(to);
    if (from != to) {
        if (to == Colaborator)
            fd.Level = float(DAOExcel::Collaborator_keys->collaborator_initial_mood_points->Value);
        if (to == Dating) Logros::Unlock(LogroID::ACH_AMOR);
        if (to == Engaged) PlanWedding(fd);
        if (to == Married) fd.Level = .95f * GetNextLevel(fd);
    }
    if (to == Friend) PlayerStateManager::OnEvent_event_IncreaseToFriend(int(fd.Vidstar));
    if (to != Colaborator && to != Married) fd.Level = .1f * GetNextLevel(fd);
    fd.Save();
    if (const Ref<Engine> engine = Engine::Get(); engine && to == Friend)
        engine->lifeObjectives->CheckObjective("_mission_personality_sociable");
    if (to == Colaborator) Welcome(fd);
    LogStep(fd, "Increase", from, to);
    // The news of a marriage has its own text. `UINotificationsManager` recognizes it by this text, and
    // shows it even at the wedding, where it shows no other news.
    const char* const news = from == to      ? "_notification_relation_same_desc"  // after a renewed contract
                             : to == Married ? "_noti_new_relation_Married"
                                             : "_notification_relation_good_desc";
    Tell(fd, from, to, RelationText(news, to));
}

void FriendData::DecreaseRelation(DAO::Friend_data& fd) {
    const EFriendRelation from = EFriendRelation(fd.Relation);
    EFriendRelation to = StepDown(from);
    if (from == Engaged) CallOffWedding(fd);
    if (from != Colaborator) {
        Tell(fd, from, to, RelationText("_notification_relation_bad_desc", to));
    } else {
        LeaveTeam(fd);
        if (IsUnhappyAtWork(fd)) {
            fd.Affinity = 0;
            to = Hater;
        }
    }
    fd.Relation = std::int64_t(to);
    fd.Level = .9f * GetNextLevel(fd);
    fd.Save();
    if (const Ref<Engine> engine = Engine::Get(); engine && from == Colaborator)
        engine->collaborators->Init();
    if (to == Hater) Logros::Unlock(LogroID::ACH_HATER);
    LogStep(fd, "Decrease", from, to);
}

void FriendData::BreakRelation(DAO::Friend_data& fd, EFriendRelation newRelation) {
    const EFriendRelation from = EFriendRelation(fd.Relation);
    if (from == Engaged) CallOffWedding(fd);
    fd.Relation = std::int64_t(newRelation);
    fd.Level = 20;
    fd.Affinity = 0;
    fd.Save();
    if (from == Colaborator) {
        LeaveTeam(fd);
        if (const Ref<Engine> engine = Engine::Get()) engine->collaborators->Init();
    }
    Tell(fd, from, newRelation, LocaleManager::getLiteral(Join("_noti_drop_relation_", NameOf(newRelation))));
    if (newRelation == Hater) Logros::Unlock(LogroID::ACH_HATER);
}

void FriendData::BreakMarriedBecauseAlreadyMarriedOther(DAO::Friend_data& fd) {
    fd.Level = 0;
    fd.Relation = std::int64_t(Hater);
    fd.Affinity = 0;
    fd.Save();
    LogInfo(GetName(fd), "-> Set Relation ", NameOf(Hater));
    WithPortrait(fd.Vidstar, [id = fd.Vidstar](const std::shared_ptr<Picture>&) {
        Ui::Say({.title = LocaleManager::getLiteral("_double_married_conflict_title"),
                 .text = LocaleManager::getLiteral("_double_married_conflict_msg"),
                 .face = VidstarDAO::GetVidstarController(id).Get()});
    });
}
