#include "ui/hud/UIGameBoxMobile.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;
using enum TechnologyDAO::EMobiles;

COMPONENT(UIGameBoxMobile, place, frame, textDate, textTime, buttonAgenda, buttonNews, buttonSelfie,
          buttonFriends, buttonSocial)

namespace {

constexpr float buttonsChange = .35f, staysUp = .25f;  // seconds
constexpr std::string_view sinking = "sinking";

constexpr Tone phoneCases[] = {Tone(0xF08A34), Style::ink, Style::white, Style::teal};
static_assert(std::size(phoneCases) == EnumCount<TechnologyDAO::EMobiles>());

}  // namespace

void UIGameBoxMobile::Awake() {
    const auto opens = [this](const Ref<Control>& button, void (UIGameBoxMobile::*open)()) {
        Listen(button->clicked, [this, open] { (this->*open)(); });
    };
    opens(buttonAgenda, &UIGameBoxMobile::OpenAgendaButton);
    opens(buttonNews, &UIGameBoxMobile::OpenNewsButton);
    opens(buttonSelfie, &UIGameBoxMobile::OpenSelfieButton);
    opens(buttonFriends, &UIGameBoxMobile::OpenFriendsButton);
    opens(buttonSocial, &UIGameBoxMobile::OpenNetworkButton);
    Listen(Game::eventLoadingCompleted, [this] { initialized_ = false; });
}

void UIGameBoxMobile::OnEnable() {
    initialized_ = false;
    place->alpha = 0;
    Open(false);  // the phone may have been half raised when the HUD was hidden
    restsAt_ = Input::PointerPosition();
}

void UIGameBoxMobile::StartInGame() {
    initialized_ = true;
    shownMinute_ = shownDay_ = -1;
    if (const auto best = TechnologyDAO::GetBestMobile(); best != Nokia)
        HudRules::TellStoryOfPhone(int(best));
    CancelCalls("buttons");
    CallRepeatedly(0, buttonsChange, [this] { UpdateButtons(); }, "buttons");
}

void UIGameBoxMobile::Update() {
    if (!HudRules::RunningGame()) return;
    if (!initialized_) StartInGame();
    UpdateClock();
}

void UIGameBoxMobile::UpdateClock() {
    const auto engine = Engine::Get();
    constexpr int paused = 24 * 60;
    const int minute = engine->game_paused ? paused : Clock::Minutes(engine->current_day);
    if (minute != shownMinute_)
        textTime->text = minute == paused ? LocaleManager::getLiteral("pause_short") : Clock::Text(minute);
    shownMinute_ = minute;
    const int day = int(std::floor(engine->current_day));
    if (engine->game_paused || day == shownDay_) return;
    shownDay_ = day;
    textDate->text = LocaleManager::formatDate(engine->current_day, "default");
}

void UIGameBoxMobile::UpdateButtons() {
    const Game* const game = HudRules::OpenGame();
    if (!game) return;
    const TechnologyDAO::EMobiles best = TechnologyDAO::GetBestMobile();
    frame->edge = phoneCases[int(best)];
    if (Tutorial::IsRunning()) {
        buttonSelfie->interactable = Tutorial::IsActiveObjective(EObjective::AbreSelfie);
        return;
    }
    const bool isAtHome = Loader::IsInHouse() && !game->IsPartyOn();
    const Refusal isOut = RefuseIf(!isAtHome, "refused_phone_shortcut");
    AllowUnless(*buttonFriends, isOut, "hud_phone_friends");
    AllowUnless(*buttonNews, isOut, "hud_phone_news");
    AllowUnless(*buttonAgenda, isOut, "hud_phone_agenda");
    const PlayerStateManager* const player = HudRules::Player();
    const bool isBusy = !player || player->currentAction != EPlayerActions::PA_None;
    AllowUnless(*buttonSelfie,
                best != Iphone && best != Samsung ? RefuseIf(true, "refused_phone_selfie")
                                                  : RefuseIf(isBusy, "refused_selfie_busy"),
                "hud_phone_selfie");
    const bool hasWall = best != Nokia || Tutorial::IsActiveObjective(EObjective::AbreMuro);
    AllowUnless(*buttonSocial, isOut ? isOut : RefuseIf(!hasWall, "refused_phone_wall"), "hud_phone_wall");
}

// ---- Raising the phone when the pointer comes

void UIGameBoxMobile::Open(bool open) {
    place->ignoresPointer = !open;
    place->FadeTo(open ? 1 : 0, Style::popupComes);
    place->MoveTo(vec2(0, open ? 0 : 16), Style::popupComes);
}
void UIGameBoxMobile::OnPointerEnter(PointerEvent& event) {
    if (event.position == restsAt_) return;
    CancelCalls(sinking);
    if (!HudRules::DoesTutorialHidePhone()) Open(true);
}
void UIGameBoxMobile::OnPointerExit(PointerEvent&) {
    CallLater(staysUp, [this] { Open(false); }, sinking);
}

// ---- Opening the pages of the phone

void UIGameBoxMobile::OpenAgendaButton() {
    HudRules::TakePhone(HudRules::PhonePage::Agenda);
    Tutorial::CompleteObjective(EObjective::AbreFiestas);
}
void UIGameBoxMobile::OpenNewsButton() {
    HudRules::TakePhone(HudRules::PhonePage::Notifications);
}
void UIGameBoxMobile::OpenSelfieButton() {
    const PlayerStateManager* const player = HudRules::Player();
    if (!player || player->currentAction != EPlayerActions::PA_None) return;
    HudRules::TakePhone(HudRules::PhonePage::Selfie);
    Tutorial::CompleteObjective(EObjective::AbreSelfie);
}
void UIGameBoxMobile::OpenFriendsButton() {
    HudRules::TakePhone(HudRules::PhonePage::Friends);
}
void UIGameBoxMobile::OpenNetworkButton() {
    HudRules::TakePhone(HudRules::PhonePage::Wall);
    Tutorial::CompleteObjective(EObjective::AbreMuro);
}
