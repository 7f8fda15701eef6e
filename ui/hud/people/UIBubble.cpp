#include "ui/hud/people/UIBubble.h"

#include <algorithm>

#include "characters/camera/CameraMove.h"
#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/space/Space.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Panel.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/people/EmoticonInOut.h"
#include "ui/hud/people/StandsFor.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

COMPONENT(UIBubble, manager)

namespace {

// The pictures by the numbers in services/interface/Bubble.h; assets/ui/emoji.txt lists them.
constexpr std::string_view pictures[] = {
    "shop",  "course",    "happy", "idea",  "idea",       "idea",   "idea",  "idea",    "sad",
    "tired", "exhausted", "sleep", "tired", "video",      "hunger", "angry", "whistle", "shame",
    "work",  "finished",  "love",  "flirt", "heartbreak", "shop",   "box"};

}  // namespace

// ---- The reason for a bubble

struct UIBubble::Situation {
    int picture = -1;    // -1: nothing
    float lifetime = 3;  // seconds
    bool staysAsItIs = false;
};

UIBubble::Situation UIBubble::SituationOf(const PlayerStateManager& who) {
    using enum EPlayerStates;
    const VidstarController& vidstar = *who.vidstar;
    const bool isHome = Loader::IsInHouse(), isPlayer = &who == HudRules::Player();
    const bool isOwn = !who.isFriend && !who.isCollaborator;
    const Situation stays{.staysAsItIs = true};
    const auto engine = Engine::Get();
    const auto shy = [&](int picture) {
        return isPlayer ? Situation{picture, Random::Looks().Range(2.f, 4.f)} : stays;
    };

    switch (who.currentStateEnum) {
        case PS_AskDate:
        case PS_AskEngage:
        case PS_Gift:
        case PS_AskRelation:
            return shy(SPRITE_SHAME);
        case PS_Flirt:
            return shy(SPRITE_FLIRT);
        case PS_Talk:
            return stays;
        case PS_BedUse:
            return {SPRITE_SLEEPING};
        default:
            break;
    }
    if (isHome) {
        if (who.isCollaborator && who.currentAction == EPlayerActions::PA_StandAngry) return {SPRITE_BOOSTED};
        const auto video = engine->GetCurrentWorkingVideo(vidstar.GetID());
        const bool runsByItself =
            video && video->data && !video->data->Publish_asap && video->data->Automatic;
        if (video && video->status == VideoMaker::EState::WaitingNeeds) return {SPRITE_PARCEL};
        const bool hasCourse =
            who.isCollaborator && engine->courses && engine->courses->GetIsCoursePending(vidstar.GetID());
        const auto finished = engine->GetVideoToPublish(vidstar.GetID());
        if ((finished && finished->data->Automatic) || hasCourse) return {SPRITE_VIDEO_FINISH};
        if (runsByItself && !VideoMaker::CanCreateNewVideo(video->status)) return {SPRITE_VIDEO_WORKING};
    }
    if (vidstar.action() == VidstarAction::Coursing && !who.isFriend) return {SPRITE_COURSE};
    if (isHome) {
        if (isOwn && vidstar.energy() < 1) return {SPRITE_ENERGY_ZERO};
        if (isOwn && vidstar.energy() < 20) return {SPRITE_ENERGY_LOW};
        if (!who.isFriend && vidstar.hunger() < 20) return {SPRITE_HUNGRY};
    }
    if (!who.isFriend && (vidstar.motivation() < 20 || vidstar.social_life() < 20)) return {SPRITE_SAD};
    if (!isHome) return {};
    if (vidstar.action() == VidstarAction::CreateRecetaAuto) return {SPRITE_VIDEO_WORKING};
    if (vidstar.hasRecetaReady) return {SPRITE_VIDEO_FINISH};
    if (who.ModaSetCreation_IsShopping()) return {SPRITE_SHOPPING};
    if (who.ModaSetCreation_IsThinking()) return {SPRITE_VIDEO_WORKING};
    if (vidstar.hasModaSetReady) return {SPRITE_VIDEO_FINISH};
    if (IsDyeing(who.currentStateEnum)) return {SPRITE_VIDEO_WORKING};
    return {};
}

// ---- Updating the bubble in each frame

void UIBubble::Update() {
    const Engine* const engine = HudRules::RunningGame();
    if (!manager) manager = GetObject().FindComponentAbove<PlayerStateManager>();
    if (!engine || !manager || !manager->vidstar) return;
    const UIController& screens = *UIController::instance;
    const bool isCovered = MiniGameController::currentMiniGame || screens.IsScreenActive(EPopup::Selfie) ||
                           screens.IsScreenActive(EPopup::MiniGames);
    const auto& camera = CameraMove::instance;
    const float seen = camera ? camera->pairShot.ShareSeenOf(manager->GetObject()) : 1;
    if (panel_) panel_->alpha = !isCovered && IsInSight() ? seen : 0;
    if (engine->game_paused) return;
    once_ != -1 ? StepOnce(Time::Delta()) : StepConstant(Time::Delta());

    const Situation now = SituationOf(*manager);
    if (!now.staysAsItIs) {
        if (now.picture == -1)
            constant_ = -1;
        else
            SetConstantOnStep(now.picture, now.lifetime);
    }
    if (constant_ == -1 && once_ == -1 && !isAnimating_ && IsVisible(-1)) Hide({});
}

