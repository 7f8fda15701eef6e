// A player who says yes to everything, for tests that leave the house.
#pragma once
#include "platform/scene/World.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "services/startup/Loader.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/fashion/closet/UIClosetScreen.h"
#include "ui/framework/UIController.h"
#include "ui/popups/UIGenericPopupBi.h"

inline void AgreeToAll() {
    const auto screens = UIController::instance;
    if (!screens) return;
    if (screens->popBi && screens->popBi->isVisible)
        screens->popBi->OnButtonOk();
    else if (screens->IsTherePopupVisible() && !platform::Focus::Controls().empty())
        platform::Focus::Controls().back()->Click();
    if (auto* closet = platform::World::Get().FindComponent<UIClosetScreen>(); closet && Loader::IsInHouse())
        if (Game::instance->player.front()->currentStateEnum == EPlayerStates::PS_ClosetUse)
            closet->OnButtonAccept();
}

// False if the scene isn't there and ready within that time.
inline bool LiveUntilScene(LivingHouse& life, std::string_view scene, float seconds = 90) {
    return life.LiveUntil(
        [&] {
            const bool isReady = Game::instance && Game::instance->loaded && !Game::instance->loading;
            if (isReady && platform::World::Get().GetSceneName() == scene) return true;
            if (isReady) AgreeToAll();
            return false;
        },
        seconds);
}
