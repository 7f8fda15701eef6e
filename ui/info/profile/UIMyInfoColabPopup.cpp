/*
 * Shows what a collaborator's contract is or would be, and passes the player's decision on to
 * TeamDecisions. Show picks the person, fills the texts and sets the slider before it makes the
 * popup active; the handlers then work on vidstar_ and the slider. Buttons and keys lead to the
 * same handlers, each of which asks CanPress first. Renewal, holiday and firing are answered later
 * through a callback, while hiring takes effect at once. LeaveProfile closes both the popup and
 * the profile under it.
 */
#include "ui/info/profile/UIMyInfoColabPopup.h"

#include "characters/people/collaborators/TeamDecisions.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Collaborator_performance_feedback.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Text.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Slider.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/profile/UIMyInfoScreen.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/Moods.h"

using namespace platform;
using Texts = LocaleManager;

COMPONENT(UIMyInfoColabPopup, vidstarAvatar, vidstarName, currentMoodText, colabRelationNumber,
          maxWeekVideosText, salaryText, currentcontractDuration, textDynamicduration, vidstarLevel,
          channeltype, RelationImage, colabRelationfillImage, sliderContractDuration, buttonContrato,
          buttonVacaciones, buttonDespedir, closeButton, timeLeftRow)

static constexpr float daysAMonth = 31;

static Collaborators& Team() {
    return *Engine::Get()->collaborators;
}

void UIMyInfoColabPopup::Awake() {
    Listen(buttonContrato->clicked, [this] { OnButtonNuevoRenovar(); });
    Listen(buttonVacaciones->clicked, [this] { OnButtonVacaciones(); });
    Listen(buttonDespedir->clicked, [this] { OnButtonDespedir(); });
    Listen(closeButton->clicked, [this] { Close(); });
    Listen(sliderContractDuration->moved, [this](float months) { OnDurationSliderChanged(months); });
}

// These keys count only while the popup is enabled, unlike the clicks from Awake, which stay
// connected.
void UIMyInfoColabPopup::OnEnable() {
    // OnAction can come from the left mouse button too. A click on the contract button already
    // arrives through its own signal, so without this test a click elsewhere could hire or renew.
    ListenWhileEnabled(InputEventManager::OnAction, [this] {
        const bool isClick = Input::WasPressed(Input::MouseButton::Left);  // may be meant for another button
        if (!isClick) OnButtonNuevoRenovar();
    });
    ListenWhileEnabled(InputEventManager::OnAlt1, [this] { OnButtonDespedir(); });
    ListenWhileEnabled(InputEventManager::OnAlt2, [this] { OnButtonVacaciones(); });
}

// Counterpart of GamepadGUIController::Open in Show. It sits here because the popup is hidden in
// several ways, by Close, by LeaveProfile and after a declined firing.
void UIMyInfoColabPopup::OnDisable() {
    GamepadGUIController::Close(*this);
}

// The parent is needed later by LeaveProfile, to mark an action as pending.
void UIMyInfoColabPopup::Init(UIMyInfoScreen& parent) {
    parent_ = parent;
    Close();
}

// Does nothing while an alert is visible, so the popup stays where it is beneath it.
void UIMyInfoColabPopup::Close() {
    if (!Ui::IsTherePopupVisible()) GetObject().SetActive(false);
}

bool UIMyInfoColabPopup::IsHired() const {
    return bool(Team().GetContract(vidstar_->GetID()));
}

void UIMyInfoColabPopup::Show(VidstarController& vidstar) {
    if (&vidstar == Engine::Get()->vidstar.get()) return;
    // Has to be set first, because IsHired and the Refresh methods read it.
    vidstar_ = vidstar;
    // Only somebody without a contract can be refused; for the team the popup always opens, so
    // that they can be renewed or fired. On refusal the alert takes the popup's place.
    if (const std::string_view refusal = IsHired() ? "" : TeamDecisions::WhyNotHire(vidstar);
        !refusal.empty())
        return Ui::ShowAlertPopup(Texts::getLiteral(refusal, "name_npc", vidstar.name()));
    RefreshVidstarInfo();
    RefreshbuttonStates();
    // In months. The lesson on hiring fixes it at 1, otherwise the person's mood sets the limit.
    const int longest = Tutorial::IsActiveObjective(EObjective::ContratarColaborador)
                            ? 1
                            : Team().GetMaxcontractDuration(Team().GetCollaboratorMood(vidstar.GetID()));
    sliderContractDuration->high = float(longest);
    // Starts in the middle, rounded down to a whole month: a limit of 6 gives 3, a limit of 1
    // gives 1.
    sliderContractDuration->value = float((1 + longest) / 2);
    sliderContractDuration->interactable = longest > 1;
    // Called directly, so that the text fits the new value without relying on the slider to report
    // it.
    OnDurationSliderChanged(sliderContractDuration->value);
    GetObject().SetActive(true);
    GamepadGUIController::Open(*this, [this] { Close(); });
    Focus::Set(buttonContrato.Get());
    Tutorial::CompleteObjective(EObjective::AbrirContratoColaborador);
}

