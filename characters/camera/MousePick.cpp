#include "characters/camera/MousePick.h"

#include <algorithm>

#include "characters/camera/CameraMove.h"
#include "characters/camera/FadeObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/input/Input.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Utils.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"
#include "world/objects/IInteractable.h"
#include "world/objects/TActionObject.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/ways/TFloor.h"
#include "world/objects/ways/TStairs.h"

using namespace platform;

COMPONENT(MousePick, cam, mask)

// Removes all hits on things in the scene until all parts of the game know that it is loaded, because a click
// before that could be lost. A script's click waits instead.
static void WaitForTheScene(std::vector<Pointer::Hit>& hits) {
    static bool isReady = true;
    static const Subscription hears = Game::eventLoadingCompleted.Subscribe([] { isReady = true; });
    if (!Game::instance) return;
    if (!Game::instance->loaded || Game::instance->loading) isReady = false;
    if (!isReady) std::erase_if(hits, [](const Pointer::Hit& hit) { return !hit.isInterface; });
}

void MousePick::Awake() {
    if (!cam) cam = GetObject().GetComponent<Camera>();
    constexpr int afterThings = 11;
    static const bool isKnown = (Pointer::AddFinder(afterThings,
                                                    [](vec2, auto& hits) {
                                                        WaitForTheScene(hits);
                                                        LookThroughTheFaded(hits);
                                                        LookThroughStairs(hits);
                                                    }),
                                 true);
    (void)isKnown;
}
void MousePick::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnAction, [this] { Action(); });
}
void MousePick::OnDisable() {
    if (Engine::Get()) currentTObject = nullptr;
}

vec2 MousePick::CursorPosition() {
    if (!InputEventManager::IsGamePadControlled || !UIBoxCursorPad::instance) return Input::PointerPosition();
    const vec3 fromBelow = UIBoxCursorPad::instance->ScreenPosition();
    return {fromBelow.x, float(Screen::Size().y) - fromBelow.y};
}

// Returns the thing that was hit, or the person who holds it, because a book covers half of its reader.
TObject* MousePick::ThingOf(const Pointer::Hit& hit) {
    if (TObject* const thing = hit.object->FindComponentAbove<TObject>()) return thing;
    const auto* const holder = hit.object->FindComponentAbove<PlayerStateManager>();
    return holder ? holder->GetObject().FindComponent<TPlayer>() : nullptr;
}

static bool IsSeenThrough(const TObject& thing) {
    const FadeObject* fades = thing.GetObject().GetComponent<FadeObject>();
    return fades && fades->isOverlapingPlayer;
}

void MousePick::LookThroughTheFaded(std::vector<Pointer::Hit>& hits) {
    if (!CameraMove::instance || !CameraMove::instance->pairShot.IsNear()) return;
    std::erase_if(hits, [](const Pointer::Hit& hit) {
        for (const SceneObject* at = hit.isInterface ? nullptr : hit.object.Get(); at; at = at->GetParent())
            if (CameraMove::instance->pairShot.ShareSeenOf(*at) == 0) return true;
        return false;
    });
}

void MousePick::LookThroughStairs(std::vector<Pointer::Hit>& hits) {
    if (hits.empty() || hits.front().isInterface) return;
    const TObject* stairs = dynamic_cast<TStairs*>(ThingOf(hits.front()));
    if (!stairs || !IsSeenThrough(*stairs)) return;
    const auto beyond = std::ranges::find_if(hits, [&](auto& hit) { return ThingOf(hit) != stairs; });
    if (beyond == hits.end()) return;
    TObject* thing = ThingOf(*beyond);
    if (dynamic_cast<IInteractable*>(thing) && !dynamic_cast<TFloor*>(thing))
        std::rotate(hits.begin(), beyond, beyond + 1);
}

const Pointer::Hit* MousePick::Choose(const std::vector<Pointer::Hit>& hits) {
    if (hits.empty()) return nullptr;
    if (dynamic_cast<TFloor*>(ThingOf(hits.front())))
        for (const Pointer::Hit& hit : hits)
            if (dynamic_cast<TStairs*>(ThingOf(hit))) return &hit;
    return &hits.front();
}

static bool IsLockedByLesson(const TActionObject& thing) {
    return !thing.canDoClick && Tutorial::IsRunning();
}

// Shows a menu that says why the thing can't be used, and goes when that is over.
static void SayWhyNot(TActionObject& thing, vec3 at) {
    const auto reasons = [self = Ref(&thing)] {
        std::vector<MenuData> lines;
        if (self && IsLockedByLesson(*self))
            lines.emplace_back(LocaleManager::getLiteral("refused_lesson_title"), 0, false);
        return lines;
    };
    Ui::CreateMenu(at, reasons(), [](int) {}, Ref<TObject>(&thing), reasons);
}

static bool IsDown(const Input::Touch& finger) {
    return finger.phase != Input::Touch::Phase::Ended;
}

void MousePick::Action() {
    if (std::ranges::count_if(Input::Touches(), IsDown) > 1 || !cam || !cam->IsActive() || isDebugMenuOpen)
        return;
    const Ref<GamepadGUIController> panels = GamepadGUIController::instance;
    if (panels && panels->IsGUIActive()) return;
    if (Ui::IsPauseActive() || Ui::IsTherePopupVisible() || Pointer::WasInterfacePressed()) return;
    std::vector<Pointer::Hit> hits = Pointer::HitsAt(CursorPosition());
    // The interface handles a mouse click itself, but not a gamepad's.
    if (!hits.empty() && hits.front().isInterface) {
        if (InputEventManager::IsGamePadControlled) Utils::ItemClick(hits.front().object.Get());
        return;
    }

    const unsigned layers = Layers::Mask(mask);
    std::erase_if(hits, [&](const Pointer::Hit& hit) { return !(Layers::Mask(hit.object->layer) & layers); });
    const Pointer::Hit* const best = Choose(hits);
    TObject* const thing = best ? ThingOf(*best) : nullptr;
    if (auto* const answers = dynamic_cast<IInteractable*>(thing); answers && thing->IsActiveByFloor()) {
        currentTObject = thing;
        answers->ClickedObject(best->worldPoint);
        if (auto* const locked = dynamic_cast<TActionObject*>(thing); locked && IsLockedByLesson(*locked)) {
            Tutorial::RemindOfTask();
            SayWhyNot(*locked, best->worldPoint);
        }
    } else if (auto* const last = dynamic_cast<IInteractable*>(currentTObject.Get())) {
        last->NotClickedObject();
        currentTObject = nullptr;
    }
}
