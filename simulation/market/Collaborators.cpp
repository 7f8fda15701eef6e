#include "simulation/market/Collaborators.h"

#include <algorithm>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/guests/HouseParty.h"
#include "data/DAOExcel.h"
#include "data/tables/CollaboratorQueries.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Collaborator_performance_feedback.h"
#include "data/tables/Collaborator_salary.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;

static constexpr float noticeDays = 15;  // the player is warned this many days before a contract ends

static bool IsTeammate(std::int64_t vidstarID) {
    const DAO::Friend_data* row = FriendData::GetByVidstar(vidstarID);
    return row && EFriendRelation(row->Relation) == EFriendRelation::Colaborator;
}

// The hour at which a contract runs out on its last day.
static float EndOfWork(float day) {
    return std::floor(day) + 0.95f;
}

std::string Collaborators::TimeLeft(const DAO::Collaborator_contract& contract) {
    constexpr float anHour = 1 / 24.f;
    // On the last evening, a contract that has run out still holds until midnight.
    const float days = std::max(contract.End_date - Engine::Get()->current_day, anHour);
    return LocaleManager::getLiteral("_manage_collab_time_left", "time", LocaleManager::formatTimeLeft(days));
}

static bool HasVideoToPublish(std::int64_t vidstarID) {
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(vidstarID);
    return video && video->status == VideoMaker::EState::Pending;
}

// True until the player has seen the outfit, because a finished one would leave with its designer.
static bool HasOutfitForPlayer(const VidstarController& teammate) {
    return bool(teammate.createModaSetInfo);
}

// True while the player makes a video with this teammate.
static bool IsFilmingWithPlayer(const VidstarController& teammate) {
    const Game::Character star = PlayersBody();
    const auto shared =
        star && star->currentOrder == EOrderActions::OA_CreateVideo ? VideoOrder::VideoOf(*star) : nullptr;
    return shared && shared->collaborator == &teammate && shared->status <= VideoMaker::EState::Recording;
}

static void Announce(std::int64_t vidstarID) {
    EventMessagingManager::TriggerEvent(Event_CollaboratorContractChange(vidstarID));
}

// Also takes back the news about this person's last contract, because they are no longer true.
static void AnnounceBeginOrEnd(std::int64_t vidstarID) {
    Ui::Withdraw(News::EType::END_CONTRACT, vidstarID);
    Announce(vidstarID);
}

// ---- The team.

void Collaborators::Init() {
    collaborators.clear();
    collaborators.push_back(Engine::Get()->vidstar.get());
    for (const DAO::Friend_data* row : FriendData::FindFriends(EFriendRelation::Colaborator)) {
        const auto teammate = VidstarDAO::GetVidstarController(row->Vidstar);
        if (!teammate) continue;
        collaborators.push_back(teammate);
        if (!GetContract(row->Vidstar))  // the save may lack the contract
            NewContract(row->Vidstar, float(GetMaxcontractDuration(Mood::Happy)) * 30,
                        CalculateSalaryLevel(*teammate));
    }
    if (Game::instance && Game::instance->loaded && !Game::instance->loading && Loader::IsInHouse())
        GatherBodies();
}

static void TellAboutContract(VidstarController& teammate, std::string_view keysBegin,
                              const std::string& lostFilm = {}) {
    News news(News::EType::END_CONTRACT);
    news.title = LocaleManager::getLiteral(platform::Join(keysBegin, "_title"));
    news.des = LocaleManager::getLiteral(platform::Join(keysBegin, lostFilm.empty() ? "_desc" : "_film_desc"),
                                         {{"name", teammate.name()}, {"title", lostFilm}});
    news.color = News::eventcolor::yellow;
    news.waitTime = 0;
    news.on_top = true;
    news.joinsEarlier = true;  // because the warning comes again with each homecoming
    news.vidstar = teammate.GetID();
    Ui::Tell(std::move(news));
}

// Warns the player that a contract ends soon, unless that was done already.
static void WarnOfEnd(VidstarController& teammate, DAO::Collaborator_contract& contract) {
    if (contract.End_advise || contract.End_date - Engine::Get()->current_day > noticeDays) return;
    contract.End_advise = 1;
    if (!Ui::IsTold(News::EType::END_CONTRACT, teammate.GetID()))
        TellAboutContract(teammate, "_notification_collaborator_ending");
}

platform::Routine Collaborators::InitCollaboratorsAsync() {
    Init();
    for (DAO::Collaborator_contract* contract : DAOExcel::Collaborator_contract->fill()) {
        if (!contract->Active || contract->Savegame != Engine::savegame) continue;
        contract->End_advise = 0;  // warn again, because the last scene's news is gone
        if (!IsTeammate(contract->Vidstar)) EndContract(contract->Vidstar);
    }
    GatherBodies();
    for (const auto& teammate : collaborators)
        if (const auto contract = GetContract(teammate->GetID())) WarnOfEnd(*teammate, *contract);
    co_return;
}