void UIBubble::SetConstantOnStep(int id, float lifetime) {
    if (id == constant_ || isAnimating_) return;
    constant_ = id;
    lifeLeft_ = lifetime_ = lifetime;
}

void UIBubble::StepConstant(float seconds) {
    if (isAnimating_ || constant_ == -1) return;
    if (IsVisible(constant_)) {
        lifeLeft_ -= seconds;
        if (lifeLeft_ >= 0) return;
        constant_ = -1;  // if the reason still exists, the bubble comes back at once
        Hide({});
    } else if (IsVisible(-1)) {
        Hide([this] {
            lifeLeft_ = lifetime_;
            Show(constant_);
        });
    } else {
        lifeLeft_ = lifetime_;
        Show(constant_);
    }
}

void UIBubble::StepOnce(float seconds) {
    if (isAnimating_) return;
    onceLeft_ -= seconds;
    if (onceLeft_ < 0) Hide([this] { once_ = -1; });
}

void UIBubble::SetOnce(int id, float lifetime) {
    once_ = id;
    onceLeft_ = lifetime;
    if (!IsVisible(-1)) return Show(id);
    Hide([this] { Show(once_); });
}

// ---- The bubble itself

static std::vector<Ref<Widget>> PanelsOfHud() {
    std::vector<Ref<Widget>> panels;
    if (const Ref<UIController>& screens = UIController::instance; screens && screens->canvasHUD)
        for (Panel* const panel : screens->canvasHUD->GetObject().FindComponents<Panel>())
            if (panel->surface == Surface::Hud) panels.emplace_back(*panel);
    return panels;
}

bool UIBubble::HasBubble() {
    if (bubble_) return true;
    if (!UISpawner::instance || !manager) return false;
    SceneObject& made = World::Get().Instantiate("Prefabs/Bubble", &UISpawner::instance->GetObject());
    bubble_ = made.GetComponent<Widget>();
    panel_ = made.Need("Panel").GetComponent<Widget>();
    icon_ = made.FindComponent<Icon>();
    emoticon_ = made.GetComponent<EmoticonInOut>();
    emoticon_->uibubble = *this;
    panel_->GetObject().AddComponent<StandsFor>().thing = [who = manager] {
        return who ? who->GetObject().FindComponent<TPlayer>() : nullptr;
    };
    Follower& follower = *made.FindComponent<Follower>();
    follower.target = HudRules::HeadOf(*manager);
    follower.isTaken = [panels = PanelsOfHud()](const Rect& box) {
        return std::ranges::any_of(panels, [&box](const Ref<Widget>& panel) {
            return panel && panel->IsVisible() && box.Overlaps(panel->GetRect());
        });
    };
    return true;
}

void UIBubble::Show(int id) {
    if (id < 0 || id >= int(std::size(pictures)) || !HasBubble()) return;
    shown_ = id;
    isAnimating_ = true;
    icon_->icon = std::string(pictures[id]);
    panel_->GetObject().SetActive(true);
    panel_->alpha = 1;
    emoticon_->emoticonIn();
}

void UIBubble::Hide(OnComplete callback) {
    callback_ = std::move(callback);
    isAnimating_ = true;
    if (!bubble_) return CompleteHide();
    emoticon_->emoticonOut();
}

void UIBubble::CompleteHide() {
    isAnimating_ = false;
    shown_ = -1;
    if (panel_) panel_->GetObject().SetActive(false);
    if (const OnComplete call = std::exchange(callback_, {})) call();
}

bool UIBubble::IsVisible(int id) const {
    return shown_ != -1 && (id == -1 || id == shown_);
}

// Returns whether the person's bubble may be seen. In the house, it is hidden while another camera than
// the main one is used, and while the person enters or leaves, is on a floor above the shown one, or is
// covered by a floor.
bool UIBubble::IsInSight() const {
    if (!Loader::IsInHouse()) return true;
    if (!HudRules::IsMainCameraActive()) return false;
    const EPlayerStates state = manager->currentStateEnum;
    if (state == EPlayerStates::PS_EnterHouse || state == EPlayerStates::PS_ExitHouse) return false;
    const int above = Game::instance->currentActiveFloor - manager->currentFloor;
    const Camera* const eye = Camera::Main();
    if (above <= 0 || !bubble_ || !eye) return above >= 0;
    const vec3 from = eye->GetObject().GetPosition(), way = HudRules::HeadOf(*manager).GetPosition() - from;
    return std::ranges::none_of(
        Space::CastAll({from, glm::normalize(way)}, glm::length(way)),
        [](const RayHit& hit) { return hit.object->GetComponent<TFloor>() != nullptr; });
}

void UIBubble::OnDisable() {
    if (bubble_) bubble_->GetObject().Destroy();
    bubble_ = panel_ = nullptr;
    callback_ = {};
    shown_ = -1;
    isAnimating_ = false;
}
