/*
 * Compares lists from the game's data with the things that stand in the current house, and logs a
 * warning for each entry without a match. One button checks the furniture and the other the
 * consoles. Both checks only search and report, and end with a count on the screen.
 */
#include "tools/prototypes/CheckHouseItems.h"

#include "data/DAOExcel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "tools/debug/OnScreenLog.h"
#include "world/objects/FindThing.h"
#include "world/objects/consoles/TGenericConsole.h"
#include "world/objects/furniture/TDecoration.h"

using namespace platform;

COMPONENT(CheckHouseItems, items, consoles)

void CheckHouseItems::Awake() {
    Listen(items->clicked, [this] { CheckItems(); });
    Listen(consoles->clicked, [this] { CheckConsoles(); });
}

void CheckHouseItems::CheckItems() {
    const int house = Engine::Get()->current_house;
    const auto items = DecorationDAO::GetAllItemsFromHouse();
    // One thing with the right id is enough, so this tells whether an item is present, not how
    // often.
    for (const DAO::Decoration_item* item : items)
        if (!FindThing<TDecoration>([&](TDecoration& thing) { return thing.type == item->Id; }))
            LogWarning("Could not get copy of deco id=", item->Id, " ", item->Image_path,
                       " casa=", house + 1);
    // Counts the entries looked for, including those not found. Houses are numbered from 0 but
    // shown from 1, so house 0 reads casa=1.
    OnScreenLog::Add(Join("items checked=", items.size(), " casa=", house + 1));
}

void CheckHouseItems::CheckConsoles() {
    const int house = Engine::Get()->current_house;
    // Goes through the whole console table, whereas CheckItems asks for the items of a house.
    const auto consoles = DAO::DAOExcel::Gaming_platform->fill();
    for (const DAO::Gaming_platform* row : consoles)
        if (!FindThing<TGenericConsole>(
                [&](TGenericConsole& thing) { return int(thing.platform) == row->Id; }))
            LogWarning("Could not get copy of console ",
                       NameOf(GamingPlatformDAO::GamingPlatform(std::int64_t(row->Id))), " ", house);
    OnScreenLog::Add(Join("consoles checked=", consoles.size(), " casa=", house + 1));
}
