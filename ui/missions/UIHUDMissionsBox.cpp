/*
 * Fills one box of the HUD from a BoxMissionData and animates how it comes and goes. Show(item)
 * keeps the item in data, undoes what an earlier goal left on the widget, and goes through Refresh
 * to the overload that writes texts and bars. The type has to be set before that, because look and
 * deadline depend on it. The DoAnimationOut methods clear isActive at once, while the object
 * itself stays on, so a leaving box is neither live nor free until it is switched off, as Init
 * does.
 */
#include "ui/missions/UIHUDMissionsBox.h"

#include "characters/camera/CameraControllers.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/Control.h"
#include "platform/ui/Length.h"
#include "platform/ui/Style.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Reward.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/missions/BoxMissionData.h"
#include "ui/missions/UIHUDMissionsBoxRewards.h"
#include "ui/missions/UIMissions.h"

using namespace platform;

COMPONENT(UIHUDMissionsBox, button, icon, chipIcon, descriptionText, progressText, payText, bar, chipBar,
          content, whole, chip, rewards)

// Names only one kind of reward, to keep the text short.
static std::string ShortPay(const Reward& reward) {
    // Money goes before experience, and experience before ideas: 50 money with 20 experience names
    // only the money. With none of them the result is empty, which hides payText.
    if (reward.money > 0) return "+" + LocaleManager::formatMoney(float(reward.money), 0);
    const auto sign = [](std::string_view icon, int amount) {
        return Join("<icon=", icon, "> +", ShortNumber(amount));
    };
    return reward.experience > 0 ? sign("experience", reward.experience)
           : reward.ideas > 0    ? sign("idea", reward.ideas)
                                 : std::string();
}

Widget& UIHUDMissionsBox::Box() const {
    return GetObject().NeedComponent<Widget>();
}

void UIHUDMissionsBox::Awake() {
    Listen(button->clicked, [this] { OnClicked(); });
}

void UIHUDMissionsBox::Init() {
    data = {};
    isActive = false;
    // IsFree looks at this switch, not at isActive.
    GetObject().SetActive(false);
}

void UIHUDMissionsBox::Show(const BoxMissionData& item) {
    data = item;
    isActive = true;
    Widget& box = Box();
    box.MoveTo(vec2(0), 0);  // stops the last goal's animation
    // An earlier exit may have left the box transparent and grey.
    box.FadeTo(1, 0);
    box.grey = false;
    // ShowRewards hides the content while it shows counters in its place.
    content->GetObject().SetActive(true);
    rewards->GetObject().SetActive(false);
    Refresh();
}

void UIHUDMissionsBox::Refresh() {
    // A box on its way out keeps its last texts, and so does a Story box that has no story any
    // more.
    if (isActive && (type != BoxType::Story || data.story))
        Show(data.GetTitle(), data.GetProgress(), ShortPay(data.GetReward()));
}

void UIHUDMissionsBox::Show(std::string title, const BoxMissionData::Progress& progress, std::string pay) {
    const BoxMissionData::Look look = BoxMissionData::LookOf(type);
    const bool hasProgress = !progress.text.empty();
    GetObject().SetActive(true);
    icon->icon = chipIcon->icon = look.icon;
    icon->backing = look.backing;
    // Both bars are set whichever is visible, so PutAt can turn a whole box into a chip without a
    // refresh.
    for (const Ref<ProgressBar>& one : {bar, chipBar}) {
        platform::Show(one, hasProgress);
        one->fill = look.fill;
        one->MoveTo(progress.amount);
    }
    platform::Show(progressText, hasProgress);
    const bool endsWithWeek = EndsWithWeek();
    progressText->text =
        endsWithWeek ? Join(progress.text, " · ", LocaleManager::getLiteral("hud_weekday_4")) : progress.text;
    platform::Show(payText, !pay.empty());
    descriptionText->lines = hasProgress ? 1 : 2;
    // Keep a title of two lines away from the panel's edge.
    descriptionText->margin = Sides(0, hasProgress ? 0 : 10, 0, 0);
    const std::string how = type == BoxType::Narrativa
                                ? "\n" + Engine::Get()->narrativa->GetObjectiveDesc(data.narrativaObjective)
                                : "";
    // The tooltip repeats title, progress and pay, because a chip shows none of these texts.
    button->tooltip = Join(title, hasProgress ? "\n" : "", progress.text,
                           endsWithWeek ? "\n" + LocaleManager::getLiteral("goal_due") : "",
                           pay.empty() ? "" : "\n", pay, how);
    // The strings are moved from only here, since the tooltip above still reads them.
    payText->text = std::move(pay);
    descriptionText->text = std::move(title);
}

bool UIHUDMissionsBox::IsPaying() const {
    // After a success isActive is false while the rewards object stays on until ShowRewards ends;
    // a failed or normal exit never switches it on.
    return !isActive && rewards->GetObject().IsActiveSelf();
}

bool UIHUDMissionsBox::EndsWithWeek() const {
    return type == BoxType::Mission || data.areLessons;
}

bool UIHUDMissionsBox::IsChip() const {
    return chip->GetObject().IsActiveSelf();
}

void UIHUDMissionsBox::PutAt(vec2 place, bool asChip) {
    Widget& box = Box();
    box.margin = Sides(place.y, place.x, 0, place.x);
    box.width = asChip ? Length(38) : platform::fill;
    box.height = asChip ? 34 : 40;
    platform::Show(chip, asChip);
    platform::Show(whole, !asChip);
}

void UIHUDMissionsBox::OnClicked() {
    UIController& screens = *UIController::instance;
    const Game* const game = Game::instance.Get();
    // Without a running Game the camera isn't asked, and the click counts.
    if (screens.IsPauseActive() || screens.IsTherePopupVisible() ||
        (game && game->cameras && game->cameras->IsMovingCamera()))
        return;
    // UIMissions::FillData looks for this entry and selects its row.
    Ui::ShowScreen(JournalEntry{data});
}

// ---- Appearing and leaving.

void UIHUDMissionsBox::DoAnimationIn_New() {
    constexpr float aside = -16;  // design pixels
    Box().alpha = 0;
    Box().FadeTo(1, Style::notificationComes);
    Box().offset = vec2(aside, 0);
    Box().MoveTo(vec2(0), Style::notificationComes);
}

void UIHUDMissionsBox::Leave() {
    Box().FadeTo(0);
}

void UIHUDMissionsBox::DoAnimationOut_Fail() {
    isActive = false;
    Box().grey = true;
    Box().FadeTo(0, 2);  // seconds that it keeps its place
}

void UIHUDMissionsBox::DoAnimationOut_Normal() {
    isActive = false;
    Box().FadeTo(0);
}

void UIHUDMissionsBox::DoAnimationOut_Success(const Reward& reward) {
    // Cleared before the animation, so that a Refresh can't set the full bar back to the goal's
    // last progress.
    isActive = false;
    bar->MoveTo(1);
    rewards->init(*this, reward.money, reward.experience, reward.ideas);
}
