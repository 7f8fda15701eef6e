// A friend's menu: what two do together, and what they talk about. Work for teammates: TeamMenu.cpp.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "characters/people/guests/AI_ProVidstar.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_cross_actions.h"
#include "data/tables/Savegame.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/TalkInteraction.h"
#include "world/objects/people/Workload.h"

namespace {

// The ids of the options. Those below 100 are EFriendActions.
enum { getOut = 999, profile = 1111, firstSubject = 24000, lastSubject = 24099 };

constexpr int firstHouseForTeam = 2;

struct VideoForTwo {
    VideoType type;
    std::string_view key;
    int option;
    ETalkSubject subject;
};
constexpr VideoForTwo videosForTwo[] = {
    {VideoType::Live_GamingWFriends, "_record_colaborative", 800, ETalkSubject::Multiplayer},
    {VideoType::Duet, "_record_dueto", 840, ETalkSubject::Duet},
    {VideoType::CocinandoCon, "cook_record_cocinando_con", 841, ETalkSubject::CocinandoCon},
    {VideoType::TalkAboutModa, "moda_record_talk_about_moda", 845, ETalkSubject::TalkAboutModa}};

bool IsPossible(const VideoForTwo& video) {
    return Engine::GetChannelType() == KindOf(video.type).channel && VideoRules::CanMake(KindOf(video.type));
}

Refusal WhyNotMake(const VideoForTwo& video) {
    // The shelf would show the finished video instead, and forget that the friend has agreed.
    const VidstarController& star = *Engine::Get()->vidstar;
    if (Engine::Get()->GetVideoToPublish(star.GetID())) return {"refused_publish", star.name()};
    return RefuseIf(video.type == VideoType::Duet &&
                        InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased).size() < 2,
                    "refused_one_instrument");
}

bool CanBeInterviewed(const PlayerStateManager& character) {
    return Loader::Here().interviews &&
           Engine::Get()->progress->CheckProgressElement(
               ProgressController::ProgressElement::VideoInterview) &&
           character.currentStateEnum != EPlayerStates::PS_InterviewConvention;
}

// Only guests can be sent home, not people who live or work here.
bool CanBeSentHome(const PlayerStateManager& character, const DAO::Friend_data& row, const Workload& work) {
    const Game& game = *Game::instance;
    return !work.isLeaving && !game.place && game.companionReference != &character &&
           game.loverReference != &character && row.Relation != std::int64_t(EFriendRelation::Married) &&
           (!work.video || VideoMaker::CanCreateNewVideo(work.video->status)) &&
           !game.IsInPlayers(character.vidstarID);
}

bool SuitsThePlace(const DAO::Npc_cross_actions& row) {
    constexpr int never = 0, notAtParties = 1, onlyAtParties = 2;
    const Game& game = *Game::instance;
    const SceneKind& here = Loader::Here();
    const auto action = EFriendActions(row.Action);
    if (row.Via == never || row.Via == (game.IsPartyOn() ? notAtParties : onlyAtParties)) return false;
    if (here.showsFilm) return action == EFriendActions::Talk;
    return action != EFriendActions::Dance || (game.IsPartyOn() && (!game.place || here.dancing));
}

// `Available` is a percentage of the friendship: 40 means at least 40 percent, and -40 at most 40 percent.
bool SuitsTheFriendship(const DAO::Npc_cross_actions& row, const DAO::Friend_data& friendship) {
    const float percent = FriendData::GetPercent(friendship);
    return row.Relation == friendship.Relation &&
           (row.Available >= 0 ? percent >= float(row.Available) : percent <= float(-row.Available));
}

bool IsWithinReach(EFriendActions action, const PlayerStateManager& other) {
    const auto engine = Engine::Get();
    if (action == EFriendActions::AskEngage) return engine->savegameData->House != 0;
    if (action == EFriendActions::AskColaboration)
        return engine->current_house >= firstHouseForTeam &&
               engine->collaborators->CanHireMorecollaborators() && other.vidstar &&
               TeamDecisions::CanEverHire(*other.vidstar);
    return action != EFriendActions::StopColaboration &&
           TPlayer::GetOrderForFriendAction(action) != EOrderActions::OA_None;
}

bool IsBeingInterviewed(const PlayerStateManager& character) {
    return character.currentStateEnum == EPlayerStates::PS_InterviewConvention;
}

const AI_ProVidstar* GuardedStar(const PlayerStateManager& character) {
    return character.isVIP ? dynamic_cast<const AI_ProVidstar*>(character.currentAI.Get()) : nullptr;
}

// Says why the player can't meet this person now: an interview, a guard, or the player's own plans.
Refusal WhyNotMeet(const PlayerStateManager& character) {
    if (IsBeingInterviewed(character)) return {"refused_busy", character.vidstar->name()};
    const AI_ProVidstar* const star = GuardedStar(character);
    if (star) return star->WhyNotMeet();
    return Game::instance->IsInPlayers(character.vidstarID) ? Refusal{} : HouseRules::WhyNotMeetGuests();
}

Refusal WhyNotDo(EFriendActions action, PlayerStateManager& other, const DAO::Friend_data& friendship) {
    if (action == EFriendActions::AskColaboration && other.vidstar)
        return {TeamDecisions::WhyNotHire(*other.vidstar), other.vidstar->name()};
    if (const float percent = FriendData::GetPercent(friendship), needed = FriendData::PercentFor(action);
        percent < needed)
        return {"refused_not_close", LocaleManager::Percent(platform::Join(int(percent), "/", int(needed)))};
    return HouseRules::GetPlayer().WhyNot({TPlayer::GetOrderForFriendAction(action), other});
}

}  // namespace

