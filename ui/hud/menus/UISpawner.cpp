/*
 * Gives the rest of the game static calls that act on the one UISpawner that Awake stores in
 * `instance`; they do nothing on the screen while there is none. Round menus are picked from a
 * fixed set in which an inactive object means a free one, and comments boxes are copied from a
 * template. A mission ending takes several frames: ShowMissionComplete stores texts and callbacks,
 * and Update waits until the player rests, triggers the celebration, and plays the banner once the
 * animator is in it. The start callback runs then, and the end callback when the banner reports
 * that it is done.
 */
#include "ui/hud/menus/UISpawner.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/WhenAnotherGameBegins.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Panel.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/effects/MissionBanner.h"
#include "ui/hud/effects/TextUpFx.h"
#include "ui/hud/effects/UIExpParticlesFX.h"
#include "ui/hud/people/UIBoxRelacioStatus.h"
#include "ui/input/UIBoxCursorPad.h"
#include "ui/video/comments/UIBoxComments.h"
#include "world/objects/TObject.h"

using namespace platform;

COMPONENT(UISpawner, menus, uiExpParticles, uiBoxRelacioStatus, commentsBox, go_misison_complete)

Ref<UISpawner> UISpawner::instance;

namespace {

// Does nothing if there is no game, main camera or CameraMove, so menus can open and close without
// them.
void LetCameraMove(bool may) {
    const Game* const game = Game::instance.Get();
    if (!game || !game->cameras || !game->cameras->mainCamera) return;
    if (auto* const mover = game->cameras->mainCamera->GetObject().GetComponent<CameraMove>())
        mover->CanMoveCamera(may);
}

// Returns the pointer's place, in design pixels from the upper left corner.
vec2 PointerPlace() {
    // Without a cursor pad the middle of the screen serves as the pointer's place.
    if (!UIBoxCursorPad::instance) return Interface::GetSize() / 2.f;
    const vec3 fromBelow = UIBoxCursorPad::instance->ScreenPosition();
    // The flip from below to above happens in screen pixels, and only its result is divided by the
    // scale. At a height of 1080 and a scale of 1.5, a pointer 270 from below gives (1080 - 270) /
    // 1.5 = 540 from the top.
    return vec2(fromBelow.x, float(Screen::Size().y) - fromBelow.y) / Interface::GetScale();
}

// Design pixels kept free at the edges of the screen, and between a HUD button and its menu.
constexpr float side = 16;

// Returns the area in which menus may open: between the bars at the top and the bottom, and right of the
// goals if they are shown.
Rect RoomForMenus() {
    constexpr float top = 112, bottom = 100, goals = 288;
    const vec2 size = Interface::GetSize();
    const auto& screens = UIController::instance;
    const bool hasGoals = screens && screens->uiGame && screens->uiGame->goBoxMissions &&
                          screens->uiGame->goBoxMissions->NeedComponent<Widget>().IsVisible();
    const float left = hasGoals ? goals : side;
    // On a screen of 1280 x 720 with goals this gives x 288, y 112, width 1280 - 288 - 16 = 976
    // and height 720 - 112 - 100 = 508. Without goals x is 16 and the width 1248.
    return {left, top, size.x - left - side, size.y - top - bottom};
}

}  // namespace

void UISpawner::Awake() {
    instance = this;
    // CreateMenu takes an inactive menu as free, so each one has to start hidden.
    for (const auto& menu : menus) menu->GetObject().SetActive(false);
    if (uiBoxRelacioStatus) uiBoxRelacioStatus->GetObject().SetActive(false);
    if (go_misison_complete) go_misison_complete->GetObject().SetActive(false);
}

// ---- Round menus

int UISpawner::CreateMenu(vec3, const std::vector<MenuData>& items, UICircularMenu::OnItemClicked callback,
                          Ref<TObject> owner, std::string_view icon, bool isHudPos) {
    // On -1 the callback is dropped without being called, and a menu that is already open stays as
    // it is.
    if (items.empty() || !instance) return -1;
    const auto& menus = instance->menus;
    const auto free = std::find_if(menus.begin(), menus.end(),
                                   [](const auto& menu) { return !menu->GetObject().IsActive(); });
    if (free == menus.end()) {
        LogError("Menu null");
        return -1;
    }
    vec2 place = PointerPlace();
    Rect room = RoomForMenus();
    // A menu for a button of the HUD opens left of that button.
    if (const Control* const pressed = Focus::Get(); isHudPos && pressed) {
        const Rect box = pressed->GetRect();
        place = box.Centre();
        // Moves the right edge of the room to `side` before the button. With the button at x 1000
        // and the room at 16, the width is 1000 - 16 - 16 = 968, so the room ends at 984.
        room.width = box.x - side - room.x;
    }
    (*free)->GetObject().SetActive(true);
    (*free)->Create(place, room, items, std::move(callback), owner, icon);
    // If no option can be chosen, the menu is only a message, so the player may still move the camera.
    LetCameraMove(std::ranges::none_of(items, &MenuData::interactable));
    // The index in `menus` is the number that RemoveMenu and IsMenuOpen take.
    return int(free - menus.begin());
}

