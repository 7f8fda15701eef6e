#include "ui/tutorial/TutorialArrow.h"

#include <cmath>

#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/tutorial/ObjectivePlaces.h"
#include "ui/tutorial/TutorialManager.h"
#include "world/objects/FindThing.h"
#include "world/objects/TActionObject.h"

using namespace platform;

COMPONENT(TutorialArrow, arrow)

namespace {

constexpr double aimsEvery = .25;  // seconds: searching is too slow for every frame
constexpr float bob = 5, bobsPerSecond = 1.2f, edge = 8;
constexpr float aboveHead = .35f;  // metres

const ObjectivePlace* PlaceOfNextObjective() {
    const Engine* const engine = HudRules::RunningGame();
    const TutorialState* const state = engine ? engine->tutorial->actualTutorial : nullptr;
    const TutorialObjective* const next =
        state && state->actualStep ? state->actualStep->FirstOpen() : nullptr;
    if (!next) return nullptr;
    const auto places = ObjectivePlaces();
    const auto place = std::ranges::find(places, next->id, &ObjectivePlace::objective);
    return place == places.end() ? nullptr : &*place;
}

Widget* FindControl(const ObjectivePlace& place) {
    for (const std::string_view name : place.controls)
        if (Widget* const found = Interface::Find(LocaleManager::getLiteral(name));
            found && found->IsUsable())
            return found;
    return nullptr;
}

TActionObject* FindThingOf(const ObjectivePlace& place) {
    return FindThing<TActionObject>([&](TActionObject& thing) {
        return thing.IsActive() && thing.IsActiveByFloor() &&
               std::ranges::any_of(place.things, [&](auto kind) { return HudRules::IsA(thing, kind); });
    });
}

// A little above the middle of what one sees of it.
vec3 SpotOn(const SceneObject& thing) {
    vec3 low(1e6f), high(-1e6f);
    for (const Renderer* part : thing.FindComponents<Renderer>(false)) {
        const Box bounds = part->GetBounds();
        low = glm::min(low, bounds.low);
        high = glm::max(high, bounds.high);
    }
    return low.x > high.x ? vec3(0) : glm::mix(low, high, vec3(.5f, .75f, .5f)) - thing.GetPosition();
}

// The boxes of the HUD lie along the edges, and may hide who stands there.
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
    const ObjectivePlace* const place = PlaceOfNextObjective();
    if (place != lookedFor_) lookedFor_ = nullptr;
    const UIController& screens = *UIController::instance;
    if (!place || screens.IsTherePopupVisible() || screens.IsPauseActive()) return;
    control_ = FindControl(*place);
    if (control_ || HudRules::IsSomethingOpen() || Hud::IsMenuOpen() || !HudRules::IsMainCameraActive())
        return;
    if (PlayerStateManager* const person = place->person ? place->person() : nullptr) {
        thing_ = HudRules::HeadOf(*person);
        spot_ = {0, aboveHead, 0};
        if (std::exchange(lookedFor_, place) != place && !IsWellInView(*thing_))
            HudRules::GoAndLookAt(*person);
    } else if (const TActionObject* const thing = FindThingOf(*place)) {
        thing_ = thing->GetObject();
        spot_ = SpotOn(*thing_);
    }
}

SceneObject* TutorialArrow::GetTarget() const {
    return control_ && control_->IsVisible() ? &control_->GetObject() : thing_.Get();
}

void TutorialArrow::LateUpdate() {
    if (Time::RealNow() > aimedAt_ + aimsEvery) Aim();
    const Camera* const camera = Camera::Main();
    vec3 tip(0);
    if (control_ && control_->IsVisible()) {
        const Rect box = control_->GetScreenRect();
        tip = {box.x + box.width / 2, box.y, 1};
    } else if (thing_ && camera) {
        tip = camera->WorldToScreen(thing_->GetPosition() + spot_);
    }
    arrow->alpha = tip.z > 0 ? 1 : 0;
    if (tip.z <= 0) return;
    const vec2 size = arrow->GetSize();
    const float lift = bob * (1 + float(std::sin(Time::RealNow() * bobsPerSecond * 6.283)));
    const vec2 corner = vec2(tip) / Interface::GetScale() - size * vec2(.5f, 1) - vec2(0, lift);
    arrow->offset = glm::clamp(corner, vec2(edge), Interface::GetSize() - size - edge);
}