void TPlayer::CreateNormalVidstarMenu() {
    const Workload work(*targetPlayer);
    const Refusal whyNotMeet = WhyNotMeet(*targetPlayer);
    Add("_ver_perfil", profile,
        Tutorial::IsFreeOr(EObjective::ContratarColaborador) ||
            Tutorial::IsActiveObjective(EObjective::AbrirContratoColaborador));
    if (CanBeInterviewed(*targetPlayer)) AddInterview(whyNotMeet ? whyNotMeet : WhyNotFilm());
    if (Loader::IsInHouse()) {
        for (const VideoForTwo& video : videosForTwo) {
            if (!IsPossible(video) || work.isBeingTaught || work.isLeaving) continue;
            const Refusal whyNot = WhyNotMake(video);
            Add(video.key, video.option, true, whyNot ? whyNot : whyNotMeet ? whyNotMeet : work.whyNotFree);
        }
        AddTeamOptions(work);
    }
    if (CanBeSentHome(*targetPlayer, *friendRow, work)) Add("_get_out", getOut);
    if (!Tutorial::IsRunning()) AddFriendActions(whyNotMeet ? whyNotMeet : work.whyNotMeet);
}

void TPlayer::AddFriendActions(const Refusal& whyNot) {
    friendRow->Level = std::max(friendRow->Level, 0.f);
    bool talks = false;
    for (const DAO::Npc_cross_actions* row : DAO::DAOExcel::Npc_cross_actions->FillData()) {
        const auto action = EFriendActions(row->Action);
        if (!SuitsTheFriendship(*row, *friendRow) || !SuitsThePlace(*row) ||
            !IsWithinReach(action, *targetPlayer))
            continue;
        if (action != EFriendActions::Talk || IsFromCompany())
            Add(platform::NameOf(GetOrderForFriendAction(action)), int(action), true,
                whyNot ? whyNot : WhyNotDo(action, *targetPlayer, *friendRow));
        else if (!std::exchange(talks, true))
            AddSubjects(whyNot);
    }
}

TPlayer& TPlayer::First() const {
    return *targetPlayer->GetObject().FindComponent<TPlayer>();
}

void TPlayer::AddSubjects(const Refusal& whyNot) {
    if (!targetPlayer->vidstar) return;
    if (targetPlayer->subs.empty()) {
        targetPlayer->subs = TalkInteraction::GetPossibleTalkSubjects(*targetPlayer->vidstar);
        First().subjectValues = TalkInteraction::subjectValues;
    }
    const bool guardAnswers = GuardedStar(*targetPlayer) && !IsBeingInterviewed(*targetPlayer);
    int option = firstSubject;
    for (const ETalkSubject subject : targetPlayer->subs) {
        MenuData& topic = items_.emplace_back(Option(
            platform::Join("_talk_about_", platform::NameOf(subject)), option++, !whyNot || guardAnswers));
        topic.note = whyNot.Title();
        topic.talkSubject = int(subject);
    }
}

bool TPlayer::ChooseInFriendMenu(int action) {
    if (const auto* video = std::ranges::find(videosForTwo, action, &VideoForTwo::option);
        video != std::end(videosForTwo)) {
        TalkAbout(video->subject);
    } else if (action == profile) {
        Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_Video);
        const bool isTaughtToHire = Tutorial::IsActiveObjective(EObjective::ContratarColaborador);
        Ui::ShowProfile(targetPlayer->vidstar.Get(), isTaughtToHire);
    } else if (action == getOut) {
        if (targetPlayer->currentAI) targetPlayer->currentAI->exitNow = true;
    } else if (action >= firstSubject && action <= lastSubject) {
        ChooseSubject(action);
    } else {
        return ChooseInTeamMenu(action);
    }
    return true;
}

void TPlayer::ChooseSubject(int option) {
    const auto chosen = std::ranges::find(items_, option, &MenuData::id);
    if (chosen == items_.end()) return;
    const std::map<ETalkSubject, int>& values = First().subjectValues;
    const auto suits = values.find(ETalkSubject(chosen->talkSubject));
    if (suits == values.end()) return;
    targetPlayer->subs.clear();
    TalkAbout(suits->first, suits->second);
}

void TPlayer::DoWithFriend(EFriendActions action) {
    if (action == EFriendActions::AskColaboration) return Ui::ShowProfile(targetPlayer->vidstar.Get(), true);
    Engine::Get()->npc->PerformAction(&HouseRules::GetPlayer(), targetPlayer.Get(), action, this, friendRow,
                                      ETalkSubject::None, 1);
}

EOrderActions TPlayer::GetOrderForFriendAction(EFriendActions action) {
    using enum EOrderActions;
    using enum EFriendActions;
    switch (action) {
        case AskDate:
            return OA_AskDate;
        case AskSeriousRelation:
            return OA_AskRelation;
        case AskEngage:
            return OA_AskEngage;
        case AskColaboration:
            return OA_AskCollaboration;
        case StopRelation:
            return OA_BreakRel;
        case StopColaboration:
            return OA_BreakCol;
        case Gift:
            return OA_Gift;
        case Dance:
            return OA_Dance;
        case Flirt:
            return OA_Flirt;
        case Kiss:
            return OA_Kiss;
        case Hug:
            return OA_Hug;
        case SuperKiss:
            return OA_SuperKiss;
        case Talk:
            return OA_Talk;
        default:
            return OA_None;
    }
}