// Builds items whose id is the index of their title, so the callback gets that index. A title
// beyond the end of `clickable` passes false: three titles with {true} give ids 0, 1 and 2, of
// which only 0 is clickable.
int UISpawner::CreateMenu(vec3 position, const std::vector<std::string>& titles,
                          UICircularMenu::OnItemClicked callback, Ref<TObject> owner,
                          const std::vector<bool>& clickable) {
    std::vector<MenuData> items;
    for (int i = 0; i < int(titles.size()); ++i)
        items.emplace_back(titles[std::size_t(i)], i, i < int(clickable.size()) && clickable[std::size_t(i)]);
    return CreateMenu(position, items, std::move(callback), owner);
}

void UISpawner::RemoveMenu(int slot) {
    if (!instance) return;
    // Notes whether a menu was really open, so that a call that closes nothing leaves the camera
    // as it is.
    bool wasOpen = false;
    for (int i = 0; i < int(instance->menus.size()); ++i) {
        // A slot other than -1 that is out of range matches no menu, so nothing happens.
        if (slot != -1 && slot != i) continue;
        SceneObject& menu = instance->menus[std::size_t(i)]->GetObject();
        wasOpen |= menu.IsActive();
        menu.SetActive(false);
    }
    if (wasOpen) LetCameraMove(true);
}

bool UISpawner::IsMenuOpen() {
    return GetActiveMenu() != nullptr;
}
bool UISpawner::IsMenuOpen(int slot) {
    return instance && slot >= 0 && slot < int(instance->menus.size()) &&
           instance->menus[std::size_t(slot)]->GetObject().IsActive();
}
// If two menus are open, the one with the lower number is returned, whichever was opened first.
UICircularMenu* UISpawner::GetActiveMenu() {
    for (int i = 0; instance && i < int(instance->menus.size()); ++i)
        if (IsMenuOpen(i)) return instance->menus[std::size_t(i)].Get();
    return nullptr;
}

// ---- Boxes over people

void UISpawner::ShowRelationBox() {
    if (!instance || !instance->uiBoxRelacioStatus) return;
    instance->uiBoxRelacioStatus->CheckData();
    instance->uiBoxRelacioStatus->GetObject().SetActive(true);
}
void UISpawner::HideRelationBox() {
    if (instance && instance->uiBoxRelacioStatus) instance->uiBoxRelacioStatus->Dismiss();
}

// Returns null without an instance or a template, so callers check it. The copy is put under the
// spawner's own object, because ShowCommentsBox and Reset look for the boxes there.
Ref<UIBoxComments> UISpawner::CopyCommentsBox() {
    if (!instance || instance->commentsBox.empty()) return nullptr;
    SceneObject& copy = World::Get().Instantiate(instance->commentsBox, &instance->GetObject());
    const Ref<UIBoxComments> box = copy.FindComponent<UIBoxComments>();
    box->spawned = true;
    return box;
}
void UISpawner::ShowCommentsBox(DAO::Video& video, std::int64_t vidstarId) {
    if (!instance) return;
    for (const UIBoxComments* box : instance->GetObject().FindComponents<UIBoxComments>())
        if (box->WaitsFor(video)) return;  // its box is there already, and waited for a free computer
    if (const auto box = CopyCommentsBox()) box->Show(video, vidstarId);
}
void UISpawner::showTweetBox(std::string_view text, PlayerStateManager& character, float) {
    if (const auto box = CopyCommentsBox()) box->ShowTweet(text, character);
}
void UISpawner::Reset() {
    if (!instance) return;
    for (UIBoxComments* box : instance->GetObject().FindComponents<UIBoxComments>()) box->Hide();
}

// ---- Rewards that fly to the HUD

void UISpawner::StartExpFX(vec3 from, Done done, FXType type, Thing destination, bool down,
                           std::string_view text) {
    if (!instance || !instance->uiExpParticles) {
        // Without particles nothing will ever arrive, so `done` is called at once; otherwise
        // whatever the caller left to it would be lost.
        if (done) done();
        return;
    }
    // The text is passed on for `carisma` alone; other types get an empty one.
    instance->uiExpParticles->Add(type, from, destination, std::move(done), down, false,
                                  type == FXType::carisma ? text : std::string_view());
}
void UISpawner::LandGains() {
    if (instance && instance->uiExpParticles) instance->uiExpParticles->LandAll();
}
void UISpawner::StartGUIExpFX(Thing origin, Thing destination, FXType type, Done done) {
    if (instance && instance->uiExpParticles)
        instance->uiExpParticles->Add(origin, destination, type, std::move(done), false);
    else if (done)
        done();
}
void UISpawner::TextUpFX(Done done, FXType type, Thing destination, std::int64_t points,
                         bool ballgoToNumbers) {
    if (instance && instance->uiExpParticles)
        instance->uiExpParticles->AddTextUpFX(
            TextUpFx(type, std::move(done), destination, points, ballgoToNumbers));
    else if (done)
        done();
}

