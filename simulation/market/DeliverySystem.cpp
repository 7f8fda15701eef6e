#include "simulation/market/DeliverySystem.h"

#include <algorithm>

#include "characters/camera/CameraMove.h"
#include "characters/camera/OutlineObject.h"
#include "data/DAOExcel.h"
#include "data/tables/Delivery_data.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Log.h"
#include "services/interface/StaleNews.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/DeliveryKinds.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/BoxPresent.h"

using DAO::DAOExcel;

enum Delivered { onItsWay = 0, unpacked = 1, notOpened = 3 };  // values of the column Delivered

static BoxPresent* BoxOfTheHouse() {
    return Game::instance ? Game::instance->box.Get() : nullptr;
}

static void TellWhatCame(const DeliverySystem::Item& item, bool isUpstairs) {
    const DeliveryKind& kind = DeliveryKind::Of(item);
    News news(News::EType::NEW_PRODUCT_ARRIVE);
    news.title = kind.name(item);
    news.des = LocaleManager::getLiteral(kind.isLent(item)    ? "unpacked_lent"
                                         : kind.isSpare(item) ? "unpacked_spare"
                                         : kind.isFlat        ? "unpacked_on_shelf"
                                         : isUpstairs         ? "unpacked_upstairs"
                                                              : "unpacked_in_place");
    news.color = News::eventcolor::green;
    Ui::Tell(std::move(news));
}

static constexpr std::string_view firstParcel = "_notification_product_house_desc",
                                  nextParcel = "_notification_product_house_next";

static News NewsOfParcel(std::string_view textKey, const DeliverySystem::Item& item) {
    News news(News::EType::NEW_PRODUCT_ARRIVE);
    news.title = LocaleManager::getLiteral("_notification_product_house_title");
    news.des = LocaleManager::getLiteral(textKey, "name", DeliveryKind::Of(item).name(item));
    news.color = News::eventcolor::blue;
    news.waitTime = 10;
    return news;
}

static DeliverySystem::Item ItemOf(DAO::Delivery_data& row) {
    return {DeliverySystem::Item::TYPE(row.Type), &row, row.Reference_id1, int(row.Reference_id2)};
}

void DeliverySystem::SetDeliveries() {
    ResetNotOpened();
    std::vector<DAO::Delivery_data*> rows = DAOExcel::Delivery_data->FillData(
        [](const DAO::Delivery_data& row) {
            const bool isOfKnownKind = std::size_t(row.Type) < platform::EnumCount<Item::TYPE>();
            return row.Id_savegame == Engine::savegame && row.Delivered == onItsWay && isOfKnownKind;
        },
        [](const DAO::Delivery_data& a, const DAO::Delivery_data& b) {
            return a.Delivery_day < b.Delivery_day ? -1 : a.Delivery_day > b.Delivery_day;
        });
    items.clear();
    for (DAO::Delivery_data* row : rows) items.push_back(ItemOf(*row));
}

void DeliverySystem::Update() {
    if (!Loader::IsInHouse() || !BoxOfTheHouse() || CountDue() == 0) return;
    if (isShowing) return TellWhatWaits();
    ShowExpress(items.front());
    dueBefore_ = CountDue();
}

std::size_t DeliverySystem::CountDue() const {
    return std::size_t(std::ranges::count_if(
        items, [](const Item& item) { return item.delivery->Delivery_day <= Engine::Get()->current_day; }));
}

// Tells the player of new deliveries while the box waits to be opened, because there is only one box.
void DeliverySystem::TellWhatWaits() {
    const std::size_t due = CountDue();
    if (due > std::exchange(dueBefore_, due)) Ui::Tell(NewsOfParcel(nextParcel, items[due - 1]));
}

void DeliverySystem::ShowExpress(const Item& item) {
    BoxPresent* box = BoxOfTheHouse();
    if (!box) return;
    currentItem = item;
    state = 0;
    isShowing = true;
    box->Land();
    sendNotification();
    DeliveryKind::Of(item).arrive(item);
}

void DeliverySystem::FinishDelivery(bool isUpstairs) {
    const auto engine = Engine::Get();
    if (currentItem) {
        currentItem->delivery->Delivered = unpacked;
        currentItem->delivery->Save();
        TellWhatCame(*currentItem, isUpstairs);
        platform::Guarded([&] { DeliveryKind::Of(*currentItem).refresh(*engine, *currentItem); },
                          [] { return "the delivery"; });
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
    for (DAO::Delivery_data* row : DAOExcel::Delivery_data->FillData(isMeant)) {
        for (const std::string_view textKey : {firstParcel, nextParcel})
            Ui::TakeBack(NewsOfParcel(textKey, ItemOf(*row)));
        Engine::Get()->agendaDAO->RemoveRows(AgendaDAORowType::delivery, row->Delivery_day);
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

void DeliverySystem::sendNotification() {
    Ui::Tell(NewsOfParcel(firstParcel, *currentItem));
}

void DeliverySystem::ShowBox() {
    const BoxPresent* const box = BoxOfTheHouse();
    if (!box) return;
    Game::instance->SetCurrentFloor(0);
    CameraMove::ShowThing(box->GetObject());
    OutlineObject::PointOut(box->GetObject());
}

const platform::SceneObject* DeliverySystem::GetWaitingBox() const {
    const BoxPresent* const box = BoxOfTheHouse();
    return box && (isShowing || CountDue() > 0) ? &box->GetObject() : nullptr;
}
