#include "ui/hud/actions/UIGameBoxAction.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Video.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Panel.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/info/UITime.h"
#include "ui/input/GamepadGUIController.h"
#include "world/objects/HouseRules.h"

using namespace platform;
using enum EOrderActions;

COMPONENT(UIGameBoxAction, panel, button, mark)

namespace {

// `comes` and `goes` are in seconds, `perSecond` is in design pixels per second.
constexpr float comes = .22f, goes = .14f, perSecond = 800;

// Similar orders share a picture; assets/ui/emoji.txt lists the pictures.
std::string IconOf(const OrderQueue& order) {
    std::string name(NameOf(order.order));
    if (order.order == OA_Job && order.jobData && order.jobData->work &&
        order.jobData->work->Key == "work_title_8")
        return "OA_Study";
    if (name == "OA_DanceFloor") return "OA_Dance";
    if (name == "OA_VideoOutside") return "OA_CreateVideo";
    for (const std::string_view family :
         {"OA_HouseCocina", "OA_PlayMusic", "OA_CreateModaSet", "OA_HouseModa"})
        if (name.starts_with(family)) return std::string(family);
    return name;
}

// Returns the key of the text that says why the order can't be cancelled; empty if there is none.
std::string_view WhyFixed(EOrderActions kind) {
    return kind == OA_ClothingPreparty ? "hud_order_dress"
           : kind == OA_GoParty        ? "refused_plans_title"
           : kind == OA_PartyInvite    ? "refused_party_title"
                                       : "";
}

bool IsPopupOpen() {
    return UIController::instance && UIController::instance->IsTherePopupVisible();
}
void LeavePanel() {
    const auto& navigator = GamepadGUIController::instance;
    if (navigator && UIController::instance && UIController::instance->uiGame)
        navigator->EndPanel(UIController::instance->uiGame->uiActionsPanel.Get());
}
bool IsCurrent(const PlayerStateManager& player, int order) {
    return player.currentOrderQueue && player.currentOrderQueue->id == order;
}
void GiveUp(int order) {
    PlayerStateManager* const player = HudRules::Player();
    if (!player) return;
    const bool isCurrent = IsCurrent(*player, order);
    player->GiveUpAction(order);
    // Don't change the state of a player who is entering or leaving the house.
    const EPlayerStates state = player->currentStateEnum;
    const bool isAtTheDoor = state == EPlayerStates::PS_EnterHouse || state == EPlayerStates::PS_ExitHouse;
    if (isCurrent && !isAtTheDoor) player->ChangeState(EPlayerStates::PS_None);
    SoundManager::playSound("cancelar_tarea");
    LeavePanel();
}
// Returns whether the player is making an interview or a vlog away from home.
bool IsOutsideVideo() {
    const auto engine = Engine::Get();
    const auto video = engine ? engine->pendingWorkingVideoMaker : nullptr;
    return !Loader::IsInHouse() && video && IsAboutStar(video->videoType);
}

}  // namespace

void UIGameBoxAction::Awake() {
    Listen(button->clicked, [this] { OnClicked(); });
}

EOrderActions UIGameBoxAction::Kind() const {
    return order_ ? order_->order : OA_None;
}
bool UIGameBoxAction::IsPaused() const {
    return order_ && !order_->isActive;
}

// ---- Showing, moving and removing the box

void UIGameBoxAction::Show(std::shared_ptr<OrderQueue> order, int slot) {
    order_ = std::move(order);
    index = order_->id;
    slot_ = slot;
    isMoving_ = true;
    button->icon = IconOf(*order_);
    button->grey = IsPaused();
    ShowMark(Mark::None);
    activeFX(false);
    panel->GetObject().SetActive(true);
    panel->offset = vec2(-step, -step * float(slot));
    panel->alpha = 0;
    panel->scale = 1;
    panel->FadeTo(1, comes);
    panel->MoveTo(vec2(0, -step * float(slot)), comes, Ease::OutBack, [this] { isMoving_ = false; });
    SoundManager::playSound("nueva_tarea");
}

void UIGameBoxAction::SetSlot(int slot) {
    if (slot == slot_) return;
    slot_ = slot;
    isMoving_ = true;
    const vec2 to(0, -step * float(slot));
    panel->MoveTo(to, glm::distance(panel->offset.Get(), to) / perSecond, Ease::Linear,
                  [this] { isMoving_ = false; });
}

void UIGameBoxAction::Leave() {
    isMoving_ = true;
    ShowMark(Mark::None);
    panel->FadeTo(0, goes);
    panel->ScaleTo(.7f, goes, Ease::InQuad, [this] { Disable(); });
}

void UIGameBoxAction::Disable() {
    order_ = nullptr;
    index = -1;
    isMoving_ = false;
    panel->GetObject().SetActive(false);
}

void UIGameBoxAction::activeFX(bool active) {
    panel->edge = active ? Style::teal : Tone();
    panel->edgeWidth = active ? 4 : -1;
}

// ---- The mark on the box

// Returns the key of the text that says what the order waits for; empty if it can go on.
std::string_view UIGameBoxAction::WhatItWaitsFor() const {
    PlayerStateManager* const player = HudRules::Player();
    if (!player || !order_) return "";
    if (const std::string_view what = VideoOrder::WhatItWaitsFor(*player, *order_); !what.empty())
        return what;
    if (Kind() != OA_CreateVideo && !order_->waitsForEvent) return "";
    if (IsOutsideVideo()) return "hud_order_at_home";
    if (HudRules::IsFixed(Kind()))
        return HouseRules::WhyNotNow() ? "refused_party_title" : "refused_plans_title";
    const bool isGoingOut =
        player->IsOrderEnqueued(OA_ClothingPreparty) || player->IsOrderEnqueued(OA_GoParty);
    return isGoingOut ? "refused_plans_title" : "";
}

