// What comes out of the delivery box: the thing itself, its place in the house, and how the player gets it.
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "platform/scene/SceneObject.h"
#include "services/utilities/TransformCopy.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliveryKinds.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/Placing.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/collections/TModaSetShelf.h"
#include "world/objects/collections/TMusicShelf.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/computer/TComputer.h"

static DeliverySystem::Item& GetCurrent() {
    return *Engine::Get()->deliverySystem->currentItem;
}

bool BoxPresent::IsSmall() const {
    if (!Engine::Get()->deliverySystem->currentItem) return false;
    const DeliverySystem::Item& item = GetCurrent();
    const auto tech =
        item.type == DeliverySystem::Item::TYPE::TECH ? TechnologyDAO::GetTechById(item.reference) : nullptr;
    return DeliveryKind::Of(item).isFlat || (tech && tech->Model == int(TechnologyDAO::PCParts::Software));
}

// Where games, songs, recipes and outfits are kept. If there is no such shelf, this is the player.
static Node GetShelf() {
    const auto place = [](auto* shelf) { return shelf ? Node(shelf->GetObject()) : Node(); };
    const auto destiny = [&](auto* shelf) {
        return shelf && shelf->trDestiny ? shelf->trDestiny : place(shelf);
    };
    Node found;
    switch (Engine::GetChannelType()) {
        case ChannelType::Gaming:
            found = destiny(FindThing<TCollectionGames>());
            break;
        case ChannelType::Music:
            found = place(FindThing<TMusicShelf>());
            break;
        case ChannelType::Cocina:
            found = destiny(FindThing<TReceiptShelf>());
            break;
        case ChannelType::Moda:
            found = destiny(FindThing<TModaSetShelf>());
            break;
        default:
            break;
    }
    return found ? found : Node(HouseRules::GetPlayer().GetObject());
}

void BoxPresent::TakeRoomsOwn(Node item, Node anchor) {
    goItem = item;
    if (!anchor) return;
    exactPlace_ = anchor->AddChild("Place of the delivery");
    if (item && !item->GetChildren().empty())
        TransformCopy(*item->GetChildren().front()).Assign(*exactPlace_);
    trDestiny = exactPlace_;
}

void BoxPresent::FindItem() {
    const DeliverySystem::Item& item = GetCurrent();
    goItem = nullptr;
    trDestiny = GetShelf();
    const DeliveryKind::Contents contents = DeliveryKind::Of(item).open(item);
    if (contents.standsThere) return TakeRoomsOwn(contents.thing, contents.place);
    goItem = contents.thing;
    if (contents.place) trDestiny = contents.place;
}

void BoxPresent::Install() {
    Engine& engine = *Engine::Get();
    if (!engine.deliverySystem->currentItem) return;
    DeliveryKind::Of(GetCurrent()).install(engine, GetCurrent(), goItem);
}

// Sends the star on to the computer for the unboxing video. True if the thing stays in the star's hand.
bool BoxPresent::HandToFilm(PlayerStateManager& player) {
    const auto video = Engine::Get()->GetCurrentWorkingVideo(player.vidstarID);
    if (!video || !player.currentOrderQueue) return false;
    TComputer* const computer = ComputerAt(int(video->data->Id_group_pc));
    if (!computer || !computer->IsComplete()) return false;
    const bool automatic = video->data->Automatic == 1;
    player.currentOrderQueue->targetObject = computer;
    if (automatic)
        player.GoOnAs(EPlayerStates::PS_ComputerUseAuto, EPlayerActions::PA_ComputerUseAuto);
    else
        player.GoOnAs(EPlayerStates::PS_ComputerUse, EPlayerActions::PA_UseComputer);
    const BipedBones* bones = player.GetBipedbones();
    if (automatic || !bones || !bones->handBoneL) return false;
    Placing::PutUnder(*goItem, *bones->handBoneL);
    TransformCopy::GoToZero(*goItem);
    goUnboxing = goItem;
    return true;
}
