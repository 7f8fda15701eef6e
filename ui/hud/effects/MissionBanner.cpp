#include "ui/hud/effects/MissionBanner.h"

#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UISpawner.h"

using namespace platform;

COMPONENT(MissionBanner, panel, title, text)

namespace {
constexpr float stays = 3;  // seconds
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
    panel->alpha = 0;
    panel->FadeTo(1);
    panel->ScaleTo(1);
    SoundManager::playSound("mission_complete");
    done_ = std::move(done);
    left_ = stays;
    isAside_ = false;
}

void MissionBanner::Update() {
    if (left_ <= 0) return;
    if (const bool isMenuOpen = UISpawner::IsMenuOpen(); std::exchange(isAside_, isMenuOpen) != isMenuOpen)
        panel->FadeTo(isMenuOpen ? 0 : 1);
    if (!isAside_ && (left_ -= Time::Delta()) <= 0) panel->FadeTo(0, Style::screenFades, [this] { End(); });
}

void MissionBanner::End() {
    GetObject().SetActive(false);
    if (const auto done = std::exchange(done_, {})) done();
}
