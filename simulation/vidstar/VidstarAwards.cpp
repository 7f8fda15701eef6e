// What a Vidstar gains from videos, courses, jobs and friendships.
#include <algorithm>
#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Course.h"
#include "data/tables/Course_state.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "data/tables/Vidstar_skill.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/Courses.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/MeetingIsNeeded.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

// ---- Videos.

static void TellWeakestSkill(const VidstarController& vidstar) {
    Engine::Get()->lifeObjectives->CheckObjective(
        "_mission_personality_genius", std::min({vidstar.scripting(), vidstar.acting(), vidstar.sound(),
                                                 vidstar.editing(), vidstar.effects()}));
}

float VidstarController::GetLearningFactor() const {
    const Collaborators& team = *Engine::Get()->collaborators;
    return team.GetContract(GetID()) ? float(team.GetPercentageSkillChange(GetID()) + 100) / 100 : 1;
}

void VidstarController::AddVideoSkills(VideoMaker& video) {
    if (IsAsGoodAsPlayer()) return;
    const float factor = GetLearningFactor();
    SetScripting(scripting() + factor * video.getSkillIncrementScripting());
    SetActing(acting() + factor * video.getSkillIncrementActing());
    SetSound(sound() + factor * video.getSkillIncrementSound());
    SetEditing(editing() + factor * video.getSkillIncrementEditing());
    SetEffects(effects() + factor * video.getSkillIncrementEffects());
    if (!IsAboutStar(video.videoType)) {
        if (auto* music = dynamic_cast<VideoMakerMusic*>(&video)) addVideoInstrumentSkills(*music);
        if (auto* cooking = dynamic_cast<VideoMakerCocina*>(&video)) addVideoCocinaSkills(*cooking);
    }
    TellWeakestSkill(*this);
}

// How far a skill can grow in this house.
static float CapOf(const DAO::Vidstar_skill& skill) {
    const float house = VidstarSkillDAO::getSkillHouseCap();
    return std::min(house != 0 ? house : std::max(skill.Skill_amount, 1.0f), float(skill.Skill_cap));
}
// Raises a skill up to the limit that `CapOf` returns. A skill above the limit stays as it is, because older
// versions of the game allowed more, and nobody loses what they learnt then.
static void Grow(DAO::Vidstar_skill& skill, float amount) {
    const float most = std::max(CapOf(skill), skill.Skill_amount);
    skill.Skill_amount = std::max(std::min(skill.Skill_amount + amount, most), 1.0f);
    skill.Save();
}

float VidstarController::GetInstrumentGain(VideoMakerMusic& video) {
    using enum VidstarSkillDAO::SkillType;
    const auto kind = VidstarSkillDAO::SkillType(int(video.instrument->Instrument_family));
    const bool hasRhythm = kind == Micros || kind == Basses || kind == Drums || kind == Groovebox;
    const bool hasMelody =
        kind == Micros || kind == Guitars || kind == Keyboards || kind == Horns || kind == Strings;
    const TalentTree& talents = *Engine::Get()->talentController->talentTree;
    const int bonus = (hasRhythm ? talents.getValue(TalentTree::TalentType::Ritmico) : 0) +
                      (hasMelody ? talents.getValue(TalentTree::TalentType::Melodico) : 0);
    return video.getSkillIncrementInstrument() * (1 + float(bonus) / 100);
}

void VidstarController::addVideoInstrumentSkills(VideoMakerMusic& video) {
    const auto engine = Engine::Get();
    if (IsAsGoodAsPlayer() || !video.instrument) return;
    const auto skill =
        VidstarSkillDAO::getVidstarSkill(engine->vidstar->GetID(), int(video.instrument->Instrument_family));
    if (!skill) return;
    Grow(*skill, GetInstrumentGain(video));

    if (engine->current_house == 5 && IsPlayer() &&
        std::ranges::all_of(
            VidstarSkillDAO::getAllVidstarSkills(GetID()),
            [](const DAO::Vidstar_skill* each) { return each->Skill_amount >= CapOf(*each); }))
        Logros::Unlock(LogroID::ACH_EXPERT_MUSICIAN);
}

void VidstarController::addVideoCocinaSkills(VideoMakerCocina& video) {
    if (IsAsGoodAsPlayer()) return;
    for (const DAO::Cocina_utensilio_skill* tool : video.getUtensilioSkillsFromVideo())
        if (const auto skill =
                VidstarSkillDAO::getVidstarSkill(Engine::Get()->vidstar->GetID(), int(tool->Id_skill)))
            Grow(*skill, video.getUtensilioSkillIncrementFromVideo(*tool));
}

void VidstarController::AddVideoSkillsIA(DAO::Vidstar& row) {
    const auto engine = Engine::Get();
    if (engine->collaborators->GetContract(row.Id) && row.Main_level >= engine->vidstar->mainLevel) return;
    for (float* skill : {&row.Scripting, &row.Acting, &row.Editing, &row.Sound, &row.Effects})
        *skill = std::clamp(*skill + 1.6f * MathFuncs::NormalizedRandom(0.2f, 0.8f, 4), 0.0f, 100.0f);
}

