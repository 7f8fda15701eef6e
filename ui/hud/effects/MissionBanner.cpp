#include "ui/hud/effects/MissionBanner.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "ui/hud/HudRules.h"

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
    CancelCalls();
    CallLater(stays, [this, done = std::move(done)] {
        panel->FadeTo(0, Style::screenFades, [this, done] {
            GetObject().SetActive(false);
            if (done) done();
        });
    });
}
