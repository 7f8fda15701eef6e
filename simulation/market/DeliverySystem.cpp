#include "simulation/market/DeliverySystem.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TComputerPart.h"
#include "world/objects/work/TGenericInstrument.h"

using DAO::DAOExcel;

enum Delivered { onItsWay = 0, unpacked = 1, notOpened = 3 };  // column Delivered

static DeliverySystem::Item ItemOf(DAO::Delivery_data& row) {
    using TYPE = DeliverySystem::Item::TYPE;
    DeliverySystem::Item item;
    item.type = TYPE(row.Type);
    item.delivery = &row;
    switch (item.type) {
        case TYPE::DECORATION:
            item.referenceDataDeco = row.Reference_id1;
            break;
        case TYPE::TECH:
            item.referenceDataTech = row.Reference_id1;
            item.referenceDataTechGroup = int(row.Reference_id2);
            break;
        case TYPE::GAME:
            item.referenceDataGame = row.Reference_id1;
            break;
        case TYPE::CONSOLE:
            item.referenceDataConsole = row.Reference_id1;
            item.referenceConsoleGroup = int(row.Reference_id2);
            break;
        case TYPE::INSTRUMENT:
            item.referenceInstrument = row.Reference_id1;
            break;
        case TYPE::SONG:
            item.referenceSong = row.Reference_id1;
            break;
        case TYPE::UTENSILIO:
            item.referenceUtensilio = row.Reference_id1;
            break;
        case TYPE::RECETA:
            item.referenceReceta = row.Reference_id1;
            break;
        case TYPE::CONJUNTO:
            item.referenceModaSet = row.Reference_id1;
            break;
        case TYPE::MODA_TOOL:
            item.referenceModaTool = row.Reference_id1;
            break;
    }
    return item;
}

static BoxPresent* BoxOfTheHouse() {
    return Game::instance ? Game::instance->box.Get() : nullptr;
}

void DeliverySystem::SetDeliveries() {
    ResetNotOpened();
    std::vector<DAO::Delivery_data*> rows = DAOExcel::Delivery_data->FillData(
        [](const DAO::Delivery_data& row) {
            return row.Id_savegame == Engine::savegame && row.Delivered == onItsWay;
        },
        [](const DAO::Delivery_data& a, const DAO::Delivery_data& b) {
            return a.Delivery_day < b.Delivery_day ? -1 : a.Delivery_day > b.Delivery_day;
        });
    items.clear();
    for (DAO::Delivery_data* row : rows) items.push_back(ItemOf(*row));
}

void DeliverySystem::Update() {
    if (isShowing || items.empty() || !Loader::IsInHouse() || !BoxOfTheHouse()) return;
    if (items.front().delivery->Delivery_day > Engine::Get()->current_day) return;
    ShowExpress(items.front());
}

void DeliverySystem::ShowExpress(const Item& item) {
    BoxPresent* box = BoxOfTheHouse();
    if (!box) return;
    currentItem = item;
    state = 0;
    isShowing = true;
    box->MakeAppear();
    sendNotification();

    using TYPE = Item::TYPE;
    constexpr PuchaseState here = PuchaseState::Delivered;
    switch (item.type) {
        case TYPE::DECORATION:
            DecorationDAO::SetDecoState(item.referenceDataDeco, here);
            break;
        case TYPE::TECH:
            TechnologyDAO::SetTechOwnedState(item.referenceDataTech, here, item.referenceDataTechGroup);
            break;
        case TYPE::GAME:
            GamingGamesOwnedDAO::setGameOwnedState(item.referenceDataGame, here);
            break;
        case TYPE::CONSOLE:
            GamingPlatformDAO::setPlatformOwnedState(item.referenceDataConsole, here);
            break;
        case TYPE::SONG:
            MusicSongsOwnedDAO::setSongOwnedState(item.referenceSong, here);
            break;
        case TYPE::RECETA:
            CocinaRecetaOwnedDAO::SetRecetaOwnedState(item.referenceReceta, here);
            break;
        case TYPE::CONJUNTO:
            ModaSetOwnedDAO::SetSetOwnedState(item.referenceModaSet, here);
            break;
        case TYPE::MODA_TOOL:
            ModaShopDAO::SetProductOwnedState(item.referenceModaTool, here);
            break;
        case TYPE::INSTRUMENT:
        case TYPE::UTENSILIO:
            break;  // theirs stays until it stands in the room
    }
}

