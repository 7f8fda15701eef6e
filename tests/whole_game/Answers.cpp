// Answers popups and questions, and follows the guide's lessons.
#include "minigames/concert/MiniJuego.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/play/Hands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"
#include "ui/tutorial/TutorialArrow.h"
#include "ui/video/results/UIVideoResult.h"

using namespace platform;

namespace {

// Buttons that continue, or agree to a question. The first of them that can be clicked is pressed.
constexpr std::initializer_list<std::string_view> goOn{
    "GuideClose", "SpeechClose", "MarkClose",    "LevelClose", "RateClose",   "MessageYes",
    "StoryRight", "StoryClose",  "CommentsRead", "GoodNight",  "NextComment", "Present1",
    "All right",  "Publish",     "CardsTaken",   "Go",         "QuestionYes", "Ready",
    "Accept",     "Continue",    "StartVideo",   "GoHome",     "Keep",        "OpenDoor"};

Routine GoOn() {
    co_await Touch::Click(std::string(Touch::FirstOf(goOn)));
}

// Says if the finished video can't be published, because its song needs a license and the money is gone.
bool IsWorthless() {
    const std::vector<UIVideoResult*> results = Touch::Shown<UIVideoResult>();
    return !results.empty() && results.front()->musicRoyalties_advise->IsActive() &&
           Engine::Get()->Money() < 0;
}

Routine LookAround() {
    co_await Touch::Click("Rug");
    for (const char* key : {"D", "E", "X"}) {
        co_await Hands::Press(key, .2f);
        co_await RealSeconds(.2);
    }
}

const SceneObject* LessonPointsAt() {
    for (const TutorialArrow* arrow : Touch::Shown<TutorialArrow>())
        if (const SceneObject* target = arrow->GetTarget(); target && Touch::CanClick(*target)) return target;
    return nullptr;
}
Routine FollowLesson() {
    co_await Touch::Click(Ref<const SceneObject>(LessonPointsAt()));
    co_await RealSeconds(.3);
}

Routine Leave() {
    const std::string_view way =
        Touch::FirstOf({"Close", "PutAway", "Back", "CloseEditor", "ThrowAway", "SkipTutorial"});
    way.empty() ? co_await Hands::Press("Escape") : co_await Touch::Click(std::string(way));
}

}  // namespace

Habits Leaving() {
    const auto isPlaying = [] {
        return (MiniJuego::instance && MiniJuego::instance->IsRunning()) ||
               (DesafioCocina::Instance &&
                DesafioCocina::Instance->m_gameState != DesafioCocina::GameState::GAMEOVER);
    };
    return {
        {"leave",
         [=] { return HudRules::IsSomethingOpen() && !Ui::IsScreenActive(EPopup::TimeWait) && !isPlaying(); },
         Leave, 0, 2}};
}

// Follows the lessons. If one takes long and its arrow shows nothing to click, it is skipped.
Habits Lessons() {
    constexpr double patience = 90;
    return {{"follow lesson", [] { return LessonPointsAt() != nullptr; }, FollowLesson},
            {"skip lesson", [] { return Tutorial::IsRunning() && Touch::CanClick("SkipTutorial"); },
             [] { return Touch::Click("SkipTutorial"); }, 0, patience}};
}

Habits Answers() {
    return {
        {"throw it away", [] { return IsWorthless() && Touch::CanClick("ThrowAway"); },
         [] { return Touch::ClickInTurn({"ThrowAway", "QuestionYes"}); }},
        {"go on", [] { return !Touch::FirstOf(goOn).empty(); }, GoOn},
        {"let time pass", [] { return Engine::Get()->SpeedFactor() == 0 && !HudRules::IsSomethingOpen(); },
         [] { return Touch::Click("Play"); }, 5, 3},
        {"look around",
         [] {
             return Tutorial::IsActiveObjective(EObjective::MuevePersonaje) ||
                    Tutorial::IsActiveObjective(EObjective::DesplazaCamara) ||
                    Tutorial::IsActiveObjective(EObjective::RotaCamara) ||
                    Tutorial::IsActiveObjective(EObjective::HazZoom);
         },
         LookAround}};
}
