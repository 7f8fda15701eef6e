#include "world/objects/collections/TCollectionGames.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/ShelfOptions.h"
#include "world/objects/computer/TComputer.h"

COMPONENT_FROM(TCollectionGames, TActionObject, trDestiny)

static constexpr int chooseGame = 0;

void TCollectionGames::Start() {
    TActionObject::Start();
    SetName("collection_games");
    if (!trDestiny) trDestiny = GetObject();
}

std::vector<MenuData> TCollectionGames::Offer() {
    const auto shelf = Engine::Get()->gamesShelf;
    std::vector<MenuData> options;
    if (!Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video) && shelf &&
        shelf->boxNumber > 0)
        options.push_back(Option("OA_Collection", chooseGame));
    if (!Tutorial::IsRunning()) options.push_back(Option("OA_Shop", ShelfOptions::shop));
    return AllUnless(HouseRules::WhyNotBeforeOuting(), options);
}

// Chooses the nearest complete computer for the video, if possible a free one.
static void ChooseComputer() {
    const Game& game = *Game::instance;
    const Character maker = game.GetSelectedPlayerStateManager();
    if (!maker) return;
    const auto isComplete = [&](TObject& thing) { return game.IsPCGroupComplete(thing.GetGroup()); };
    const auto isFree = [&](TObject& thing) {
        auto& computer = static_cast<TComputer&>(thing);
        return !thing.isBeingUsed && isComplete(thing) && game.IsComputerFree(computer, maker.Get());
    };
    platform::Ref<TObject> computer = game.GetCloser(*maker, "TComputer", isFree);
    if (!computer) computer = game.GetCloser(*maker, "TComputer", isComplete);
    if (computer) Errands::Get().pc_group_selected = computer->GetGroup();
}

void TCollectionGames::OnActionClicked(int action) {
    NotClickedObject();
    if (action == ShelfOptions::shop) return HouseRules::OpenWebShop(HouseRules::Store::Games);
    HouseRules::EndTutorialOutline(this);
    ChooseComputer();
    HouseRules::ForgetDuoVideos();
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction({EOrderActions::OA_Collection, player, platform::Ref<TObject>(this),
                          Engine::Get()->vidstarSelected()});
    Tutorial::CompleteObjective(EObjective::Estanteria);
}
