#include "ui/tutorial/TutorialArrow.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PartOf.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Icon.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/people/StandsFor.h"
#include "ui/tutorial/FreeRoom.h"
#include "ui/tutorial/ObjectivePlaces.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/UITutorial.h"
#include "world/objects/FindThing.h"
#include "world/objects/TActionObject.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

COMPONENT(TutorialArrow, arrow)

namespace {

constexpr double aimsEvery = .25;  // seconds: searching is too slow for every frame
constexpr float bob = 5, bobsPerSecond = 1.2f, edge = 8;
constexpr float aboveHead = .62f;   // metres: there begins the bubble over a person's head
constexpr float bubbleHeight = 46;  // the arrow stands above the bubble, also while there is none

const ObjectivePlace* PlaceOfNextObjective() {
    const Engine* const engine = HudRules::RunningGame();
    const TutorialState* const state = engine ? engine->tutorial->actualTutorial : nullptr;
    const TutorialObjective* const next =
        state && state->actualStep ? state->actualStep->FirstOpen() : nullptr;
    if (!next) return nullptr;
    const auto places = ObjectivePlaces();
    const auto place = std::ranges::find(places, next->id, &ObjectivePlace::objective);
    if (place == places.end() || (place->isForLater && !state->IsHintDue())) return nullptr;
    return &*place;
}

// Whether something covers the control, such as an opened list. The guide's own boxes don't count.
bool IsUnderSomething(const Widget& control) {
    for (const Widget* widget : Interface::WidgetsAt(control.GetScreenRect().Centre())) {
        const SceneObject& top = widget->GetObject();
        if (const auto guide = UITutorial::Get(); guide && IsPartOf(top, guide->GetObject())) continue;
        return !IsPartOf(top, control.GetObject()) && !IsPartOf(control.GetObject(), top);
    }
    return false;
}

// If several controls have the same name, such as the buttons on a shelf, takes the one that has the focus.
Widget* FirstAlike(Widget* found) {
    Control* const first = Focus::Get();
    const bool isAlike =
        found && first && first->IsUsable() && first->GetObject().name == found->GetObject().name;
    return isAlike ? first : found;
}

Widget* FindControl(const ObjectivePlace& place) {
    // Pass over the guide's own box, because its title may say the same as the option that the player needs.
    const auto guide = UITutorial::Get();
    const SceneObject* const guides = guide ? &guide->GetObject() : nullptr;
    for (const std::string_view name : place.controls)
        if (Widget* const found = FirstAlike(Interface::Find(LocaleManager::getLiteral(name), guides));
            found && found->IsUsable())
            return IsUnderSomething(*found) ? nullptr : found;
    return nullptr;
}

// Finds the thing in the house that the task needs. If there are several of them, takes the one
// that the lesson outlines.
TActionObject* FindThingOf(const ObjectivePlace& place) {
    const std::vector<TActionObject*> things = FindThings<TActionObject>([&](TActionObject& thing) {
        return thing.IsActive() && thing.IsActiveByFloor() &&
               std::ranges::any_of(place.things, [&](auto kind) { return HudRules::IsA(thing, kind); });
    });
    const auto glows = std::ranges::find_if(things, [](const TActionObject* thing) {
        const auto* const outline = thing->GetObject().FindComponent<OutlineObject>();
        return outline && outline->isTutorialed;
    });
    return glows != things.end() ? *glows : things.empty() ? nullptr : things.front();
}

// Where the arrow points, relative to the thing's position: a little above the middle of its visible parts.
vec3 SpotOn(const SceneObject& thing) {
    vec3 low(1e6f), high(-1e6f);
    for (const Renderer* part : thing.FindComponents<Renderer>(false)) {
        const Box bounds = part->GetBounds();
        low = glm::min(low, bounds.low);
        high = glm::max(high, bounds.high);
    }
    return low.x > high.x ? vec3(0) : glm::mix(low, high, vec3(.5f, .75f, .5f)) - thing.GetPosition();
}

// Whether the thing is near the middle of the picture, because the HUD may cover it near the edges.
bool IsWellInView(const SceneObject& thing) {
    const vec3 seen = Camera::Main()->WorldToScreen(thing.GetPosition());
    const vec2 part = vec2(seen) / vec2(Screen::Size());
    return seen.z > 0 && part.x > .25f && part.x < .75f && part.y > .25f && part.y < .75f;
}

}  // namespace

