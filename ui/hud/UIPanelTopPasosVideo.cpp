#include "ui/hud/UIPanelTopPasosVideo.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/messages/EventMessagingManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/scene/Game.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/effects/GainPulse.h"
#include "ui/video/recording/UIVideoCardsGame.h"
#include "ui/video/scores/SkillMeter.h"
#include "ui/video/scores/VideoPoints.h"
#include "ui/video/setup/UIVideoCreativity.h"

using namespace platform;

COMPONENT(UIPanelTopPasosVideo, panel, Background, GreenScore, OrangeScore, BrownScore, MagentaScore,
          BlueScore, TotalScore, RenderPoints, renderBox, steps)

Ref<UIPanelTopPasosVideo> UIPanelTopPasosVideo::instance;

namespace {

constexpr float cardFlies = 2.2f;  // seconds until the points of a card have reached this panel
constexpr vec2 hidden(0, -140);

// Returns the step of making a video to which this screen belongs, counted from 0, or -1 if
// it is another screen.
int StepOf(const UIGenericScreen* screen) {
    return dynamic_cast<const UIVideoCreativity*>(screen)  ? 0
           : dynamic_cast<const UIVideoCardsGame*>(screen) ? 1
                                                           : -1;
}

}  // namespace

void UIPanelTopPasosVideo::Awake() {
    instance = this;
    HideAtOnce();
    Listen(Message<EventScreen_IN>(), [this](const EventScreen_IN& e) {
        if (const int step = StepOf(e.screen); step >= 0) Begin(step);
    });
    Listen(Message<EventScreen_OUT>(), [this](const EventScreen_OUT& e) {
        if (StepOf(e.screen) >= 0) isWanted_ = false;
    });
    Listen(Message<EventVideoScoreUpdate>(), [this](const EventVideoScoreUpdate& e) { UpdateScoreBar(e); });
    Listen(Game::eventLoadingCompleted, [this] { HideAtOnce(); });
}

void UIPanelTopPasosVideo::HideAtOnce() {
    isWanted_ = isShown_ = false;
    panel->offset = hidden;
    panel->alpha = 0;
}

void UIPanelTopPasosVideo::Begin(int step) {
    isWanted_ = true;
    StopAllRoutines();
    int skill = 0;
    for (const Ref<SkillMeter>& meter : Meters()) meter->Init(++skill), meter->Empty();
    TotalScore->text = "";
    renderBox->SetActive(step == 0);
    SetStep(step);
}

void UIPanelTopPasosVideo::Update() {
    if (isWanted_ == isShown_ || !HudRules::OpenGame()) return;
    isShown_ = isWanted_;
    panel->MoveTo(isShown_ ? vec2(0) : hidden);
    panel->FadeTo(isShown_ ? 1 : 0);
}

std::array<Ref<SkillMeter>, 5> UIPanelTopPasosVideo::Meters() const {
    return {GreenScore, OrangeScore, BrownScore, MagentaScore, BlueScore};
}

Ref<SceneObject> UIPanelTopPasosVideo::ScoreOf(std::int64_t attribute) const {
    return Meters()[attribute >= 0 && attribute < 5 ? std::size_t(attribute) : 0]->GetObject();
}

void UIPanelTopPasosVideo::UpdateScoreBar(const EventVideoScoreUpdate& message) {
    StartRoutine(ShowScores(message));
    TotalScore->text = LocaleManager::formatNumber(message.absolute_score, 0);
    if (message.render_points_total < 0) return;
    RenderPoints->text = Join(LocaleManager::formatNumber(message.render_points, 0), "/",
                              LocaleManager::formatNumber(message.render_points_total, 0));
    RenderPoints->tone = message.render_points < 0 ? Style::bad : Style::ink;
}

Routine UIPanelTopPasosVideo::ShowScores(EventVideoScoreUpdate message) {
    if (message.waitTimeBeforeShow) co_await Seconds(cardFlies);
    ShowOnMeters(message, Meters());
}

void UIPanelTopPasosVideo::AnimBubbleBox(std::int64_t attribute, std::int64_t points) {
    if (points == 0 || attribute < 0 || attribute > 3) return;
    ScoreOf(attribute)->NeedComponent<GainPulse>().Play(points >= 1);
}

void UIPanelTopPasosVideo::SetStep(int step) {
    constexpr std::string_view signs[] = {"options", "rec", "edit"};
    for (int i = 0; i < int(steps.size()); ++i) {
        Icon& mark = *steps[std::size_t(i)];
        mark.icon = std::string(i < step ? "check" : signs[i]);
        mark.backing = i < step ? Style::goodTint : i > step ? Style::flat : i == 1 ? Style::red : Style::sun;
        mark.tone = i < step ? Style::good : i > step ? Style::dim : Style::white;
        mark.alpha = i > step ? .6f : 1;
    }
}
