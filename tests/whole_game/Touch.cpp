#include "tests/whole_game/Touch.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/play/Hands.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/ui/Interface.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/menus/UISpawner.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

namespace {

constexpr double patience = 1, unfolding = .35;  // seconds until a menu opens, and until it is unfolded
bool hasChosen = false;

std::optional<vec2> SpotOf(std::string_view name) {
    std::string problem;
    return ThingFinder::FindSpot(name, problem);
}

const MenuPill* Offered(std::string_view option) {
    for (const MenuPill* one : Touch::Usable<MenuPill>())
        if (ThingFinder::Matches(one->ShownText(), option)) return one;
    return nullptr;
}

std::string Offers() {
    std::string all;
    for (const MenuPill* option : Touch::Shown<MenuPill>())
        all += " " + option->ShownText() + (option->IsUsable() ? "," : " (no),");
    return all;
}

}  // namespace

bool Touch::CanClick(std::string_view name) {
    return SpotOf(name).has_value();
}

std::string_view Touch::FirstOf(std::initializer_list<std::string_view> names) {
    for (const std::string_view name : names)
        if (Interface::Find(name) && CanClick(name)) return name;
    return {};
}

Routine Touch::Click(std::string name) {
    if (const std::optional<vec2> spot = SpotOf(name)) co_await Hands::ClickAt(*spot);
}

bool Touch::CanClick(const SceneObject& thing) {
    std::string problem;
    return ThingFinder::FindSpot(thing, problem).has_value();
}

Routine Touch::Click(Ref<const SceneObject> thing) {
    std::string problem;
    const std::optional<vec2> spot = thing ? ThingFinder::FindSpot(*thing, problem) : std::nullopt;
    if (spot) co_await Hands::ClickAt(*spot);
}

Routine Touch::ScrollUntil(std::function<bool()> isSeen) {
    co_await Hands::PointAt(vec2(Screen::Size()) / 2.f);
    for (int turns = 0; turns < 30 && !isSeen(); ++turns) {
        co_await Hands::Scroll(-1);
        co_await RealSeconds(.2);
    }
}

Routine Touch::BringIntoView(std::string name) {
    // `step`: seconds that a key is held. The others are distances, as parts of the picture.
    constexpr float step = .15f, middle = .12f, still = .02f;
    vec2 before(9);
    for (int tries = 0; tries < 40 && !CanClick(name); ++tries) {
        const SceneObject* thing = ThingFinder::Find(name);
        const Camera* camera = Camera::Main();
        if (!thing || thing->GetComponent<Widget>() || !camera || HudRules::IsSomethingOpen()) co_return;
        const vec3 seen = camera->WorldToScreen(thing->GetPosition());
        const vec2 away = (vec2(seen) / vec2(Screen::Size()) - .5f) * (seen.z > 0 ? 1.f : -1.f);
        const bool isAsCentralAsCanBe = (std::abs(away.x) < middle && std::abs(away.y) < middle) ||
                                        glm::distance(away, before) < still;  // the camera moves no further
        before = away;
        co_await Hands::Press(isAsCentralAsCanBe                    ? "E"  // turn the view
                              : std::abs(away.x) > std::abs(away.y) ? (away.x > 0 ? "D" : "A")
                                                                    : (away.y > 0 ? "S" : "W"),
                              step);
    }
}

static Routine TakeStairs() {
    co_await Touch::Choose("Stairs", {"Go up", "Go down"});
    const auto isWalking = [] { return HudRules::Player()->IsOrderEnqueued(EOrderActions::OA_WalkTo); };
    for (int seconds = 0; seconds < 20 && isWalking(); ++seconds) co_await RealSeconds(1);
}

Routine Touch::GoToFloorOf(Ref<const SceneObject> thing) {
    const ObjectFloor* floor = thing ? thing->FindComponentAbove<ObjectFloor>() : nullptr;
    if (floor && !floor->visible) co_await TakeStairs();
}

Routine Touch::Choose(std::string thing, std::vector<std::string> options) {
    hasChosen = false;
    co_await GoToFloorOf(ThingFinder::Find(thing));
    co_await BringIntoView(thing);
    std::string problem;
    if (!ThingFinder::FindSpot(thing, problem)) co_return LogInfo("Can't reach: ", problem);
    co_await Click(thing);
    for (const double end = Time::RealNow() + patience; !UISpawner::IsMenuOpen() && Time::RealNow() < end;)
        co_await RealSeconds(.1);
    co_await RealSeconds(unfolding);
    for (const std::string& option : options)
        if (const MenuPill* pill = Offered(option)) {
            hasChosen = true;
            co_await Click(pill->GetObject());
            break;
        }
    if (!hasChosen) LogInfo(thing, " offers:", Offers());
    if (!hasChosen && UISpawner::IsMenuOpen()) co_await Hands::Press("Escape");
    co_await RealSeconds(.3);
}

std::string Touch::Computer() {
    const std::vector<TComputer*> free = FindThings<TComputer>([](const TComputer& one) {
        return !one.isBeingUsed && !one.GetObject().FindComponent<TBasicPCBuyer>();
    });
    const auto isHere = [](const TComputer* one) { return CanClick(one->GetObject()); };
    if (const auto near = std::ranges::find_if(free, isHere); near != free.end())
        return std::string((*near)->GetObject().name);
    return free.empty() ? "Computer" : std::string(free.front()->GetObject().name);
}

bool Touch::HasChosen() {
    return hasChosen;
}

Routine Touch::ClickInTurn(std::vector<std::string> names) {
    for (const std::string& name : names) {
        for (const double end = Time::RealNow() + 4; !CanClick(name) && Time::RealNow() < end;)
            co_await RealSeconds(.2);
        co_await RealSeconds(.3);
        co_await Click(name);
    }
    co_await RealSeconds(.5);
}
