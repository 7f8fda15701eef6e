#include "characters/camera/PairShot.h"

#include <cmath>

#include "characters/camera/CameraMove.h"
#include "characters/camera/FadeObject.h"
#include "platform/core/Math.h"
#include "platform/render/Renderer.h"
#include "platform/scene/PartOf.h"
#include "platform/scene/World.h"
#include "platform/space/Space.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

namespace {

constexpr std::string_view back = "back";
constexpr float farthest = 7.2f,  // metres from the two people
    low = 18;                     // degrees; the least steep view
constexpr float middleHeight = .75f;
// The points of a body that should be visible, and how much each one counts: three across the head, then
// chest, hips and feet.
struct Part {
    float height, worth, aside = 0;
};
constexpr Part parts[] = {{1.25f, 160}, {1.25f, 100, -.16f}, {1.25f, 100, .16f},
                          {.9f, 90},    {.6f, 90},           {.15f, 40}};
constexpr float belowTheChest = .8f;                                   // metres
constexpr float wholeHead = 360, atTheLens = 120, betweenFaces = 220,  // how much these faults count
    eachOutside = 70;

// Returns the angle from one heading to the other, in the shorter direction.
float WayRound(float from, float to) {
    return std::remainder(to - from, 360.f);
}

vec3 Ahead(float heading) {
    return TurnFromDegrees({0, heading, 0}) * vec3(0, 0, 1);
}

// The point on the floor to aim at, so that bodies and not feet are in the middle of the picture.
vec3 CentreOf(vec3 floor, float heading, float steepness) {
    return floor + Ahead(heading) * middleHeight / std::tan(glm::radians(std::max(steepness, low)));
}

vec3 PlaceOf(const CameraView& view) {
    return view.center + TurnFromDegrees({view.steepness, view.heading, 0}) * vec3(0, 0, -view.distance);
}

float HeadingTo(const SceneObject& from, const SceneObject& to) {
    const vec3 way = to.GetPosition() - from.GetPosition();
    return glm::degrees(std::atan2(way.x, way.z));
}

vec3 OnTheFloor(vec3 place) {
    return {place.x, 0, place.z};
}

bool IsOnAFloor(vec3 spot) {
    constexpr float above = 1;  // metres
    return std::ranges::any_of(
        Space::CastAll({spot + vec3(0, above, 0), vec3(0, -1, 0)}, 2 * above),
        [](const RayHit& hit) { return hit.object->FindComponentAbove<TFloor>() != nullptr; });
}

// Returns things near the first person that are neither thin nor wide, and that are at the height of a chin.
std::vector<Box> SlimThingsAround(const SceneObject& one, const SceneObject& other) {
    constexpr float around = 4, slimmest = .25f, widest = .8f, chin = 1.1f;  // metres
    const vec3 feet = one.GetPosition();
    std::vector<Box> things;
    for (const Renderer* thing : World::Get().FindComponents<Renderer>()) {
        const Box box = thing->GetBounds();
        const vec3 size = box.Size();
        const float less = std::min(size.x, size.z), more = std::max(size.x, size.z);
        if (less < slimmest || more > widest || box.low.y > feet.y + chin || box.high.y < feet.y + chin)
            continue;
        if (glm::distance(box.Centre(), feet) > around || IsPartOf(thing->GetObject(), one) ||
            IsPartOf(thing->GetObject(), other))
            continue;
        things.push_back(box);
    }
    return things;
}

// True if the star stands close in front of the speaker. The camera then looks from the side, because from
// the front it would show the back of the star's head.
bool IsFacedFromNear(const SceneObject& star, const SceneObject& speaker) {
    constexpr float near = 1.2f, turned = 35;  // metres, degrees
    const float off = WayRound(DegreesFromTurn(speaker.GetTurn()).y, HeadingTo(speaker, star));
    return &star != &speaker && glm::distance(star.GetPosition(), speaker.GetPosition()) < near &&
           std::abs(off) < turned;
}

}  // namespace

// Shows the two from the side, because otherwise one face could hide the other.
void PairShot::Begin(const SceneObject& one, const SceneObject& other) {
    const float along = HeadingTo(one, other);
    Show(one, other, std::array{along - 90, along + 90});
}

void PairShot::BeginTalk(const SceneObject& star, const SceneObject& speaker) {
    constexpr float aside = 62;  // degrees; both heads are still side by side in the picture
    constexpr float behindWords = .2f;
    const float along = HeadingTo(star, speaker);
    Show(star, speaker, std::array{along - aside, along + aside}, behindWords,
         std::array{along - 90, along + 90});
}