// Brings a teammate into the scene. During a holiday, and at night, the teammate's body is hidden.
static Game::Character BringIn(VidstarController& teammate, bool isOnHoliday) {
    Game& game = *Game::instance;
    if (const Game::Character known = game.GetPlayerFromId(teammate.GetID())) return known;
    const bool isGuest = bool(game.GetPlayerInSceneWithId(teammate.GetID()));  // and goes home on foot
    game.StartRoutine(game.SpawnPlayer(teammate.data, "AI_Colaborator", -1, -1, {}));
    const Game::Character body = game.GetPlayerInSceneWithId(teammate.GetID());
    if (!body) return nullptr;
    std::erase(game.friends, body);
    game.player.push_back(body);  // add it now, so that the next teammate lets it come in first
    if (game.companionReference == body) game.companionReference = nullptr;
    body->isCollaborator = true;
    body->isFriend = false;
    const auto* const mind = dynamic_cast<const AI_Colaborator*>(body->currentAI.Get());
    // The team stays awake for a party at home that was going on when the game was left, because the party
    // begins again soon.
    const auto evening = Engine::Get()->eventController->LeftHalfway();
    const bool isAtParty = evening && EventDAO::IsAtHome(EventDAO::GetType(*evening));
    // A teammate with whom the star was filming when the game was left goes on with that first.
    const bool isAsleep =
        !isGuest && !isAtParty && mind && mind->SleepsOn() && !HouseParty::IsWithTheStar(*body);
    const bool isAway = isOnHoliday || isAsleep;
    if (isAsleep) teammate.SetHunger(100);  // they eat at home
    teammate.setAction(isAway ? VidstarAction::Resting : VidstarAction::Idle);
    if (isAway) {
        body->ChangeState(EPlayerStates::PS_Idle);
        body->GetObject().SetActive(false);
    }
    return body;
}

// Removes somebody who left the team: at once if their body is hidden, else they walk out as a guest.
static void LetGo(const Game::Character& body) {
    if (!body->GetObject().IsActive()) return body->GetObject().Destroy();
    body->CancelAllOrders();
    body->isFriend = true;
    body->isCollaborator = false;
    Game::instance->friends.push_back(body);
}

// Fills `player` of the scene with the bodies of the team, in the same order.
void Collaborators::GatherBodies() {
    Game& game = *Game::instance;
    std::vector<Game::Character> bodies{game.player.front()};
    for (const auto& teammate : std::vector(collaborators.begin() + 1, collaborators.end()))
        if (const Game::Character body = BringIn(*teammate, GetContract(teammate->GetID())->Is_on_vacation))
            bodies.push_back(body);
    for (const Game::Character& body : std::exchange(game.player, bodies))
        if (body && std::ranges::find(bodies, body) == bodies.end()) LetGo(body);
    Ui::RefreshCollaborators();
    if (collaborators.size() > 1) Engine::Get()->narrativa->OnMoreThanOneCollaboratorEvent();
}

int Collaborators::Max() const {
    return HouseData::puestos.at(std::size_t(Engine::Get()->current_house)) - 1;
}
bool Collaborators::CanHireMorecollaborators() const {
    return Number() - 1 < Max();
}
bool Collaborators::IsCollaborator(std::int64_t vidstarID) const {
    return bool(Get(vidstarID)) && IsTeammate(vidstarID);
}

platform::Ref<VidstarController> Collaborators::Get(std::int64_t vidstarID) const {
    const auto found = std::ranges::find_if(
        collaborators, [&](const auto& one) { return one && one->GetID() == vidstarID; });
    return found == collaborators.end() ? nullptr : *found;
}

// ---- Contracts.

DAO::Link<DAO::Collaborator_contract> Collaborators::GetContract(std::int64_t vidstarID) const {
    return DAO::ContractOf(vidstarID);
}

bool Collaborators::IsOnVacation(std::int64_t vidstarID) const {
    const auto contract = GetContract(vidstarID);
    return contract && contract->Is_on_vacation;
}

DAO::Link<DAO::Collaborator_contract> Collaborators::NewContract(std::int64_t vidstarID, float duration,
                                                                 float salary) {
    const float today = Engine::Get()->current_day;
    DAO::Collaborator_contract& contract = *DAOExcel::Collaborator_contract->New();
    contract.Savegame = Engine::savegame;
    contract.Vidstar = vidstarID;
    contract.Start_date = today;
    contract.End_date = EndOfWork(today + duration);
    contract.Salary = salary;
    contract.Active = 1;
    if (const auto old = GetContract(vidstarID)) {
        contract.Is_on_vacation = old->Is_on_vacation;  // a running holiday goes on
        contract.End_vacation = old->End_vacation;
        old->Active = 0;
        old->End_date = today;
    }
    contract.Save();
    AnnounceBeginOrEnd(vidstarID);
    return &contract;
}

