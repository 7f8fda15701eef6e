// What comes out of the delivery box: the thing itself, where it belongs, and how it becomes the player's.
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/utilities/TransformCopy.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/Placing.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/collections/TModaSetShelf.h"
#include "world/objects/collections/TMusicShelf.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TComputerPart.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TGenericUtensilio.h"

using TYPE = DeliverySystem::Item::TYPE;

static DeliverySystem::Item& GetCurrent() {
    return *Engine::Get()->deliverySystem->currentItem;
}

static bool IsSoftware(const DeliverySystem::Item& item) {
    const auto tech = TechnologyDAO::GetTechById(item.referenceDataTech);
    return item.type == TYPE::TECH && tech && tech->Model == int(TechnologyDAO::PCParts::Software);
}
bool BoxPresent::IsSmall() const {
    if (!Engine::Get()->deliverySystem->currentItem) return false;
    const DeliverySystem::Item& item = GetCurrent();
    return item.type == TYPE::GAME || item.type == TYPE::SONG || item.type == TYPE::RECETA ||
           item.type == TYPE::CONJUNTO || IsSoftware(item);
}

// Where games, songs, recipes and outfits are kept.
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

template <class Part>
static Node FindPart(int group) {
    for (const auto& thing : Game::instance->tObjects) {
        const auto* part = dynamic_cast<Part*>(thing.Get());
        if (part && part->computer && part->GetGroup() == group && part->IsActive()) return part->GetObject();
    }
    return {};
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
    ObjectsLoader& rooms = *Engine::Get()->objectsLoader;
    ItemsAssigner& props = *Game::instance->itemsAssigner;
    goItem = nullptr;
    trDestiny = GetShelf();
    const auto objectOf = [](const auto& component) {
        return component ? Node(component->GetObject()) : Node();
    };
    switch (item.type) {
        case TYPE::DECORATION:
            if (const auto row = DecorationDAO::GetItem(item.referenceDataDeco)) {
                goItem = rooms.CreateDecoration(*row);
                if (const Node place = rooms.GetDecorationDestiny(*row)) trDestiny = place;
            }
            break;
        case TYPE::TECH: {
            const auto row = TechnologyDAO::GetTechById(item.referenceDataTech);
            if (!row) break;
            const int group = item.referenceDataTechGroup;
            if (IsSoftware(item)) {
                goItem = props.GetFactoryItem("software_" + std::to_string(row->Model_level + 1));
                if (const Node place = FindPart<TCase>(group)) trDestiny = place;
                break;
            }
            goItem = rooms.CreateTech(group, *row);
            const bool phone = row->Model == int(TechnologyDAO::PCParts::Mobile);
            if (const Node place = phone ? FindPart<TKeyboard>(group) : rooms.GetTechDestiny(group, *row))
                trDestiny = place;
            break;
        }
        case TYPE::GAME:
            goItem = props.GetCopyOfGame(item.referenceDataGame);
            break;
        case TYPE::SONG:
            goItem = props.GetCopyOfSong(item.referenceSong);
            break;
        case TYPE::RECETA:
            goItem = props.GetCopyOfReceta(item.referenceReceta);
            break;
        case TYPE::CONJUNTO:
            goItem = props.GetCopyOfConjunto(item.referenceModaSet);
            break;
        case TYPE::CONSOLE: {
            goItem = rooms.CreateConsole(GamingPlatformDAO::GamingPlatform(item.referenceDataConsole));
            DAO::Gaming_platforms_owned asPlayed;
            asPlayed.Id_platform = item.referenceDataConsole;
            asPlayed.Active = 1;
            if (const Node place = rooms.GetConsoleDestiny(asPlayed)) trDestiny = place;
            GamingPlatformDAO::SetConsoleCompleted(item.referenceDataConsole, item.referenceConsoleGroup);
            break;
        }
        case TYPE::INSTRUMENT:
            InstrumentDAO::SetInstrumentCompleted(item.referenceInstrument);
            rooms.DeleteOldInstruments();
            if (const auto row = InstrumentDAO::GetInstrument(item.referenceInstrument))
                TakeRoomsOwn(rooms.GetInstrument(Instrument(item.referenceInstrument)),
                             rooms.GetInstrumentDestiny(*row));
            if (!goItem) platform::LogError("BoxPresent : Instrument goItem is NULL");
            break;
        case TYPE::UTENSILIO:
            UtensilioDAO::SetUtensilioCompleted(item.referenceUtensilio);
            rooms.DeleteOldCocinaTools();
            if (const auto row = UtensilioDAO::GetById(item.referenceUtensilio))
                TakeRoomsOwn(objectOf(rooms.GetUtensilio(item.referenceUtensilio)),
                             rooms.GetUtensilioDestiny(*row));
            break;
        case TYPE::MODA_TOOL:
            ModaShopDAO::SetProductCompleted(item.referenceModaTool);
            rooms.DeleteOldModaTools();
            if (const auto row = DAO::DAOExcel::Moda_shop_data->getByid(item.referenceModaTool))
                TakeRoomsOwn(objectOf(rooms.GetTaller(*row)), rooms.GetTallerDestiny(*row));
            break;
    }
}

void BoxPresent::Install() {
    if (!Engine::Get()->deliverySystem->currentItem) return;
    const DeliverySystem::Item& item = GetCurrent();
    Engine& engine = *Engine::Get();
    switch (item.type) {
        case TYPE::DECORATION:
            if (goItem) engine.CompleteDeco(item.referenceDataDeco, goItem);
            break;
        case TYPE::TECH:
            if (goItem) engine.CompleteTech(item.referenceDataTechGroup, goItem);
            break;
        case TYPE::GAME:
            engine.CompleteGame();
            break;
        case TYPE::CONSOLE:
            engine.CompleteConsole();
            break;
        case TYPE::INSTRUMENT:
            engine.CompleteInstrument();
            break;
        case TYPE::SONG:
            engine.CompleteSong();
            break;
        case TYPE::UTENSILIO:
            engine.CompleteUtensilio();
            break;
        case TYPE::RECETA:
            engine.CompleteReceta();
            break;
        case TYPE::CONJUNTO:
            engine.CompleteModaSet();
            break;
        case TYPE::MODA_TOOL:
            engine.CompleteModatool();
            break;
    }
}

// The player goes on at the computer, and holds it into the camera. False: the hands stay empty.
bool BoxPresent::HandToFilm(PlayerStateManager& player) {
    const auto video = Engine::Get()->GetCurrentWorkingVideo(player.vidstarID);
    if (!video || !player.currentOrderQueue) return false;
    TComputer* const computer = ComputerAt(int(video->data->Id_group_pc));
    if (!computer || !computer->IsComplete()) return false;
    const bool automatic = video->data->Automatic == 1;
    player.currentOrderQueue->targetObject = computer;
    player.currentAction = automatic ? EPlayerActions::PA_ComputerUseAuto : EPlayerActions::PA_UseComputer;
    player.currentOrderQueue->wantedState =
        automatic ? EPlayerStates::PS_ComputerUseAuto : EPlayerStates::PS_ComputerUse;
    const BipedBones* bones = player.GetBipedbones();
    if (automatic || !bones || !bones->handBoneL) return false;
    Placing::PutUnder(*goItem, *bones->handBoneL);
    TransformCopy::GoToZero(*goItem);
    goUnboxing = goItem;
    return true;
}