void PairShot::BeginWords(const SceneObject& speaker, const SceneObject* star) {
    const auto& [one, other] = people_;
    if (IsOnShow() && one != other && (one == &speaker || other == &speaker)) return;
    const float towards = DegreesFromTurn(speaker.GetTurn()).y + 180;
    if (star && IsFacedFromNear(*star, speaker))
        BeginTalk(*star, speaker);
    else
        Show(speaker, speaker, std::array{towards - 35, towards, towards + 35});
    endsWithWords_ = true;
}

void PairShot::Show(const SceneObject& one, const SceneObject& other, std::span<const float> sides,
                    float legs, std::span<const float> spare) {
    if (!camera_.canMoveCamera) return;  // the camera is locked, for example by the tutorial
    const vec3 a = one.GetPosition(), b = other.GetPosition(), middle = (a + b) / 2.f;
    const CameraView now = camera_.GetView();

    // How much trouble things in front of this part of a person make. A wall that fades counts only a little.
    const auto howHidden = [&](const SceneObject& person, const Part& part, vec3 camera) {
        constexpr float behindWall = 12;
        const vec3 spot = person.GetPosition() + vec3(0, part.height, 0),
                   right = glm::normalize(glm::cross(spot - camera, vec3(0, 1, 0))),
                   way = spot + part.aside * right - camera;
        float worth = 0;
        for (const RayHit& hit : Space::CastAll({camera, glm::normalize(way)}, glm::length(way) - .3f)) {
            if (IsPartOf(*hit.object, one) || IsPartOf(*hit.object, other)) continue;
            const auto* const fading = hit.object->FindComponentAbove<FadeObject>();
            const bool isGone = fading && fading->IsGoneFrom(camera, middle - camera);
            worth = std::max(worth, isGone ? behindWall : part.worth);
        }
        return worth;
    };
    // How much one head hides the other.
    const auto howMuchIsCovered = [&](float heading) {
        constexpr float wide = .62f;  // metres, with hair
        const float apart = std::abs(glm::dot(b - a, Ahead(heading + 90)));
        return &one == &other ? 0 : wholeHead * std::max(0.f, 1 - apart / wide);
    };
    // True if something stands close in front of the camera, where it would cover much of the picture.
    const auto isSomethingAtTheLens = [&](vec3 camera, float heading, float steepness) {
        constexpr float near = 3.5f, aside = 17, below = 11;  // metres, degrees
        return std::ranges::any_of(std::array{-aside, 0.f, aside}, [&](float turned) {
            const vec3 way = TurnFromDegrees({steepness + below, heading + turned, 0}) * vec3(0, 0, 1);
            return std::ranges::any_of(Space::CastAll({camera, way}, near), [&](const RayHit& hit) {
                const auto* const fading = hit.object->FindComponentAbove<FadeObject>();
                return !(fading && fading->IsGoneFrom(camera, middle - camera));
            });
        });
    };
    // Find out how much of the picture shows the outside, because from behind a wall that could be half.
    const std::vector<FadeObject*> walls = World::Get().FindComponents<FadeObject>();
    const auto countOutside = [&](vec3 camera, float heading, float behind) {
        // Check points up to 3.3 metres to the left and right of the middle between the two people, or of a
        // point so many metres behind them.
        return std::ranges::count_if(std::array{-3.3f, -2.2f, -1.1f, 1.1f, 2.2f, 3.3f}, [&](float aside) {
            const vec3 spot = middle + behind * Ahead(heading) + aside * Ahead(heading + 90);
            const auto hides = [&](const FadeObject* wall) {
                return !wall->IsGoneFrom(camera, middle - camera) && wall->StandsBetween(camera, spot);
            };
            return !IsOnAFloor(spot) && std::ranges::none_of(walls, hides);
        });
    };
    const auto countEmptyBehind = [&](vec3 camera, float heading) {
        return countOutside(camera, heading, 2.5f) + countOutside(camera, heading, 5);
    };
    // Check whether a thing would be seen between the two faces, even if it stands in front of
    // or behind the people.
    const std::vector<Box> slimThings = SlimThingsAround(one, other);
    const auto isSomethingBetweenFaces = [&](vec3 camera, float heading) {
        const vec3 ahead = Ahead(heading), right = Ahead(heading + 90);
        const float depth = glm::dot(middle - camera, ahead), apart = std::abs(glm::dot(b - a, right)) / 2;
        return std::ranges::any_of(slimThings, [&](const Box& thing) {
            const vec3 way = thing.Centre() - camera;
            const float there = glm::dot(way, ahead);
            return there > 0 && std::abs(glm::dot(way, right)) * depth / there < apart;
        });
    };
    const auto howMuchIsHidden = [&](vec3 camera) {
        float worth = 0;
        for (const SceneObject* person : {&one, &other})
            for (const Part& part : parts)
                worth += howHidden(*person, part, camera) * (part.height < belowTheChest ? legs : 1);
        return worth;
    };

    // Choose the view with the least trouble. The best one is low, needs little turning, and has
    // nothing in the way.
    CameraView best = now;
    float leastTrouble = 1e6f, eachBehind = 0;
    const float distance = std::min(now.distance, farthest);
    const auto consider = [&](float side, float past, float steepness) {
        const float heading = side + past;
        const CameraView view{CentreOf(middle, heading, steepness), heading, steepness, distance};
        const vec3 camera = PlaceOf(view);
        const float trouble = .8f * std::abs(WayRound(now.heading, heading)) + 8 * std::abs(past) +
                              2 * (steepness - low) + howMuchIsHidden(camera) + howMuchIsCovered(heading) +
                              eachOutside * float(countOutside(camera, heading, 0)) +
                              (eachBehind > 0 ? eachBehind * float(countEmptyBehind(camera, heading)) : 0) +
                              (isSomethingAtTheLens(camera, heading, steepness) ? atTheLens : 0) +
                              (isSomethingBetweenFaces(camera, heading) ? betweenFaces : 0);
        if (trouble < leastTrouble) best = view, leastTrouble = trouble;
    };
    const auto considerAll = [&](std::span<const float> headings) {
        for (const float side : headings)
            for (const float past : {0.f, -8.f, 8.f, -16.f, 16.f, -24.f, 24.f})
                for (const float steepness : {low, 30.f, 42.f}) consider(side, past, steepness);
    };
    considerAll(sides);
    // At the open front of a disco, the two could be seen before nothing but darkness. Then choose again, and
    // prefer a view with more of the room behind them.
    constexpr int tooMuch = 6;  // of 12 points
    if (Loader::Here().isDarkAround && countEmptyBehind(PlaceOf(best), best.heading) >= tooMuch) {
        eachBehind = 40;
        leastTrouble = 1e6f;
        considerAll(sides);
        considerAll(spare);
    }
    camera_.CancelCalls(back);
    before_ = ViewAfterwards();
    shown_ = best;
    middle_ = middle;
    people_ = {one, other};
    endsWithWords_ = false;
    clearSight_.Begin(PlaceOf(best), people_);
    camera_.FlyTo(shown_, speed, true);
}

