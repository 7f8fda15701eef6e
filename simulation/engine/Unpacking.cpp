// Unpacking what was delivered, and eating what is in the fridge.
#include "characters/machine/PlayerStateManager.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "data/DAOExcel.h"
#include "data/tables/Food_data.h"
#include "data/tables/Food_owned.h"
#include "data/tables/Technology_item.h"
#include "services/online/Logros.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/computer/TComputer.h"

static constexpr PuchaseState here = PuchaseState::Purchased;

static const DeliverySystem::Item& Unpacked(const Engine& engine) {
    if (!engine.deliverySystem->currentItem) throw std::runtime_error("nothing is being delivered");
    return *engine.deliverySystem->currentItem;
}

// Whether somebody is playing on a console at this place. Computers don't count.
static bool IsConsoleInUse(int group) {
    for (const auto& object : Game::instance->tObjects)
        if (const auto* console = dynamic_cast<const TGenericConsole*>(object.Get()))
            if (console->GetGroup() == group && console->isBeingUsed &&
                !dynamic_cast<const TComputer*>(console))
                return true;
    return false;
}

void Engine::CompleteConsole() {
    const DeliverySystem::Item& item = Unpacked(*this);
    const int platform = int(item.reference), group = item.group;
    GamingPlatformDAO::SetConsoleCompleted(platform, group);
    if (!IsConsoleInUse(group)) GamingPlatformDAO::SetActive(platform, group);
    objectsLoader->ReUpdateConsoles();
    if (GamingPlatformDAO::GetAllPlatformsNotOwned().empty()) Logros::Unlock(LogroID::ACH_CONSOLES_FULL);
}

void Engine::CompleteGame() {
    GamingGamesOwnedDAO::setGameOwnedState(Unpacked(*this).reference, here);
}
void Engine::CompleteSong() {
    MusicSongsOwnedDAO::setSongOwnedState(Unpacked(*this).reference, here);
}
void Engine::CompleteReceta() {
    CocinaRecetaOwnedDAO::SetRecetaOwnedState(Unpacked(*this).reference, here);
}
void Engine::CompleteInstrument() {
    InstrumentDAO::SetInstrumentOwnedState(Unpacked(*this).reference, here);
}
void Engine::CompleteUtensilio() {
    UtensilioDAO::SetUtensilioOwnedState(Unpacked(*this).reference, here);
}
void Engine::CompleteModaSet() {
    ModaSetOwnedDAO::SetSetOwnedState(Unpacked(*this).reference, here);
}
void Engine::CompleteModatool() {
    ModaShopDAO::SetProductOwnedState(Unpacked(*this).reference, here);
}

void Engine::CompleteDeco(std::int64_t deco_id, platform::Ref<platform::SceneObject> goItem) {
    DecorationDAO::SetDecoState(deco_id, here);
    objectsLoader->FinishDecorationColocation(deco_id, goItem);
}

void Engine::CompleteTech(int pc_group, platform::Ref<platform::SceneObject> goItem) {
    const DeliverySystem::Item& delivered = Unpacked(*this);
    const DAO::Technology_item& item = *DAO::DAOExcel::Technology_item->getByid(delivered.reference);
    TechnologyDAO::SetTechOwnedState(item.Id, here, delivered.group);
    TechnologyDAO::SetActive(item, delivered.group);
    objectsLoader->FinishTechColocation(pc_group, item, goItem);
    if (TechnologyDAO::HasAnyPcComplete()) Logros::Unlock(LogroID::ACH_PC_FULL);
}

// ---- Eating.

void Engine::EatFood(const DAO::Food_data* food, PlayerStateManager* player, bool endless, float reward) {
    if (!player && Game::instance && !Game::instance->player.empty())
        player = Game::instance->player.front().Get();
    if (!player) return;
    const DAO::Link<DAO::Food_owned> owned = food ? FoodDAO::GetOwned(FoodData::TYPE(food->Type)) : nullptr;
    const bool isThere = owned && (endless || food->Endless == 1 || owned->Quantity >= 1);
    if (!isThere) {
        player->EndAction();
        return;
    }
    if (owned->Quantity >= 1) --owned->Quantity;
    owned->Save();
    if (auto* meal = dynamic_cast<PlayerUseFreezerState*>(player->currentState)) {
        meal->totalHungerReward = endless ? reward : food->Hunger_reward;
        meal->totalEnergyReward = food->Energy_reward;
        meal->StartIncrement();
    }
    player->foodToEat = food;
    player->AnimatorSetBool("freezerDrink", food->Solid == 0);
    player->AnimatorSetTrigger("freezer_in");
}
