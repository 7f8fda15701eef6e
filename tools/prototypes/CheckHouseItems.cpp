#include "tools/prototypes/CheckHouseItems.h"

#include "data/DAOExcel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Immediate.h"
#include "platform/ui/Interface.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "tools/debug/OnScreenLog.h"
#include "world/objects/FindThing.h"
#include "world/objects/consoles/TGenericConsole.h"
#include "world/objects/furniture/TDecoration.h"

using namespace platform;

COMPONENT(CheckHouseItems)

void CheckHouseItems::Start() {
    World::Get().KeepAcrossScenes(GetObject());
}

void CheckHouseItems::Update() {
    const auto engine = Engine::Get();
    if (!engine) return;
    const float wide = Interface::GetSize().x;
    const Rect first{0, wide * .2f, wide * .1f, wide * .05f};
    if (Immediate::Button(first, "Check Items")) CheckItems();
    if (Immediate::Button({wide * .1f, first.y, first.width, first.height}, "Check consoles"))
        CheckConsoles();
}

void CheckHouseItems::CheckItems() {
    const int house = Engine::Get()->current_house;
    const auto items = DecorationDAO::GetAllItemsFromHouse();
    for (const DAO::Decoration_item* item : items)
        if (!FindThing<TDecoration>([&](TDecoration& thing) { return thing.type == item->Id; }))
            LogWarning("Could not get copy of deco id=", item->Id, " ", item->Image_path,
                       " casa=", house + 1);
    OnScreenLog::Add(Join("items checked=", items.size(), " casa=", house + 1));
}

void CheckHouseItems::CheckConsoles() {
    const int house = Engine::Get()->current_house;
    const auto consoles = DAO::DAOExcel::Gaming_platform->fill();
    for (const DAO::Gaming_platform* row : consoles)
        if (!FindThing<TGenericConsole>(
                [&](TGenericConsole& thing) { return int(thing.platform) == row->Id; }))
            LogWarning("Could not get copy of console ",
                       NameOf(GamingPlatformDAO::GamingPlatform(std::int64_t(row->Id))), " ", house);
    OnScreenLog::Add(Join("consoles checked=", consoles.size(), " casa=", house + 1));
}