void PairShot::End() {
    looksLeft_ = 3;
    Linger();
}

void PairShot::Linger() {
    constexpr float lingers = 1;  // seconds to wait, because the two may go on with something else
    if (before_) camera_.CallLater(lingers, [this] { GoBack(); }, back);
}

void PairShot::EndOfWords() {
    if (endsWithWords_) End();
}

void PairShot::GoBack() {
    if (!before_) return;  // End() was called twice
    if (!camera_.canMoveCamera || Ui::IsTherePopupVisible()) return End();
    // If another popup is waiting, keep this view up to two seconds longer.
    if (Ui::IsTherePopupOrQueue() && --looksLeft_ > 0) return Linger();
    camera_.FlyTo(ViewAfterwards(), speed, false);
    before_.reset();
}

bool PairShot::IsOnShow() const {
    return before_ && !IsMoved();
}

bool PairShot::IsNear() {
    return isNear_ = IsOnShow() || (camera_.IsFlying() && (before_ || isNear_));
}

vec3 PairShot::KeepInMiddle(const CameraView& turned) {
    return shown_.center = OnTheFloor(CentreOf(middle_, turned.heading, turned.steepness));
}

bool PairShot::IsMoved() const {
    const CameraView now = camera_.GetView();
    return glm::distance(OnTheFloor(now.center), OnTheFloor(shown_.center)) > .1f ||
           std::abs(now.distance - shown_.distance) > .1f;
}

// The view from before this shot, except for what the player has changed meanwhile.
CameraView PairShot::ViewAfterwards() const {
    const CameraView now = camera_.GetView();
    if (!before_) return now;
    CameraView next = *before_;
    if (IsMoved()) next.center = now.center;
    if (IsMoved() || std::abs(WayRound(now.heading, shown_.heading)) > 1) next.heading = now.heading;
    if (std::abs(now.steepness - shown_.steepness) > 1) next.steepness = now.steepness;
    if (std::abs(now.distance - shown_.distance) > .1f) next.distance = now.distance;
    return next;
}

// While the camera is on its way, whoever will be in its way fades already.
void PairShot::ClearTheWay() {
    CameraView view = camera_.GetView();
    view.center.y = middle_.y;
    clearSight_.Step(PlaceOf(view), IsOnShow() ? ClearSight::Shown(people_) : ClearSight::Shown());
    if (IsNear()) clearSight_.FadeWalls(camera_.GetObject().GetPosition(), people_);
}

void PairShot::LeaveToOtherCamera() {
    clearSight_.ShowAllAtOnce();
}

float PairShot::ShareSeenOf(const SceneObject& person) const {
    return clearSight_.ShareSeenOf(person);
}
