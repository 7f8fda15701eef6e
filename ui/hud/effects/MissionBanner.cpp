#include "ui/hud/effects/MissionBanner.h"

#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UISpawner.h"

using namespace platform;

COMPONENT(MissionBanner, panel, title, text)

namespace {
constexpr float stays = 3;  // seconds
}

// Returns whether something lies over the house, or soon will: the panel about the star's absence opens some
// frames after the star has left, and again after each menu.
static bool IsHouseCovered() {
    const auto& screens = UIController::instance;
    const Engine* const engine = HudRules::RunningGame();
    return UISpawner::IsMenuOpen() || (engine && engine->vidstar->LetsTimePass()) ||
           (screens && (screens->IsTherePopupVisible() || screens->IsThereScreenVisible()));
}

void MissionBanner::SetTexts(std::string_view titleKey, std::string_view textKey) {
    title->text = LocaleManager::getLiteral(titleKey);
    text->text = LocaleManager::getLiteral(textKey);
}

void MissionBanner::Play(PlayerStateManager& over, std::function<void()> done) {
    if (auto* const follower = GetObject().FindComponent<Follower>())
        follower->target = HudRules::HeadOf(over);
    GetObject().SetActive(true);
    panel->scale = Style::popupFrom;
    panel->FadeTo(0, 0);  // also stops the fade of an earlier banner, which would end this one
    panel->ScaleTo(1);
    SoundManager::playSound("mission_complete");
    done_ = std::move(done);
    left_ = stays;
    isAside_ = true;  // until Update() has looked
}

void MissionBanner::Update() {
    if (left_ <= 0) return;
    if (const bool isCovered = IsHouseCovered(); std::exchange(isAside_, isCovered) != isCovered) {
        // If half of its time is over, the player has read it. Otherwise it comes back for all of its time.
        left_ = left_ > stays / 2 ? stays : 0;
        panel->FadeTo(isCovered ? 0 : 1);
    }
    if (!isAside_) left_ -= Time::Delta();
    if (left_ <= 0) panel->FadeTo(0, Style::screenFades, [this] { End(); });
}

void MissionBanner::Forget() {
    done_ = {};
    left_ = 0;
    GetObject().SetActive(false);
}

void MissionBanner::End() {
    GetObject().SetActive(false);
    if (const auto done = std::exchange(done_, {})) done();
}
