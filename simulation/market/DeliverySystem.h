// Brings what was bought to the delivery box in the house, one thing at a time: `deliverySystem` of Engine.
#pragma once
#include <cstdint>
#include <optional>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Delivery_data;
}
namespace platform {
class SceneObject;
}

class DeliverySystem {
public:
    struct Item {  // what the kinds do: DeliveryKinds
        ENUM_IN_CLASS(TYPE, int, DECORATION, TECH, GAME, CONSOLE, INSTRUMENT, SONG, UTENSILIO, RECETA,
                      CONJUNTO, MODA_TOOL)

        TYPE type = TYPE::DECORATION;
        DAO::Link<DAO::Delivery_data> delivery;
        std::int64_t reference = 0;  // the id of what is inside, in the table of its type
        int group = 0;               // the desk or the spot that it is for
    };

    static float GetDeliveryTime() { return 0.2f; }  // days

    void SetDeliveries();  // reads what is still to come
    void Update();         // every game hour: brings what is due
    void ShowExpress(const Item& item);
    void FinishDelivery(bool isUpstairs = false);     // the player has opened the box
    void Withdraw(Item::TYPE type, std::int64_t id);  // it was only lent, and goes back unopened
    void ResetNotOpened();
    bool IsDeliveringAnyItem() const { return currentItem.has_value(); }
    void sendNotification();
    static void ShowBox();                               // where it stands in the house
    const platform::SceneObject* GetWaitingBox() const;  // there, or within the hour

    int state = 0;           // 1 once the thing in the box is shown
    bool isShowing = false;  // a box stands in the house
    std::optional<Item> currentItem;
    std::vector<Item> items;  // still to come, the next one first

private:
    void TellWhatWaits();
    std::size_t CountDue() const;

    std::size_t dueBefore_ = 0;  // when that was last looked at
};
