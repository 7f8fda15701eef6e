#include "simulation/stories/Reward.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/vidstar/VidstarController.h"

void Reward::Give() const {
    const auto pay = [reward = *this, engine = Engine::Get()] {
        if (!engine) return;
        engine->vidstar->AddMainExp(float(reward.experience));
        engine->vidstar->AddPersonalityPoint(reward.ideas);
        if (reward.money > 0) engine->AddMoney(float(reward.money));
    };
    const Game::Character player = PlayersBody();
    if (!player || !Loader::IsInHouse() || Game::instance->loading) return pay();
    Ui::StartExpFX(player->GetObject().GetPosition() + platform::vec3(0, .6f, 0), pay, FXType::xp);
}