void UIMyInfoColabPopup::RefreshVidstarInfo() {
    const std::int64_t id = vidstar_->GetID();
    const auto contract = Team().GetContract(id);
    vidstarName->text = vidstar_->name();
    vidstarLevel->text = Join(Texts::getLiteral("_nivel"), " ", vidstar_->mainLevel);
    channeltype->text = Texts::getLiteral("channel_" + Lower(NameOf(Engine::GetChannelType())));
    ShowFace(*vidstarAvatar, vidstar_.Get());

    // Without a contract the friendship isn't looked up and the bar is full. With one, 45 percent
    // becomes 0.45 and is shown as 45; anything above 100 is held at 1.
    const DAO::Friend_data* friendship = contract ? FriendData::GetByVidstar(id) : nullptr;
    const float spirits = friendship ? std::min(FriendData::GetPercent(*friendship) / 100, 1.f) : 1;
    const MoodLook look = LookOf(Team().GetCollaboratorMood(id));
    colabRelationfillImage->value = spirits;
    colabRelationfillImage->fill = look.tone;
    colabRelationNumber->text = Texts::Percent(Join(std::lround(spirits * 100)));
    RelationImage->icon = std::string(look.icon);
    currentMoodText->text = Team().GetMoodLiteral(*vidstar_);

    // Depends on the person's level alone; a level without an entry shows 0 videos.
    const auto performance = Team().GetPerformanceFeedback(vidstar_->mainLevel);
    maxWeekVideosText->text = Texts::getLiteral("_manage_collab_performance_desc", "VideosCapPerWeek",
                                                ToText(performance ? performance->Videos_week : 0));
    // This is what a contract made now would cost. Somebody already hired may be paid differently,
    // so their text names both sums.
    const std::string salary = Texts::formatMoney(Team().CalculateSalaryLevel(*vidstar_), 0);
    salaryText->text = contract ? Texts::getLiteral("_salary_of_next_contract", "money", salary, "now",
                                                    Texts::formatMoney(contract->Salary, 0))
                                : Texts::getLiteral("_salary_per_week_", "money", salary);
    // Needs the namespace, because the member Show hides the free function of that name.
    platform::Show(timeLeftRow, bool(contract));
    if (contract) currentcontractDuration->text = Collaborators::TimeLeft(*contract);
}

void UIMyInfoColabPopup::RefreshbuttonStates() {
    const auto contract = Team().GetContract(vidstar_->GetID());
    buttonContrato->text =
        Texts::getLiteral(contract ? "_manage_collab_renew_button" : "_manage_collab_contract_button");
    // Holiday and firing make sense only with a contract, so both buttons vanish without one.
    // During a holiday they stay visible but are refused, with the reason.
    for (const Ref<Button>& button : {buttonVacaciones, buttonDespedir}) {
        button->GetObject().SetActive(bool(contract));
        AllowUnless(*button, RefuseIf(contract && contract->Is_on_vacation, "refused_holiday"));
    }
}

void UIMyInfoColabPopup::OnDurationSliderChanged(float value) {
    const auto months = std::int64_t(std::lround(value));
    textDynamicduration->text = Texts::getLiteral(months == 1 ? "_one_month" : "_months", "n", Join(months));
}

// Keys call the handlers directly, past the button, so its state has to be checked here. vidstar_
// is null until the first Show, and a visible alert blocks all three actions.
bool UIMyInfoColabPopup::CanPress(const Button& button) const {
    return vidstar_ && button.interactable && !Ui::IsTherePopupVisible();
}

// Hides the popup directly, since Close would refuse while an alert is visible. The flag is set
// before the profile is hidden, because UIMyInfoScreen clears it in Out.
void UIMyInfoColabPopup::LeaveProfile(bool isActionPending) {
    GetObject().SetActive(false);
    if (parent_ && isActionPending) parent_->accionColaboradorPendiente = true;
    Ui::HideScreen(EPopup::Stats);
}

void UIMyInfoColabPopup::OnButtonNuevoRenovar() {
    if (!CanPress(*buttonContrato)) return;
    // The slider counts months and TeamDecisions takes days: 3 months are 93 days. Less than one
    // month is raised to 31 days.
    const float days = std::max(daysAMonth, sliderContractDuration->value * daysAMonth);
    if (IsHired())
        return TeamDecisions::OfferRenewal(*vidstar_, days, [self = Ref<UIMyInfoColabPopup>(this)] {
            // The answer may come after the popup is gone, hence a Ref that is tested instead of a
            // bare this.
            if (self) self->LeaveProfile(false);
        });
    // Hiring waits for no answer, so the profile closes at once and, unlike after a renewal, with
    // an action pending.
    TeamDecisions::Hire(*vidstar_, days);
    LeaveProfile(true);
}

void UIMyInfoColabPopup::OnButtonVacaciones() {
    if (!CanPress(*buttonVacaciones)) return;
    TeamDecisions::OfferHoliday(*vidstar_, [self = Ref<UIMyInfoColabPopup>(this)] {
        if (self) self->LeaveProfile(false);
    });
}

void UIMyInfoColabPopup::OnButtonDespedir() {
    if (!CanPress(*buttonDespedir)) return;
    TeamDecisions::OfferFiring(*vidstar_, [self = Ref<UIMyInfoColabPopup>(this)](bool isFired) {
        if (!self) return;
        // Firing leaves an action pending and closes the profile; if the player declines, only the
        // popup goes and the profile stays open.
        isFired ? self->LeaveProfile(true) : self->GetObject().SetActive(false);
    });
}