// ---- The banner of a finished mission, which appears when the player's character begins to celebrate

void UISpawner::ShowMissionComplete(std::string_view text, Done end, bool isSuccess, Done start,
                                    std::string_view title) {
    if (!instance || !instance->go_misison_complete) return;
    // Give the reward of the previous mission now, because the new mission takes its place.
    if (instance->missionStart_) std::exchange(instance->missionStart_, {})();
    instance->go_misison_complete->SetTexts(isSuccess ? title : "_mission_failed", text);
    instance->missionStart_ = std::move(start);
    instance->missionEnd_ = std::move(end);
    instance->isMissionWaiting_ = isSuccess;
    // Ends the wait for the previous mission's celebration. If it stayed true, Update could play
    // the banner with the new texts before the player has celebrated for them.
    instance->isCelebrating_ = false;
}

// Celebrates at once with the given character, without waiting for rest as Update does. Without a
// character the mission is queued through ShowMissionComplete, and the banner appears over the
// player later.
void UISpawner::ForceCelebrationAnimation(PlayerStateManager* character, std::string_view text,
                                          bool isSuccess, std::string_view title) {
    if (!character) return ShowMissionComplete(text, {}, true, {}, "_mission_completed");
    character->TriggerCelebrateDone();
    if (!instance || !instance->go_misison_complete) return;
    instance->go_misison_complete->SetTexts(isSuccess ? title : "_mission_failed", text);
    // The empty callback keeps the end of this banner from calling `missionEnd_`, which belongs to
    // a mission from ShowMissionComplete.
    instance->go_misison_complete->Play(*character, {});
}

bool UISpawner::IsBannerShown() {
    return instance && instance->go_misison_complete && instance->go_misison_complete->panel->IsVisible();
}

// Drops both callbacks without calling them, so that no reward from the old game is given in the
// new one, and clears every flag that Update acts on.
void UISpawner::ForgetMission() {
    if (!instance) return;
    instance->missionStart_ = instance->missionEnd_ = {};
    instance->isMissionWaiting_ = instance->isCelebrating_ = instance->isLevelWaiting_ = false;
    if (instance->go_misison_complete) instance->go_misison_complete->Forget();
}

void UISpawner::MissionCompleteAnimation() {
    if (instance && instance->missionEnd_) instance->missionEnd_();
}

// Only sets a flag, so several calls before the next rest lead to a single cheer.
void UISpawner::CheerForLevel() {
    if (instance) instance->isLevelWaiting_ = true;
}

void UISpawner::Update() {
    if (!isMissionWaiting_ && !isCelebrating_ && !isLevelWaiting_) return;
    const Engine* const engine = HudRules::RunningGame();
    PlayerStateManager* const player = HudRules::Player();
    // While the game is paused or has no player the flags are kept, so the celebration is put off
    // and not lost.
    if (!engine || engine->game_paused || !player) return;
    const bool isAtRest = player->currentStateEnum == EPlayerStates::PS_Idle &&
                          player->currentState->IsBodyAtRest("idle");  // a walking character can't cheer
    // The level goes first, and the return leaves a waiting mission for a later rest, so that two
    // celebrations are never triggered in one frame. `exchange` runs only at rest, so the flag
    // survives until then.
    if (isAtRest && std::exchange(isLevelWaiting_, false)) return player->TriggerCelebrateLevel();
    if (isMissionWaiting_ && isAtRest) {
        // This only asks for the celebration. The banner waits in the branch below until the
        // animator has reached it.
        player->TriggerCelebrateDone();
        isMissionWaiting_ = false;
        isCelebrating_ = true;
    } else if (isCelebrating_ && player->root_animator_player() &&
               player->root_animator_player()->IsIn("anim_stand_target_done")) {
        isCelebrating_ = false;
        go_misison_complete->Play(*player, [] { MissionCompleteAnimation(); });
        // The callback is emptied before it is called, so if it shows the next mission itself,
        // ShowMissionComplete doesn't call it a second time.
        if (missionStart_) std::exchange(missionStart_, {})();
    }
}

// Made during static initialization, before there is a spawner; ForgetMission therefore checks
// `instance` when it is called.
static const DAO::WhenAnotherGameBegins forget([] { UISpawner::ForgetMission(); });