// What shows the new thing in the house: shelves, desks, the kitchen.
static void RefreshHouse(Engine& engine, const DeliverySystem::Item& item) {
    using TYPE = DeliverySystem::Item::TYPE;
    switch (item.type) {
        case TYPE::GAME:
        case TYPE::SONG:
        case TYPE::RECETA:
        case TYPE::CONJUNTO:
            if (engine.gamesShelf) engine.gamesShelf->InitShelves();
            break;
        case TYPE::CONSOLE:
            engine.objectsLoader->ReUpdateConsoles();
            break;
        case TYPE::INSTRUMENT:
            if (const auto thing = engine.objectsLoader->GetInstrument(Instrument(item.referenceInstrument)))
                engine.objectsLoader->ReUpdateInstrument(thing->GetComponent<TGenericInstrument>());
            break;
        case TYPE::UTENSILIO:
            engine.objectsLoader->ReUpdateCocinaUtensilio(
                engine.objectsLoader->GetUtensilio(item.referenceUtensilio), true);
            break;
        case TYPE::MODA_TOOL: {
            const DAO::Moda_shop_data& tool = *DAOExcel::Moda_shop_data->getByid(item.referenceModaTool);
            engine.objectsLoader->ReUpdateModaTaller(engine.objectsLoader->GetTaller(tool));
            using Lesson = PostTutorial;
            if (tool.Sub_type == "dyeing") Tutorial::StartPostTutorial(Lesson::ModaTintes);
            if (tool.Sub_type == "hairdress") Tutorial::StartPostTutorial(Lesson::ModaPeluqueria);
            if (tool.Sub_type == "makeup") Tutorial::StartPostTutorial(Lesson::ModaMaquillaje);
            break;
        }
        case TYPE::TECH: {
            const DAO::Technology_item& tech = *DAOExcel::Technology_item->getByid(item.referenceDataTech);
            if (tech.Model == int(TechnologyDAO::PCParts::Mobile))
                engine.narrativa->OnConfigureMobileEvent(int(tech.Model_level));
            TComputer* const computer = ComputerAt(item.referenceDataTechGroup);
            if (computer && tech.Model == int(TechnologyDAO::PCParts::PC)) {
                computer->UpdateIsComplete();  // with its new case
                computer->NewDeliveryPC();
            }
            break;
        }
        case TYPE::DECORATION:
            break;
    }
}

void DeliverySystem::FinishDelivery() {
    const auto engine = Engine::Get();
    if (currentItem) {
        currentItem->delivery->Delivered = unpacked;
        currentItem->delivery->Save();
        platform::Guarded([&] { RefreshHouse(*engine, *currentItem); }, [] { return "the delivery"; });
    }
    isShowing = false;
    currentItem.reset();
    SetDeliveries();
}

void DeliverySystem::Withdraw(Item::TYPE type, std::int64_t id) {
    const auto isMeant = [&](const DAO::Delivery_data& row) {
        return row.Id_savegame == Engine::savegame && row.Type == int(type) && row.Reference_id1 == id &&
               row.Delivered != unpacked;
    };
    if (isShowing && currentItem && isMeant(*currentItem->delivery)) {
        isShowing = false;
        currentItem.reset();
        if (BoxPresent* box = BoxOfTheHouse()) box->ResetBox();
    }
    DAOExcel::Delivery_data->DeleteData(isMeant);
    SetDeliveries();
}

void DeliverySystem::ResetNotOpened() {
    BoxPresent* box = BoxOfTheHouse();
    if (!box || (box->itemShown && !box->DidEnd())) return;
    if (!isShowing) box->ResetBox();
    for (DAO::Delivery_data* row : DAOExcel::Delivery_data->fill())
        if (row->Id_savegame == Engine::savegame && row->Delivered == notOpened) row->Delivered = onItsWay;
}

bool DeliverySystem::IsDeliveringAnyItem(std::initializer_list<Item::TYPE> types) const {
    if (!currentItem) return false;
    return types.size() == 0 || std::ranges::find(types, currentItem->type) != types.end();
}

void DeliverySystem::sendNotification() {
    News news(News::EType::NEW_PRODUCT_ARRIVE);
    news.title = LocaleManager::getLiteral("_notification_product_house_title");
    news.des = LocaleManager::getLiteral("_notification_product_house_desc");
    news.color = News::eventcolor::blue;
    news.waitTime = 10;
    Ui::Tell(std::move(news));
}
