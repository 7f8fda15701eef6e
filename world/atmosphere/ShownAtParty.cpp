#include "world/atmosphere/ShownAtParty.h"

#include <algorithm>

#include "platform/core/Time.h"
#include "platform/core/Tween.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT(ShownAtParty)

void ShownAtParty::Start() {
    Unroll(0);
}

void ShownAtParty::Update() {
    constexpr float unrolls = .7f;  // seconds
    const auto game = Game::instance;
    const float wanted = game && game->IsPartyOn() ? 1 : 0, step = Time::Delta() / unrolls;
    if (shown_ != wanted) Unroll(std::clamp(wanted, shown_ - step, shown_ + step));
}

void ShownAtParty::Unroll(float share) {
    shown_ = share;
    for (const auto& child : GetObject().GetChildren()) child->SetActive(share > 0);
    GetObject().SetLocalScale({1, Eased(Ease::OutCubic, share), 1});
}