void TutorialArrow::Aim() {
    aimedAt_ = Time::RealNow();
    control_ = nullptr;
    thing_ = nullptr;
    isAtHead_ = false;
    const ObjectivePlace* const place = PlaceOfNextObjective();
    if (place != lookedFor_) lookedFor_ = nullptr;
    const UIController& screens = *UIController::instance;
    if (!place || screens.IsTherePopupVisible() || screens.IsPauseActive()) return;
    control_ = FindControl(*place);
    ChooseSide();
    if (control_ || screens.IsThereScreenVisible() || screens.IsMiniGameVisible() ||
        !HudRules::IsMainCameraActive())
        return;
    const UICircularMenu* const menu = UISpawner::GetActiveMenu();
    if (PlayerStateManager* const person = place->person ? place->person() : nullptr; person && !menu) {
        thing_ = HudRules::HeadOf(*person);
        spot_ = {0, aboveHead, 0};
        isAtHead_ = true;
        if (std::exchange(lookedFor_, place) != place && !IsWellInView(*thing_))
            HudRules::GoAndLookAt(*person);
    } else if (const TActionObject* const thing = person ? nullptr : FindThingOf(*place);
               thing && !(menu && menu->queEs == thing)) {  // no arrow while the thing's own menu is open
        thing_ = thing->GetObject();
        spot_ = SpotOn(*thing_);
    }
}

void TutorialArrow::Awake() {
    arrow->GetObject().AddComponent<StandsFor>().thing = [this]() -> TActionObject* {
        if (!thing_ || (control_ && control_->IsVisible())) return nullptr;
        const auto* const person = isAtHead_ ? thing_->FindComponentAbove<PlayerStateManager>() : nullptr;
        return person ? person->GetObject().FindComponent<TPlayer>() : thing_->GetComponent<TActionObject>();
    };
}

SceneObject* TutorialArrow::GetTarget() const {
    return control_ && control_->IsVisible() ? &control_->GetObject() : thing_.Get();
}

// ---- Placing the arrow.

vec2 TutorialArrow::CornerAt(Side side, float away) const {
    const Rect box = control_->GetRect();
    const vec2 size = arrow->GetSize(), middle = box.Centre() - size / 2.f;
    const vec2 corners[] = {{middle.x, box.y - size.y - away},
                            {box.Right() + away, middle.y},
                            {box.x - size.x - away, middle.y},
                            {middle.x, box.Bottom() + away}};
    return glm::clamp(corners[side], vec2(edge), Interface::GetSize() - size - edge);
}

// Puts the arrow on the side of the control where it covers least.
void TutorialArrow::ChooseSide() {
    if (!control_ || !control_->IsVisible()) return;
    const vec2 size = arrow->GetSize();
    const FreeRoom room({control_.Get(), arrow.Get()});
    const auto covered = [&](Side side) {
        const vec2 corner = CornerAt(side, bob);
        const Rect place{corner.x, corner.y, size.x, size.y};
        const bool isPushedOntoIt = control_->GetRect().Overlaps(place);  // at the edge of the screen
        return room.Covered(place) + (isPushedOntoIt ? 1e5f : 0);
    };
    float least = covered(side_);
    if (least <= 0) return;
    for (const Side side : {Above, Right, Left, Below})
        if (const float there = covered(side); there < least) side_ = side, least = there;
}

void TutorialArrow::LateUpdate() {
    if (Time::RealNow() > aimedAt_ + aimsEvery) Aim();
    const Camera* const camera = Camera::Main();
    const bool isAtControl = control_ && control_->IsVisible();
    const vec3 seen =
        !isAtControl && thing_ && camera ? camera->WorldToScreen(thing_->GetPosition() + spot_) : vec3(0);
    arrow->alpha = isAtControl || seen.z > 0 ? 1 : 0;
    if (arrow->alpha == 0) return;
    const float away = bob * (1 + float(std::sin(Time::RealNow() * bobsPerSecond * 6.283)));
    constexpr std::string_view glyphs[] = {"down", "back", "next", "up"};
    arrow->GetObject().FindComponent<Icon>()->icon = std::string(glyphs[isAtControl ? side_ : Above]);
    if (isAtControl) {
        arrow->offset = CornerAt(side_, away);
        return;
    }
    const vec2 size = arrow->GetSize();
    const float risesBy = away + (isAtHead_ ? bubbleHeight : 0);
    const vec2 corner = vec2(seen) / Interface::GetScale() - size * vec2(.5f, 1) - vec2(0, risesBy);
    arrow->offset = glm::clamp(corner, vec2(edge), Interface::GetSize() - size - edge);
    const UICircularMenu* const menu = UISpawner::GetActiveMenu();
    if (menu && menu->HasWordsAt({arrow->offset->x, arrow->offset->y, size.x, size.y})) arrow->alpha = 0;
}