// ---- Courses and jobs.

void VidstarController::ShowFinishedOutfit() {
    if (createModaSetInfo) Ui::ShowScreen(FinishedOutfit{this});
}

void VidstarController::EndCourse() {
    if (IsPlayer()) {
        if (Ui::IsScreenActive(EPopup::Mobile)) return;  // wait until the player has closed the phone
        Ui::ShowScreen(FinishedCourse{GetID()});
    } else {
        setAction(VidstarAction::Idle);
        if (const auto body = Game::instance->GetPlayerFromId(GetID(), true)) {
            if (body->currentOrderQueue) body->currentOrderQueue->wantedState = EPlayerStates::PS_Idle;
            body->ChangeState(EPlayerStates::PS_Idle);
            body->CancelCurrentAction(-1);
            if (auto* mind = dynamic_cast<AI_Colaborator*>(body->currentAI.Get())) mind->forceMove = true;
        }
    }
    Engine::Get()->missions->SetProgressByObjective("mis_do_Course", 1);
}

void VidstarController::AwardCourseSkills(const DAO::Course_state& state) {
    const auto engine = Engine::Get();
    if (engine->courses->HasCourse(int(state.Course_type), GetID())) return;
    const DAO::Course& course = *engine->courses->GetCourse(int(state.Course_type));
    if (IsPlayer() || mainLevel < engine->vidstar->mainLevel) {
        SetSound(sound() + float(course.Audio));
        SetActing(acting() + float(course.Interpret));
        SetEditing(editing() + float(course.Edition));
        SetScripting(scripting() + float(course.Script));
        SetEffects(effects() + float(course.Effects));
    }
    TellWeakestSkill(*this);
}

void VidstarController::AwardJob(const DAO::Jobs_data& job) {
    const auto engine = Engine::Get();
    if (job.Money > 0) {
        engine->AddMoney(float(job.Money));
        engine->missions->SetProgressByObjective("mis_work", 1);
        engine->numHoursWork += float(job.Hours);
        return;
    }
    // A job without money is school, where a tired or hungry Vidstar learns less.
    const DAO::Link<DAO::Exam> exam = ExamDAO::nextExam;
    if (!exam) return;
    const float attention = std::min((hunger() + energy() + 25) / 199, 0.99f);
    exam->Hours_study_week =
        std::min(exam->Hours_study_week + attention * float(job.Hours), ExamDAO::MostHoursAWeek);
    exam->Times_study_week += 1;
    exam->Times_study_month += 1;
    engine->missions->SetProgressByObjective("mis_go_school", 1);
}

// ---- Friendships.

void VidstarController::IncreaseFriendLevelRelation(DAO::Friend_data& friendRow, float amount, bool save) {
    const auto engine = Engine::Get();
    using enum EFriendRelation;
    const auto relation = EFriendRelation(friendRow.Relation);
    amount /= 60;
    if (!engine->isTimePaused) amount *= engine->SpeedFactor();
    if (!FriendData::IncreaseLevel(friendRow, amount, save)) return;

    const bool isChatting = action_ == VidstarAction::ChatingFriend;
    if (isChatting && Game::instance && !Game::instance->player.empty()) {
        const auto body = Game::instance->player.front();
        body->ChangeState(EPlayerStates::PS_Idle);
        body->CancelCurrentAction(-1);
    }
    if (relation == Unknown || relation == Someone || relation == Hater) {
        FriendData::IncreaseRelation(friendRow, true);
    } else if (isChatting && (relation == Friend || relation == More_than_friends)) {
        TellThatMeetingIsNeeded(friendRow);
    }
}

// ---- Beginning the planned action.

// True while the player reads the phone, or takes a selfie with it.
static bool IsPhoneInUse() {
    const Game::Character star = PlayersBody();
    return Ui::IsScreenActive(EPopup::Mobile) || (star && star->currentStateEnum == EPlayerStates::PS_Selfie);
}

void VidstarController::JumpState(VidstarAction action, platform::Ref<PlayerStateManager>) {
    if (action != nextAction) return;
    const auto engine = Engine::Get();
    const bool isForVideo = action == VidstarAction::Thinking || action == VidstarAction::Recording;
    const Engine::Video video = isForVideo ? engine->GetCurrentWorkingVideo(GetID()) : nullptr;
    const bool opensScreen = video && !video->data->Automatic;
    if (opensScreen && IsPhoneInUse()) return;  // wait until the player has put it away
    nextAction = VidstarAction::Idle;
    setAction(action);
    if (action == VidstarAction::Coursing) engine->missions->SetProgressByObjective("mis_go_school", 1);
    if (!opensScreen) return;
    if (action == VidstarAction::Thinking) {
        Ui::ShowCreativityScreen(video.get());
    } else {
        Ui::ShowCardsGameScreen(video.get(), [] { Engine::Get()->SetSpeedFactor(1); });
    }
}
