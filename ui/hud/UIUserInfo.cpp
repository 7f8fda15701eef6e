#include "ui/hud/UIUserInfo.h"

#include "data/tables/Player_dataQueries.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/NeedKinds.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIGameCollaboratorButton.h"
#include "ui/hud/UIStatInfo.h"
#include "ui/hud/effects/GainPulse.h"
#include "ui/hud/effects/RisingNumber.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Rows.h"

using namespace platform;

COMPONENT(UIUserInfo, imageAvatar, buttonAvatar, buttonCenter, textLevel, textName, textMoney, moneyWarning,
          textEnergy, imgExpBar, needs, hoverXP, maxEXPText, animEffectEXP, animBombilla, animMoneyEffect,
          collaboratorButtons)

namespace {

constexpr float moneyCounts = 2, lossWaits = .6f;  // seconds

float NeededFor(int level) {
    return float(VidstarController::getExperienciePerLevel(level));
}

}  // namespace

void UIUserInfo::Awake() {
    Listen(Message<EventMoneyChange>(), [this](const EventMoneyChange& e) { OnMoneyChange(e); });
    Listen(Message<EventVidstarPhotoUpdate>(),
           [this](const EventVidstarPhotoUpdate& e) { OnPhotoUpdate(e); });
    Listen(Game::eventVidstarSelected, [this] { UpdateCollaboratorsState(); });
    Listen(buttonCenter->clicked, [this] { OnButtonCenterCharacter(); });
    Listen(buttonAvatar->clicked, [this] { OnButtonStatsClicked(); });
    textEnergy->text = "";
    for (const EnumMember& need : AllOf<Need>())
        AddRow<UIStatInfo>("Prefabs/NeedBar", *needs).Init(Need(need.value));
}

void UIUserInfo::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnPlayerToggle, [this] { OnPlayerChange(); });
    ListenWhileEnabled(Game::eventUIShouldInit, [this] { initialized_ = false; });
    initialized_ = false;
}

void UIUserInfo::Update() {
    if (!HudRules::RunningGame()) return;
    if (!initialized_) BeginInScene();
    UpdateEnergy();
    UpdateMonth();
}

void UIUserInfo::BeginInScene() {
    initialized_ = true;
    CardsDAO::InitUnread();
    month_ = LocaleManager::getDateTime(Engine::Get()->current_day).Month;
    InitCollaborators();
    UpdateCollaboratorsState();
    SetMoneyColor();
    AllowUnless(*buttonAvatar, RefuseIf(!Loader::Here().screens, "refused_phone_out"));
}

// Shows the energy for making videos: the points that are left, and their maximum while it is below 100.
void UIUserInfo::UpdateEnergy() {
    if (!vidstar_) return;
    const std::int64_t energy = VideoMaker::GetCurrentEnergyVidstar(*vidstar_);
    const auto most =
        int(VideoMaker::getMaxEnergyPoints(float(VideoMaker::getAnyVidstarChannelLevel(*vidstar_->data))));
    if (energy == shownEnergy_ && most == shownMostEnergy_) return;
    if (shownEnergy_ >= 0 && energy != shownEnergy_ && animBombilla)
        animBombilla->Play(energy > shownEnergy_);
    shownEnergy_ = energy;
    shownMostEnergy_ = most;
    textEnergy->text = most >= 100 ? ToText(energy) : Join(energy, " / ", most);
}

void UIUserInfo::UpdateMonth() {
    const auto engine = Engine::Get();
    const int month = LocaleManager::getDateTime(engine->current_day).Month;
    if (month == month_) return;
    month_ = month;
    if (engine->current_house > 0) SetExpensesAlert(true);
}

static constexpr std::string_view newExpenses = "new_expenses";

bool UIUserInfo::showExpensesAlert() {
    return DAO::SavedNumber(newExpenses) == 1;
}
void UIUserInfo::SetExpensesAlert(bool shown) {
    DAO::SaveNumber(newExpenses, shown);
}

// ---- Money

void UIUserInfo::SetMoneyColor() {
    const auto engine = Engine::Get();
    if (!engine || !engine->weeklyexpenses) return;
    const bool isGone = engine->Money() <= 0;
    const bool isShort = !isGone && engine->Money() < engine->weeklyexpenses->GetMonthlyExpensesLite();
    textMoney->tone = isGone ? Style::bad : isShort ? Style::warn : Style::good;
    const std::string_view tip = isGone ? "hover_nums_rojos" : isShort ? "hover_nums_naranjas" : "hud_purse";
    HudRules::SetTooltip(*textMoney, tip);
    HudRules::SetTooltip(*moneyWarning, tip);
    Show(moneyWarning, isGone || isShort);
}

void UIUserInfo::OnMoneyChange(const EventMoneyChange& message) {
    const float change = message.deltaMoney;
    if (change == 0) return;
    RisingNumber::ShowMoney(*textMoney, change);
    if (IsActive()) StartRoutine(CountMoney(change > 0));
}

