#include "simulation/market/DeliveryKinds.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Technology_item.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TComputerPart.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TGenericUtensilio.h"

using DAO::DAOExcel;
using Item = DeliverySystem::Item;
using Contents = DeliveryKind::Contents;

namespace {

constexpr PuchaseState here = PuchaseState::Delivered;

ObjectsLoader& Rooms() {
    return *Engine::Get()->objectsLoader;
}
ItemsAssigner& Props() {
    return *Game::instance->itemsAssigner;
}
Node ObjectOf(const auto& component) {
    return component ? Node(component->GetObject()) : Node();
}
void RefreshShelves(Engine& engine, const Item&) {
    if (engine.gamesShelf) engine.gamesShelf->InitShelves();
}

// ---- Computers and their parts, and phones.

template <class Part>
Node FindPart(int group) {
    return ObjectOf(FindThing<Part>(
        [group](const Part& part) { return part.computer && part.GetGroup() == group && part.IsActive(); }));
}

Contents OpenTech(const Item& item) {
    const auto tech = TechnologyDAO::GetTechById(item.reference);
    if (!tech) return {};
    if (tech->Model == int(TechnologyDAO::PCParts::Software))
        return {Props().GetFactoryItem("software_" + std::to_string(tech->Model_level + 1)),
                FindPart<TCase>(item.group)};
    const Node thing = Rooms().CreateTech(item.group, *tech);
    const bool isPhone = tech->Model == int(TechnologyDAO::PCParts::Mobile);
    return {thing, isPhone ? FindPart<TKeyboard>(item.group) : Rooms().GetTechDestiny(item.group, *tech)};
}
void RefreshTech(Engine& engine, const Item& item) {
    const DAO::Technology_item& tech = *DAOExcel::Technology_item->getByid(item.reference);
    if (tech.Model == int(TechnologyDAO::PCParts::Mobile))
        engine.narrativa->OnConfigureMobileEvent(int(tech.Model_level));
    TComputer* const computer = ComputerAt(item.group);
    if (computer && tech.Model == int(TechnologyDAO::PCParts::PC)) {
        computer->UpdateIsComplete();  // the new case may complete it
        computer->NewDeliveryPC();
    }
}

// ---- Things that have a fixed place in a room.

Contents OpenDecoration(const Item& item) {
    const auto row = DecorationDAO::GetItem(item.reference);
    if (!row) return {};
    const Node thing = Rooms().CreateDecoration(*row);
    return {thing, Rooms().GetDecorationDestiny(*row)};
}
Contents OpenConsole(const Item& item) {
    const Node thing = Rooms().CreateConsole(GamingPlatformDAO::GamingPlatform(item.reference));
    DAO::Gaming_platforms_owned asPlayed;
    asPlayed.Id_platform = item.reference;
    asPlayed.Active = 1;
    const Node place = Rooms().GetConsoleDestiny(asPlayed);
    GamingPlatformDAO::SetConsoleCompleted(item.reference, item.group);
    return {thing, place};
}
bool IsMissingIn(const auto& things, const Item& item) {
    return std::ranges::none_of(things, [&](const auto* one) { return one->Id == item.reference; });
}

bool IsSpareInstrument(const Item& item) {
    return IsMissingIn(InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased), item);
}
Contents OpenInstrument(const Item& item) {
    InstrumentDAO::SetInstrumentCompleted(item.reference);
    const auto row = InstrumentDAO::GetInstrument(item.reference);
    const Node thing = row ? Rooms().GetInstrument(Instrument(item.reference)) : nullptr;
    Rooms().DeleteOldInstruments();
    if (!thing) platform::LogError("BoxPresent : Instrument goItem is NULL");
    return {thing, row && !IsSpareInstrument(item) ? Rooms().GetInstrumentDestiny(*row) : nullptr, true};
}
Contents OpenUtensilio(const Item& item) {
    UtensilioDAO::SetUtensilioCompleted(item.reference);
    Rooms().DeleteOldCocinaTools();
    const auto row = UtensilioDAO::GetById(item.reference);
    if (!row) return {};
    return {ObjectOf(Rooms().GetUtensilio(item.reference)), Rooms().GetUtensilioDestiny(*row), true};
}
Contents OpenModaTool(const Item& item) {
    ModaShopDAO::SetProductCompleted(item.reference);
    Rooms().DeleteOldModaTools();
    const auto row = DAOExcel::Moda_shop_data->getByid(item.reference);
    if (!row) return {};
    return {ObjectOf(Rooms().GetTaller(*row)), Rooms().GetTallerDestiny(*row), true};
}

void RefreshInstrument(Engine& engine, const Item& item) {
    if (IsSpareInstrument(item)) return;
    if (const auto thing = engine.objectsLoader->GetInstrument(Instrument(item.reference)))
        engine.objectsLoader->ReUpdateInstrument(thing->GetComponent<TGenericInstrument>());
}
void RefreshModaTool(Engine& engine, const Item& item) {
    const DAO::Moda_shop_data& tool = *DAOExcel::Moda_shop_data->getByid(item.reference);
    engine.objectsLoader->ReUpdateModaTaller(engine.objectsLoader->GetTaller(tool));
    using Lesson = PostTutorial;
    if (tool.Sub_type == "dyeing") Tutorial::StartPostTutorial(Lesson::ModaTintes);
    if (tool.Sub_type == "hairdress") Tutorial::StartPostTutorial(Lesson::ModaPeluqueria);
    if (tool.Sub_type == "makeup") Tutorial::StartPostTutorial(Lesson::ModaMaquillaje);
}

template <auto table>
std::string NameIn(const Item& item) {
    const auto row = (*table)->getByid(item.reference);
    return row ? row->Name : std::string();
}

