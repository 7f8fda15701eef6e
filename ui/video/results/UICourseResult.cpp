#include "ui/video/results/UICourseResult.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Course_state.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/FinishedWork.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/info/profile/UICourseItem.h"
#include "ui/info/profile/VideoSkills.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/video/results/SkillRow.h"

using namespace platform;

COMPONENT_FROM(UICourseResult, UIWindowScreen, effectDuration, effectPeriod, titulo, labelStars, imageIcon,
               stars, ideas, skills)

void UICourseResult::FillData() {
    Engine& engine = *Engine::Get();
    vidstar = Given<FinishedCourse>().yid == engine.vidstar->GetID()
                  ? Ref<VidstarController>(engine.vidstar.get())
                  : VidstarDAO::GetVidstarController(Given<FinishedCourse>().yid);
    const auto state = engine.courses->GetActualCourseState(Given<FinishedCourse>().yid);
    course = vidstar && state ? engine.courses->GetCourse(int(state->Course_type)) : nullptr;
    if (!course) return;
    ShowCourse();

    const bool hasCaughtUp = vidstar->IsAsGoodAsPlayer();
    std::vector<float> before;
    for (std::size_t i = 0; i < videoSkills.size(); ++i) {
        before.push_back((*vidstar.*videoSkills[i].level)());
        skills.at(i)->Init(videoSkills[i], before[i]);
        if (hasCaughtUp || before[i] >= 100) skills[i]->ShowMax();
    }
    vidstar->AwardCourseSkills(*state);
    engine.courses->CompleteCourse(Given<FinishedCourse>().yid);
    Logros::Unlock(LogroID::ACH_CURSO);
    StartRoutine(StartAnimation(std::move(before)));
}

void UICourseResult::ShowCourse() {
    const int level = std::max(int(course->Level_stars), 1);
    titulo->text = Courses::GetLocalizedName(int(course->Type));
    imageIcon->icon = std::string(Courses::GetCourseIcon(int(course->Type)));
    stars->count = float(level);
    labelStars->text = Courses::GetLevelName(level);
    ideas->text = "+" + LocaleManager::formatNumber(std::int64_t(course->Reward_personality));
}

Routine UICourseResult::StartAnimation(std::vector<float> before) {
    Show(closeButton, false);
    for (std::size_t i = 0; i < videoSkills.size(); ++i) {
        const float now = (*vidstar.*videoSkills[i].level)();
        if (now - before[i] <= .01f) continue;
        co_await Seconds(.5);
        skills[i]->Raise(now, effectDuration);
        co_await Seconds(effectPeriod);
    }
    Show(closeButton, true);
    closeButton->Appear();
    BeginAt(*closeButton);
}

void UICourseResult::OnButtonClose() {
    if (Game::instance->loaded && closeButton->IsActive()) Out({});
}

// When the screen closes, the Vidstar stops studying and celebrates the finished course.
void UICourseResult::Out(delegate_OutFinished callback) {
    const DAO::Course* passed = std::exchange(course, nullptr);
    if (passed) Celebrate();
    UIWindowScreen::Out(std::move(callback));
    if (passed && passed->Id == UICourseItem::ID_CURSO_MODA_CREAR_COLABORADOR &&
        vidstar->GetID() != Engine::Get()->vidstar->GetID())
        Tutorial::StartPostTutorial(PostTutorial::ModaCrearColaborador_CrearStart);
}

void UICourseResult::Celebrate() {
    Engine& engine = *Engine::Get();
    // A teammate may sleep at home by now. That must go on, because only its end brings them back.
    if (vidstar->action() == VidstarAction::Coursing) vidstar->setAction(VidstarAction::Idle);
    vidstar->futureCourse = nullptr;
    engine.OnCourseComplete(vidstar->GetID());
    if (vidstar->GetID() == engine.vidstar->GetID())
        UISpawner::ShowMissionComplete("_curso_finalizado_exclam", {}, true, {}, "_mission_completed");
    else
        UISpawner::ForceCelebrationAnimation(vidstar->myplayerStateManager.Get(), "_curso_finalizado_exclam",
                                             true, "_mission_completed");
}
