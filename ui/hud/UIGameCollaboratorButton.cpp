#include "ui/hud/UIGameCollaboratorButton.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/CommissionVideos.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/Courses.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/Moods.h"

using namespace platform;
using State = UIGameCollaboratorButton::VidstarBoxState;

COMPONENT(UIGameCollaboratorButton, button, avatar, selectedImage, badge)

namespace {

constexpr std::string_view badges[] = {"travel", "check", "clock", "", "shop", "box", ""};
constexpr std::string_view doings[] = {
    "hud_team_holiday", "hud_team_ready", "hud_team_busy", "", "hud_team_shops", "", ""};
static_assert(std::size(badges) == EnumCount<State>() && std::size(doings) == EnumCount<State>());

std::string WhatIsMissing(const VidstarController& who) {
    const auto video = Engine::Get()->GetCurrentWorkingVideo(who.GetID());
    return video ? CommissionVideos::WhatIsMissing(*video).Title() : "";
}

bool IsOnVacation(const VidstarController& who) {
    return Engine::Get()->collaborators->IsOnVacation(who.GetID());
}

}  // namespace

void UIGameCollaboratorButton::Awake() {
    Listen(button->clicked, [this] { OnSelectButton(); });
    Listen(InputEventManager::OnPlayerChange, [this](int index) {
        if (index == index_) OnSelectButton();
    });
    // Listen also while the HUD is hidden, because a new portrait can arrive then, too.
    Listen(Message<EventVidstarPhotoUpdate>(), [this](const EventVidstarPhotoUpdate& e) {
        if (vidstar_ && e.vidstar == vidstar_.Get()) ShowFace(*avatar, vidstar_.Get());
    });
}

void UIGameCollaboratorButton::OnEnable() {
    ListenWhileEnabled(Message<Event_CollaboratorContractChange>(), [this](const auto&) { UpdateBadge(); });
    CallRepeatedly(1, 1, [this] { UpdateBadge(); }, "badge");
}
void UIGameCollaboratorButton::OnDisable() {
    CancelCalls();
}

void UIGameCollaboratorButton::Init(int index, VidstarController* vidstar, UIUserInfo&) {
    index_ = index;
    vidstar_ = vidstar;
    GetObject().SetActive(true);
    avatar->icon = vidstar ? "person" : "plus";  // a free place
    ShowFace(*avatar, vidstar);
    UpdateBadge();
}
void UIGameCollaboratorButton::Clear() {
    vidstar_ = nullptr;
    ShowFace(*avatar, nullptr);
    GetObject().SetActive(false);
}

void UIGameCollaboratorButton::UpdateSelectState(std::int64_t selectedId) {
    const bool isHere = vidstar_ && Game::instance->GetPlayerFromId(vidstar_->GetID());
    selectedImage->alpha = isHere && vidstar_->GetID() == selectedId ? 1 : 0;
    button->interactable = isHere && !IsOnVacation(*vidstar_);
}

// ---- What the person is doing, or waiting for

UIGameCollaboratorButton::Waits UIGameCollaboratorButton::FindWhatWaits() const {
    const auto engine = Engine::Get();
    const std::int64_t id = vidstar_->GetID();
    if (engine->GetVideoToPublish(id)) return Waits::Video;
    if (engine->courses->GetIsCoursePending(id)) return Waits::Course;
    return vidstar_->hasModaSetReady ? Waits::Outfit : Waits::Nothing;
}

State UIGameCollaboratorButton::FindState() const {
    if (!vidstar_ || !HudRules::RunningGame()) return State::Nothing;
    using EState = VideoMaker::EState;
    const auto engine = Engine::Get();
    const std::int64_t id = vidstar_->GetID();
    const auto character = Game::instance->GetPlayerFromId(id, true);
    const bool isTeam = character && character->isCollaborator;
    if (isTeam && IsOnVacation(*vidstar_)) return State::InVacations;
    if (FindWhatWaits() != Waits::Nothing) return State::VideoEnded;
    const auto video = engine->GetCurrentWorkingVideo(id);
    const bool isOnLater =
        character && character->IsMainPlayer() && character->currentOrder != EOrderActions::OA_CreateVideo;
    if (video && !isOnLater && (video->status == EState::Recording || video->status == EState::Editing))
        return State::Working;
    if (video && video->status == EState::WaitingNeeds) return State::Waiting;
    if (vidstar_->action() == VidstarAction::Coursing) return State::Working;
    if (character && character->ModaSetCreation_IsShopping()) return State::Shopping;
    if (character && character->ModaSetCreation_IsThinking()) return State::Working;
    return isTeam ? State::Mood : State::Nothing;
}

void UIGameCollaboratorButton::UpdateBadge() {
    const State state = FindState();
    using Mood = Collaborators::Mood;
    const Mood mood = state == State::Mood
                          ? Engine::Get()->collaborators->GetCollaboratorMood(vidstar_->GetID())
                          : Mood::Happy;
    const std::string_view icon = state == State::Mood ? LookOf(mood).icon : badges[int(state)];
    if (mood == Mood::Angry) {  // the badge pulses once a second
        badge->scale = 1.35f;
        badge->ScaleTo(1, .5f);
    }
    if (state != State::Nothing) button->interactable = state != State::InVacations;
    if (!vidstar_) {
        button->tooltip = LocaleManager::getLiteral("hud_team_free");
    } else if (HudRules::RunningGame()) {  // otherwise the person may belong to a game that is over
        const std::string doing = state == State::Mood
                                      ? Engine::Get()->collaborators->GetMoodLiteral(*vidstar_)
                                  : state == State::Waiting ? WhatIsMissing(*vidstar_)
                                                            : LocaleManager::getLiteral(doings[int(state)]);
        button->tooltip = doing.empty() ? vidstar_->name() : Join(vidstar_->name(), "\n", doing);
    }
    badge->GetObject().SetActive(!icon.empty());
    badge->icon = std::string(icon);
    badge->fill = state == State::VideoEnded ? Style::good : Style::white;
    avatar->alpha = state == State::InVacations ? .5f : 1;
}

// ---- Clicking on the portrait

void UIGameCollaboratorButton::OnSelectButton() {
    const auto& screens = UIController::instance;
    // A screen that is still opening counts, too: after a double click, it would open again, but empty.
    if (!HudRules::RunningGame() || !vidstar_ || screens->IsSomeScreenOpen() ||
        screens->IsTherePopupVisible() || !Loader::IsInHouse() || IsOnVacation(*vidstar_))
        return;
    Engine::Get()->SelectVidstarAt(index_);
    const auto character = Game::instance->GetPlayerInSceneWithId(vidstar_->GetID());
    if (!character || !HudRules::IsMainCameraActive()) return;
    Ui::CloseMenus();  // the camera would move away from an open menu
    HudRules::GoAndLookAt(*character);
    OpenWhatWaits();
}

void UIGameCollaboratorButton::OpenWhatWaits() {
    const std::int64_t id = vidstar_->GetID();
    switch (FindWhatWaits()) {
        case Waits::Video:
            Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_Video);
            return UIController::instance->ShowVideoResult(Engine::Get()->GetVideoToPublish(id).get());
        case Waits::Course:
            return Ui::ShowScreen(FinishedCourse{id});
        case Waits::Outfit:
            return vidstar_->ShowFinishedOutfit();
        case Waits::Nothing:
            return;
    }
}
