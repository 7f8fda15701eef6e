#include "characters/states/movement/StandingAbout.h"

#include <algorithm>
#include <glm/gtc/constants.hpp>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"
#include "services/startup/Loader.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/scene/PlayersBody.h"

using namespace platform;

namespace {

constexpr int stances = 5;       // number of stances in Animator/rest
constexpr float stride = .4f;    // metres
constexpr int mostStrides = 8;   // how far to look ahead
constexpr int crampedBelow = 3;  // strides; with less room ahead, a person turns round

int CountFreeStrides(vec3 from, vec3 way) {
    int strides = 0;
    while (strides < mostStrides && NavMesh::Nearest(from + way * stride * float(strides + 1), .2f))
        ++strides;
    return strides;
}

// Returns the turn towards the free side of the room. Empty if the person has enough room ahead.
std::optional<quat> FindTurnToRoom(const SceneObject& body) {
    const vec3 here = body.GetPosition();
    if (CountFreeStrides(here, body.GetForward()) >= crampedBelow) return {};
    vec3 room(0);
    for (int eighth = 0; eighth < 8; ++eighth) {
        const float angle = float(eighth) * glm::quarter_pi<float>();
        const vec3 way(std::sin(angle), 0, std::cos(angle));
        room += way * float(CountFreeStrides(here, way));
    }
    return glm::length(room) < 1 ? std::nullopt : std::optional(TurnTowards(room));
}

// True if another person stands right in front: the two may go on talking, so they shouldn't turn away.
bool IsFaceToFace(const PlayerStateManager& character) {
    constexpr float near = 1.5f * PlayerStateManager::DISTANCE_TALK, ahead = .8f;  // metres; dot product
    return IsAnybodyHere([&](const PlayerStateManager& other) {
        const vec3 way = other.GetObject().GetPosition() - character.GetObject().GetPosition();
        const float apart = glm::length(way);
        return &other != &character && apart < near &&
               glm::dot(way, character.GetObject().GetForward()) > ahead * apart;
    });
}

float Distance(const PlayerStateManager& one, const PlayerStateManager& other) {
    return glm::distance(one.GetObject().GetPosition(), other.GetObject().GetPosition());
}

// Whom a person may look at: the star looks at the guests, guests at the star, and teammates at nobody.
std::vector<Game::Character> FindCompany(const PlayerStateManager& character) {
    constexpr float withinSight = 6;  // metres
    std::vector<Game::Character> company;
    if (character.IsMainPlayer())
        company = Game::instance->friends;
    else if (character.isFriend)
        company = {PlayersBody()};
    std::erase_if(company, [&](const Game::Character& one) {
        return !one || !one->GetObject().IsActive() || one->currentFloor != character.currentFloor ||
               Distance(*one, character) > withinSight;
    });
    return company;
}

vec3 WayTo(const PlayerStateManager& character, const PlayerStateManager& other) {
    const vec3 way = (other.GetObject().GetPosition() - character.GetObject().GetPosition()) * vec3(1, 0, 1);
    return glm::length(way) > .01f ? glm::normalize(way) : character.GetObject().GetForward();
}

}  // namespace

// The time until the first look depends on the person's id instead of chance. A look can turn the person,
// which changes how soon they set off next, and a loaded game should always go on in the same way.
void StandingAbout::Begin(const PlayerStateManager& character) {
    untilChange_ = untilLook_ = .3f + .1f * float(std::abs(character.vidstarID) % 8);  // not all at once
    hasLookedAhead_ = hasRested_ = false;
    turnsTo_.reset();
}

void StandingAbout::Turn(PlayerStateManager& character) const {
    if (turnsTo_) character.currentState->TurnTo(*turnsTo_, 4);
}

void StandingAbout::LookAt(const PlayerStateManager& character, const PlayerStateManager& other) {
    turnsTo_ = TurnTowards(WayTo(character, other));
}

void StandingAbout::LookAbout(const PlayerStateManager& character) {
    constexpr float inView = .7f;  // dot product
    // People look about only in the player's house, because elsewhere they were placed to face something.
    if (!Loader::IsInHouse() || IsFaceToFace(character)) return;
    const bool isFirst = !std::exchange(hasLookedAhead_, true);
    const std::vector<Game::Character> company = FindCompany(character);
    if (company.empty()) {
        if (isFirst) turnsTo_ = FindTurnToRoom(character.GetObject());
        return;
    }
    const bool isInCompany = std::ranges::any_of(company, [&](const Game::Character& one) {
        return glm::dot(WayTo(character, *one), character.GetObject().GetForward()) > inView;
    });
    if (!isInCompany)
        LookAt(character, **std::ranges::min_element(company, {}, [&](const Game::Character& one) {
                   return Distance(*one, character);
               }));
}

void StandingAbout::Update(PlayerStateManager& character) {
    constexpr float betweenLooks = 2;  // seconds
    const Animator& body = *character.root_animator_player();
    if (character.isSegurata || (!body.IsIn("anim_stand_idle") && !body.IsIn("anim_stand_tired"))) return;
    untilLook_ -= Time::Delta();
    if (untilLook_ <= 0) {
        untilLook_ = betweenLooks;
        LookAbout(character);
    }
    untilChange_ -= Time::Delta();
    if (untilChange_ > 0) return;
    untilChange_ = Random::Looks().Range(3.f, 8.f);
    // A person who has just come to rest keeps the stance at first, because the next order would have to wait
    // until the change is over. A tired person always keeps it.
    if (!std::exchange(hasRested_, true) || body.IsIn("anim_stand_tired")) return;
    character.AnimatorSetInteger("stance", Random::Looks().Range(0, stances));
    // Set the trigger directly, because AnimatorSetTrigger would stop the random small movements (BreakIdle).
    for (const Ref<Animator>& part : character.animatorParts())
        if (part && part->Has("change_stance")) part->SetTrigger("change_stance");
}