void Collaborators::EndContract(std::int64_t vidstarID) {
    const auto contract = GetContract(vidstarID);
    if (!contract) return;
    const Mood mood = GetCollaboratorMood(vidstarID);
    contract->Hater_blocked = mood == Mood::Angry || mood == Mood::Demotivated;
    contract->Active = 0;
    contract->End_date = Engine::Get()->current_day;
    AnnounceBeginOrEnd(vidstarID);
}

void Collaborators::PartWith(VidstarController& teammate) {
    const std::int64_t id = teammate.GetID();
    const Engine::Video film = VideoOrder::FilmOf(id);
    const std::string lostFilm = film ? film->data->Title : "";
    Engine::Get()->CancelCurrentWorkingVideo(id);  // without news of its own, because the farewell names it
    if (const auto row = FriendData::GetByVidstar(id)) FriendData::DecreaseRelation(*row);
    EndContract(id);
    std::erase(collaborators, &teammate);
    TellAboutContract(teammate, "_notification_collaborator_ended", lostFilm);
}

float Collaborators::EndOfHoliday() {
    return std::floor(Engine::Get()->current_day +
                      float(DAOExcel::Collaborator_keys->collaborator_hollidays_days->Value));
}

void Collaborators::SendToVacation(VidstarController& vidstar) {
    const auto contract = GetContract(vidstar.GetID());
    if (!contract) return;
    contract->Is_on_vacation = 1;
    contract->End_vacation = EndOfHoliday();
    Announce(vidstar.GetID());
}

bool Collaborators::IsHaterBlocked(std::int64_t vidstarID) const {
    return DAO::LeftInAnger(vidstarID);
}

float Collaborators::GetCollaboratorSalary(std::int64_t vidstarID) const {
    if (vidstarID == Engine::Get()->vidstar->GetID()) return 0;
    if (const auto contract = GetContract(vidstarID)) return contract->Salary;
    const auto vidstar = VidstarDAO::GetVidstarController(vidstarID);
    return vidstar ? CalculateSalaryLevel(*vidstar) : 0;
}

float Collaborators::CalculateSalaryLevel(const VidstarController& vidstar) const {
    return CalculateSalaryLevel(vidstar, GetCollaboratorMood(vidstar.GetID()));
}

float Collaborators::CalculateSalaryLevel(const VidstarController& vidstar, Mood mood) const {
    const auto row = DAO::SalaryAt(vidstar.mainLevel);
    if (!row) return 10000;
    switch (mood) {
        case Mood::Angry:
            return float(row->Salary_angry);
        case Mood::Demotivated:
            return float(row->Salary_demotivated);
        case Mood::Happy:
            return float(row->Salary_happy);
        default:
            return float(row->Salary_motivated);
    }
}

float Collaborators::GetMoneyFirecollaborator(const VidstarController& vidstar) const {
    const auto contract = GetContract(vidstar.GetID());
    if (!contract) return 0;
    const auto& keys = *DAOExcel::Collaborator_keys;
    const std::array costs{keys.collaborator_fire_cost_month_1, keys.collaborator_fire_cost_month_2,
                           keys.collaborator_fire_cost_month_3, keys.collaborator_fire_cost_month_4,
                           keys.collaborator_fire_cost_month_5, keys.collaborator_fire_cost_month_6};
    const int months = int((contract->End_date - Engine::Get()->current_day) / 30);
    if (months < 1) return contract->Salary;
    return contract->Salary * (1 + float(costs[std::size_t(std::min(months, 6)) - 1]->Value));
}

int Collaborators::GetMaxcontractDuration(Mood mood) const {
    const auto& keys = *DAOExcel::Collaborator_keys;
    if (mood == Mood::Motivated) return int(keys.collaborator_duration_contract_maximum->Value);
    if (mood == Mood::Happy) return int(keys.collaborator_duration_contract_medium->Value);
    return int(keys.collaborator_duration_contract_minimum->Value);
}

// ---- Moods. They follow from the level of the friendship.

Collaborators::Mood Collaborators::GetCollaboratorMood(std::int64_t vidstarID) const {
    if (!IsTeammate(vidstarID)) return Mood::Motivated;
    const auto& keys = *DAOExcel::Collaborator_keys;
    const float level = FriendData::GetByVidstar(vidstarID)->Level;
    if (level <= float(keys.collaborator_mood_angry->Value)) return Mood::Angry;
    if (level <= float(keys.collaborator_mood_demotivated->Value)) return Mood::Demotivated;
    return level <= float(keys.collaborator_mood_happy->Value) ? Mood::Happy : Mood::Motivated;
}