UIGameBoxAction::Mark UIGameBoxAction::ChooseMark() const {
    const EOrderActions kind = Kind();
    if (HudRules::IsFixed(kind)) return IsPaused() ? Mark::Waits : Mark::None;
    if (IsPaused()) return WhatItWaitsFor().empty() ? Mark::Play : Mark::Waits;
    if (OrderKind::Of(kind).whenStopped != OrderKind::Paused) return Mark::Close;
    if (kind == OA_Course) return Mark::Pause;
    const auto engine = Engine::Get();
    const auto video = engine ? engine->GetMyVidstarWorkingVideo() : nullptr;
    const bool needsPartner = video && video->videoType == VideoType::Duet;
    return kind == OA_WaitVideo || needsPartner ? Mark::None : Mark::Pause;
}

void UIGameBoxAction::Update() {
    if (IsFree() || isMoving_) return;
    const Mark usual = ChooseMark();
    // During a lesson, orders can be resumed, but not paused or cancelled.
    const bool isTaught = Tutorial::IsRunning() && usual != Mark::Play;
    const Mark now = isTaught ? Mark::None : usual;
    if (now != mark_ || (now == Mark::Waits && WhatItWaitsFor() != waitsFor_)) ShowMark(now);
    const PlayerStateManager* const player = HudRules::Player();
    // An order rests if it is paused, if it waits until a lesson is over, or if it depends on somebody else.
    const bool isHeld = player && !player->IsDue(order_);
    const bool rests = isHeld || (usual == Mark::None && !HudRules::IsFixed(Kind()));
    button->grey = rests;
    panel->alpha = rests ? .85f : 1;
    activeFX(slot_ == 0 && !rests);
}

void UIGameBoxAction::ShowMark(Mark shown) {
    static constexpr std::string_view glyphs[] = {"", "", "close", "pause", "play"};
    static constexpr std::string_view tips[] = {"", "", "hud_order_cancel", "hud_order_pause",
                                                "hud_order_resume"};
    mark_ = shown;
    waitsFor_ = shown == Mark::Waits ? WhatItWaitsFor() : "";
    mark->GetObject().SetActive(!glyphs[int(shown)].empty());
    mark->icon = std::string(glyphs[int(shown)]);
    button->onlyExplains = shown == Mark::None || shown == Mark::Waits;
    const bool isGivenUp = OrderKind::Of(Kind()).whenStopped == OrderKind::GivenUp;
    HudRules::SetTooltip(*button, shown == Mark::Waits                          ? waitsFor_
                                  : shown == Mark::Close && isGivenUp           ? "hud_order_give_up"
                                  : shown == Mark::Pause && Kind() == OA_Course ? "hud_order_pause_course"
                                  : shown == Mark::Pause && IsOutsideVideo()    ? "hud_order_cancel"
                                  : shown == Mark::None                         ? WhyFixed(Kind())
                                                                                : tips[int(shown)]);
    if (waitsFor_.empty()) return;  // there is no player between two scenes, and nothing to wait for
    if (std::string why = VideoOrder::WhyItWaits(*HudRules::Player(), *order_); !why.empty())
        button->tooltip = std::move(why);
}

// ---- What a click does

void UIGameBoxAction::OnClicked() {
    // Ignore the second click of a double click on pause or play, because it would undo the first one.
    if (mark_ == Mark::Pause || mark_ == Mark::Play) Pointer::EndClicks();
    if (mark_ == Mark::Close) OnButtonCancelOrderClicked();
    if (mark_ == Mark::Pause) OnButtonPauseClicked();
    if (mark_ == Mark::Play) OnButtonResumClicked();
}

void UIGameBoxAction::OnButtonCancelOrderClicked() {
    PlayerStateManager* const player = HudRules::Player();
    if (!player || IsFree() || IsPopupOpen() || Tutorial::IsRunning() || HudRules::IsFixed(Kind())) return;
    if (IsCurrent(*player, index) && Kind() == OA_Job)
        return UITime::AskToLeaveJob([order = index] { GiveUp(order); });
    if (!player->IsInventing(Kind())) return GiveUp(index);
    Ui::AskBeforeLoss(LocaleManager::getLiteral("hud_confirm_give_up"),
                      LocaleManager::getLiteral("setup_give_up"), LocaleManager::getLiteral("_keep_working"),
                      [order = index](bool accepted) {
                          if (accepted) GiveUp(order);
                      });
}

void UIGameBoxAction::OnButtonPauseClicked() {
    PlayerStateManager* const player = HudRules::Player();
    const auto engine = Engine::Get();
    const EOrderActions kind = Kind();
    if (!player || !engine || IsPopupOpen() || Tutorial::IsRunning()) return;
    if (kind != OA_GoExam && kind != OA_VideoOutside && HudRules::IsFixed(kind)) return;
    if (kind == OA_Course) return OnButtonCancelOrderClicked();
    if (kind == OA_CreateVideo && IsOutsideVideo()) {
        engine->CancelCurrentWorkingVideo(engine->vidstar->GetID());
        return OnButtonCancelOrderClicked();
    }
    player->PauseCurrentAction(index);
    LeavePanel();
}

void UIGameBoxAction::OnButtonResumClicked() {
    PlayerStateManager* const player = HudRules::Player();
    if (!player || IsPopupOpen() || !WhatItWaitsFor().empty()) return;
    const EOrderActions kind = Kind();
    const bool isThere = player->currentOrder == kind || player->is_action_in_queue(kind);
    isThere ? player->ResumAction(index) : player->TriggerOrderCancelled(index);
    LeavePanel();
}