Routine UIUserInfo::CountMoney(bool isGain) {
    if (!isGain) co_await RealSeconds(lossWaits);
    if (animMoneyEffect) animMoneyEffect->Play(isGain);
    if (const auto engine = Engine::Get())
        textMoney->CountTo(engine->Money(), LocaleManager::Dollars, moneyCounts);
    SetMoneyColor();
}

// ---- Experience: the bar fills up once for each level

void UIUserInfo::UpdateXP(bool instant) {
    const auto engine = Engine::Get();
    if (!engine) return;
    if (!vidstar_) vidstar_ = engine->GetSelectedVidstar();
    if (!vidstar_) return;
    if (!instant && animEffectEXP && vidstar_->GetCurrentMainExp() > wantedXP_) animEffectEXP->Play(true);
    wantedXP_ = vidstar_->GetCurrentMainExp();
    wantedLevel_ = vidstar_->mainLevel;
    if (instant) {
        shownLevel_ = wantedLevel_;
        shownXP_ = wantedXP_ * .999f;  // slightly less, so that the bar still moves a little
    }
    StopRoutine(counting_);
    if (IsActive()) counting_ = StartRoutine(CountExperience());
}

// If the star has gained several levels, the bar fills faster, so that it takes about as long
// as for one level.
Routine UIUserInfo::CountExperience() {
    const float levelsPerSecond = .5f * float(std::max(wantedLevel_ - shownLevel_, 1));
    while (shownXP_ < wantedXP_) {
        const float had = NeededFor(shownLevel_), next = NeededFor(shownLevel_ + 1);
        shownXP_ =
            std::min(shownXP_ + Time::Delta() * std::max(100.f, (next - had) * levelsPerSecond), wantedXP_);
        if (shownXP_ >= next && shownLevel_ < wantedLevel_) ++shownLevel_;
        ShowExperience();
        co_await NextFrame();
    }
    shownLevel_ = wantedLevel_;
    ShowExperience();
}

void UIUserInfo::ShowExperience() {
    const auto engine = Engine::Get();
    if (!engine || !engine->progress) return;
    // Whether the shown level is the highest one that is possible in this house.
    const bool isMost = shownLevel_ >= engine->progress->GetHouseMaxLevel();
    const float had = NeededFor(shownLevel_), needed = NeededFor(shownLevel_ + 1) - had;
    const float gained = std::max(shownXP_ - had, 0.f);
    textLevel->count = shownLevel_;
    imgExpBar->value = isMost ? 1 : gained / std::max(needed, 1.f);
    imgExpBar->fill = isMost ? Style::badFill : Style::accentBright;
    Show(maxEXPText, isMost);
    const auto number = [](float of) { return LocaleManager::formatNumber(of, 0); };
    hoverXP->tooltip = isMost ? LocaleManager::getLiteral("_max_level_house_reached")
                              : LocaleManager::getLiteral("hud_experience", {{"gained", number(gained)},
                                                                             {"needed", number(needed)}});
}

// ---- The selected person, and the team

void UIUserInfo::UpdateCollaboratorsState() {
    const auto engine = Engine::Get();
    vidstar_ = engine ? engine->GetSelectedVidstar() : nullptr;
    if (!vidstar_) return;
    UpdateXP(true);
    textMoney->CountTo(engine->Money(), LocaleManager::Dollars, 0);
    textName->text = vidstar_->name();
    shownEnergy_ = -1;
    ShowPhoto(*vidstar_);
    for (const auto& button : collaboratorButtons) button->UpdateSelectState(vidstar_->GetID());
}

void UIUserInfo::ShowPhoto(VidstarController& whose) {
    if (!Game::instance || !Game::instance->vidstarGen) return;
    Game::instance->vidstarGen->GetPhoto(
        &whose, [self = Ref<UIUserInfo>(this),
                 asked = Ref<VidstarController>(whose)](std::shared_ptr<Picture> picture) {
            if (self && picture && self->vidstar_ == asked) self->imageAvatar->picture = std::move(picture);
        });
}

void UIUserInfo::OnPhotoUpdate(const EventVidstarPhotoUpdate& message) {
    if (vidstar_ && message.vidstar == vidstar_.Get()) ShowPhoto(*vidstar_);
}

void UIUserInfo::OnPlayerChange() {
    if (!collaboratorButtons.empty()) collaboratorButtons.front()->OnSelectButton();
}

void UIUserInfo::InitCollaborators() {
    const auto engine = Engine::Get();
    if (!engine || !engine->collaborators) return;
    const auto& team = engine->collaborators->collaborators;
    for (int i = 0; i < int(collaboratorButtons.size()); ++i) {
        UIGameCollaboratorButton& button = *collaboratorButtons[std::size_t(i)];
        button.Init(i, i < int(team.size()) ? team[std::size_t(i)].Get() : nullptr, *this);
        button.UpdateSelectState(engine->vidstarSelected());
        // Without a team, the star's button is hidden, but its key still selects the star.
        button.GetObject().SetActive(i <= engine->collaborators->Max() && team.size() > 1);
    }
}

void UIUserInfo::ClearCollaborators() {
    for (const auto& button : collaboratorButtons) button->Clear();
}