std::string Collaborators::GetMoodLiteral(const VidstarController& vidstar) const {
    return LocaleManager::getLiteral(platform::Join("_manage_collab_state_",
                                                    int(GetCollaboratorMood(vidstar.GetID())),
                                                    vidstar.data->Sex == 0 ? "_m" : "_f"));
}

int Collaborators::GetPercentageSkillChange(std::int64_t vidstarID) const {
    if (!IsTeammate(vidstarID)) return 0;
    const auto& keys = *DAOExcel::Collaborator_keys;
    switch (GetCollaboratorMood(vidstarID)) {
        case Mood::Angry:
            return int(keys.collaborator_skiller_angry->Value);
        case Mood::Demotivated:
            return int(keys.collaborator_skiller_demotivated->Value);
        case Mood::Happy:
            return int(keys.collaborator_skiller_happy->Value);
        default:
            return int(keys.collaborator_skiller_motivated->Value);
    }
}

// Changes the level of the friendship by a part of its highest value.
static void ChangeRelation(const Collaborators& team, std::int64_t vidstarID, float part) {
    if (!team.GetContract(vidstarID)) return;
    DAO::Friend_data& row = *FriendData::GetByVidstar(vidstarID);
    const float top = FriendData::GetNextLevel(row);
    row.Level = std::clamp(row.Level + part * top, 0.0f, top);
    row.Save();
}
void Collaborators::UpgradeCollaboratorRelation(std::int64_t vidstarID) {
    ChangeRelation(*this, vidstarID, 0.05f);
}
void Collaborators::DecreaseCollaboratorRelation(std::int64_t vidstarID) {
    ChangeRelation(*this, vidstarID, -0.1f);
}

DAO::Link<const DAO::Collaborator_performance_feedback> Collaborators::GetPerformanceFeedback(
    int level) const {
    return DAO::FeedbackAt(level);
}

// ---- Daily and weekly changes.

void Collaborators::UpdateDay(float current_day) {
    const auto team = collaborators;  // a copy, because somebody may leave the team
    for (const auto& teammate : team) {
        const auto contract = teammate ? GetContract(teammate->GetID()) : nullptr;
        if (!contract) continue;
        if (contract->Is_on_vacation && contract->End_vacation <= current_day) {
            contract->Is_on_vacation = 0;
            contract->End_vacation = 0;
            DAO::Friend_data& row = *FriendData::GetByVidstar(teammate->GetID());
            FriendData::IncreaseLevel(
                row, float(DAOExcel::Collaborator_keys->collaborator_mood_points_hollidays->Value), true);
            Announce(teammate->GetID());
        }
        WarnOfEnd(*teammate, *contract);
        if (contract->End_date > current_day) continue;
        if (HasVideoToPublish(teammate->GetID()) || HasOutfitForPlayer(*teammate) ||
            IsFilmingWithPlayer(*teammate)) {
            // A day more, because the video, or the outfit that is paid for, would go, too.
            contract->End_date = EndOfWork(current_day);
            continue;
        }
        PartWith(*teammate);
    }
}

// Friendly comments on a teammate's videos of the last seven days improve the mood. Too many videos spoil it.
void Collaborators::UpdateWeek() {
    using EState = VideoMaker::EState;
    const float since = Engine::Get()->current_day - 7;
    std::map<std::int64_t, int> smiles;  // friendly comments on each video
    for (const DAO::Video_comment* comment : DAOExcel::Video_comment->fill())
        smiles[comment->Id_video] += comment->Karma > 0;
    for (const auto& teammate : collaborators) {
        if (!teammate || !GetContract(teammate->GetID())) continue;
        const auto feedback = GetPerformanceFeedback(teammate->mainLevel);
        const DAO::Link<DAO::Friend_data> row = FriendData::GetByVidstar(teammate->GetID());
        if (!feedback || !row) continue;
        const std::array<std::int64_t, 6> won{
            0, feedback->Smile_1, feedback->Smile_2, feedback->Smile_3, feedback->Smile_4, feedback->Smile_5};
        int videos = 0;
        float points = 0;
        for (const DAO::Video* video : DAOExcel::Video->fill()) {
            if (video->Id_vidstar != teammate->GetID() || video->Publish_date < since ||
                video->Status < int(EState::Published) || video->Status > int(EState::Finish))
                continue;
            ++videos;
            points += float(won[std::size_t(std::min(smiles[video->Id], 5))]);
        }
        points -=
            float(std::max<std::int64_t>(0, videos - feedback->Videos_week) * feedback->Moodpoints_rest);
        row->Level = std::clamp(row->Level + points, 0.0f, FriendData::GetNextLevel(*row));
    }
}