template <auto thing>
bool IsLentIn(const Item& item) {
    return ShelfRules::IsLent(thing, item.reference);
}

constexpr DeliveryKind kinds[] = {
    {.type = Item::TYPE::DECORATION,
     .name =
         [](const Item& item) {
             const auto row = DecorationDAO::GetItem(item.reference);
             return row ? DecorationDAO::GetItemName(*row) : std::string();
         },
     .arrive = [](const Item& item) { DecorationDAO::SetDecoState(item.reference, here); },
     .open = OpenDecoration,
     .install =
         [](Engine& engine, const Item& item, const Node& thing) {
             if (thing) engine.CompleteDeco(item.reference, thing);
         }},
    {.type = Item::TYPE::TECH,
     .name =
         [](const Item& item) {
             const auto row = TechnologyDAO::GetTechById(item.reference);
             return row ? TechnologyDAO::GetItemName(*row) : std::string();
         },
     .arrive = [](const Item& item) { TechnologyDAO::SetTechOwnedState(item.reference, here, item.group); },
     .open = OpenTech,
     .install =
         [](Engine& engine, const Item& item, const Node& thing) {
             if (thing) engine.CompleteTech(item.group, thing);
         },
     .refresh = RefreshTech},
    {.type = Item::TYPE::GAME,
     .isFlat = true,
     .name = NameIn<&DAOExcel::Gaming_game>,
     .isLent = IsLentIn<&DAO::Gaming_game_owned::Id_game>,
     .arrive = [](const Item& item) { GamingGamesOwnedDAO::setGameOwnedState(item.reference, here); },
     .open = [](const Item& item) { return Contents{Props().GetCopyOfGame(item.reference)}; },
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteGame(); },
     .refresh = RefreshShelves},
    {.type = Item::TYPE::CONSOLE,
     .name =
         [](const Item& item) {
             return GamingGameLibraryDAO::getConsoleFullName(
                 GamingPlatformDAO::GetConsoleEnumName(item.reference));
         },
     .arrive = [](const Item& item) { GamingPlatformDAO::setPlatformOwnedState(item.reference, here); },
     .open = OpenConsole,
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteConsole(); },
     .refresh = [](Engine& engine, const Item&) { engine.objectsLoader->ReUpdateConsoles(); }},
    {.type = Item::TYPE::INSTRUMENT,
     .name = [](const Item& item) { return InstrumentDAO::GetInstrumentName(item.reference); },
     .isSpare = IsSpareInstrument,
     .open = OpenInstrument,
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteInstrument(); },
     .refresh = RefreshInstrument},
    {.type = Item::TYPE::SONG,
     .isFlat = true,
     .name = NameIn<&DAOExcel::Music_song>,
     .isLent = IsLentIn<&DAO::Music_song_owned::Id_song>,
     .arrive = [](const Item& item) { MusicSongsOwnedDAO::setSongOwnedState(item.reference, here); },
     .open = [](const Item& item) { return Contents{Props().GetCopyOfSong(item.reference)}; },
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteSong(); },
     .refresh = RefreshShelves},
    {.type = Item::TYPE::UTENSILIO,
     .name = [](const Item& item) { return UtensilioDAO::GetUtensilioName(item.reference); },
     .isSpare =
         [](const Item& item) {
             return IsMissingIn(UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased), item);
         },
     .open = OpenUtensilio,
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteUtensilio(); },
     .refresh =
         [](Engine& engine, const Item& item) {
             engine.objectsLoader->ReUpdateCocinaUtensilio(engine.objectsLoader->GetUtensilio(item.reference),
                                                           true);
         }},
    {.type = Item::TYPE::RECETA,
     .isFlat = true,
     .name = NameIn<&DAOExcel::Cocina_receta>,
     .isLent = IsLentIn<&DAO::Cocina_receta_owned::Id_receta>,
     .arrive = [](const Item& item) { CocinaRecetaOwnedDAO::SetRecetaOwnedState(item.reference, here); },
     .open = [](const Item& item) { return Contents{Props().GetCopyOfReceta(item.reference)}; },
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteReceta(); },
     .refresh = RefreshShelves},
    {.type = Item::TYPE::CONJUNTO,
     .isFlat = true,
     .name = NameIn<&DAOExcel::Moda_set>,
     .isLent = IsLentIn<&DAO::Moda_set_owned::Id_set>,
     .arrive = [](const Item& item) { ModaSetOwnedDAO::SetSetOwnedState(item.reference, here); },
     .open = [](const Item& item) { return Contents{Props().GetCopyOfConjunto(item.reference)}; },
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteModaSet(); },
     .refresh = RefreshShelves},
    {.type = Item::TYPE::MODA_TOOL,
     .name =
         [](const Item& item) {
             const auto row = DAOExcel::Moda_shop_data->getByid(item.reference);
             return row ? ModaShopDAO::GetProductName(row->Product) : std::string();
         },
     .arrive =
         [](const Item& item) {
             // A workbench whose parcel was left half open stays in use, because the old one is gone.
             const auto bench = ModaShopDAO::GetProductById(item.reference);
             if (bench && ModaShopDAO::IsOnItsWay(*bench))
                 ModaShopDAO::SetProductOwnedState(item.reference, here);
         },
     .open = OpenModaTool,
     .install = [](Engine& engine, const Item&, const Node&) { engine.CompleteModatool(); },
     .refresh = RefreshModaTool},
};
static_assert(platform::HasRowOfEach(kinds, &DeliveryKind::type),
              "each kind of delivery has its row, in order");

}  // namespace

const DeliveryKind& DeliveryKind::Of(const Item& item) {
    return kinds[std::size_t(item.type)];
}
