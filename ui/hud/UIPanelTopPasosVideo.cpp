#include "ui/hud/UIPanelTopPasosVideo.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Game.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/effects/GainPulse.h"
#include "ui/video/recording/UIVideoCardsGame.h"
#include "ui/video/setup/UIVideoCreativity.h"

using namespace platform;

COMPONENT(UIPanelTopPasosVideo, panel, Background, GreenScore, OrangeScore, BrownScore, MagentaScore,
          BlueScore, scoreBars, TotalScore, RenderPoints, step_titles)

Ref<UIPanelTopPasosVideo> UIPanelTopPasosVideo::instance;

namespace {

constexpr float cardFlies = 2.2f;  // seconds until the points of a card are there
constexpr vec2 hidden(0, -140);

bool MakesVideos(const UIGenericScreen* screen) {
    return dynamic_cast<const UIVideoCardsGame*>(screen) || dynamic_cast<const UIVideoCreativity*>(screen);
}

}  // namespace

void UIPanelTopPasosVideo::Awake() {
    instance = this;
    panel->offset = hidden;
    panel->alpha = 0;
}

void UIPanelTopPasosVideo::OnEnable() {
    using Bus = EventMessagingManager;
    Empty();
    isWanted_ = false;
    heard_.push_back(Bus::AddListener<EventScreen_IN>([this](const EventScreen_IN& e) {
        if (MakesVideos(e.screen)) isWanted_ = true;
    }));
    heard_.push_back(Bus::AddListener<EventScreen_OUT>([this](const EventScreen_OUT& e) {
        if (MakesVideos(e.screen)) isWanted_ = false;
    }));
    heard_.push_back(Bus::AddListener<EventVideoScoreUpdate>(
        [this](const EventVideoScoreUpdate& e) { UpdateScoreBar(e); }));
    heard_.push_back(Game::eventLoadingCompleted.Subscribe([this] {
        isWanted_ = isShown_ = false;
        panel->offset = hidden;
        panel->alpha = 0;
    }));
}
void UIPanelTopPasosVideo::OnDisable() {
    heard_.clear();
}

void UIPanelTopPasosVideo::Update() {
    if (!HudRules::OpenGame() || isWanted_ == isShown_) return;
    isShown_ = isWanted_;
    if (isShown_) Empty();
    panel->MoveTo(isShown_ ? vec2(0) : hidden);
    panel->FadeTo(isShown_ ? 1 : 0);
}

Label& UIPanelTopPasosVideo::ScoreOf(int attribute) const {
    const Ref<Label>* const scores[] = {&GreenScore, &OrangeScore, &BrownScore, &MagentaScore, &BlueScore};
    return **scores[attribute];
}

void UIPanelTopPasosVideo::Empty() {
    for (int i = 0; i < 5; ++i) {
        ScoreOf(i).text = "";
        scoreBars[std::size_t(i)]->value = 0;
    }
    TotalScore->text = RenderPoints->text = std::string();
}

void UIPanelTopPasosVideo::UpdateScoreBar(const EventVideoScoreUpdate& message) {
    StartRoutine(ShowScores(message));
    TotalScore->text = LocaleManager::formatNumber(message.absolute_score, 0);
    if (message.render_points >= 0)
        RenderPoints->text = Join(LocaleManager::formatNumber(message.render_points, 0), "/",
                                  LocaleManager::formatNumber(message.render_points_total, 0));
}

Routine UIPanelTopPasosVideo::ShowScores(EventVideoScoreUpdate message) {
    if (message.waitTimeBeforeShow) co_await Seconds(cardFlies);
    const std::int64_t points[] = {message.script, message.acting, message.recording, message.audio,
                                   message.edit};
    const std::int64_t targets[] = {message.script_target, message.acting_target, message.recording_target,
                                    message.audio_target, message.edit_target};
    for (int i = 0; i < 5; ++i) {
        scoreBars[std::size_t(i)]->MoveTo(
            targets[i] < 1 ? 0 : std::clamp(float(points[i]) / float(targets[i]), 0.f, 1.f));
        ScoreOf(i).text =
            Join(LocaleManager::formatNumber(points[i]), "/", LocaleManager::formatNumber(targets[i]));
    }
}

void UIPanelTopPasosVideo::AnimBubbleBox(std::int64_t attribute, std::int64_t points) {
    if (points == 0 || attribute < 0 || attribute > 3) return;
    if (auto* const pulse = ScoreOf(int(attribute)).GetObject().FindComponentAbove<GainPulse>())
        pulse->Play(points >= 1);
}

void UIPanelTopPasosVideo::SetStep(int step) {
    if (step == step_) return;
    step_ = step;
    for (int i = 0; i < int(step_titles.size()); ++i)
        step_titles[std::size_t(i)]->tone = i > step ? Style::dim : Style::ink;
}
