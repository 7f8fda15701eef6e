// Brings what was bought to the delivery box in the house, one thing at a time: `deliverySystem` of Engine.
#pragma once
#include <cstdint>
#include <initializer_list>
#include <optional>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Delivery_data;
}

class DeliverySystem {
public:
    struct Item {
        ENUM_IN_CLASS(TYPE, int, DECORATION, TECH, GAME, CONSOLE, INSTRUMENT, SONG, UTENSILIO, RECETA,
                      CONJUNTO, MODA_TOOL)

        TYPE type = TYPE::DECORATION;
        DAO::Link<DAO::Delivery_data> delivery;
        // The id of what is inside; only the one of the type counts.
        std::int64_t referenceDataDeco = 0, referenceDataTech = 0, referenceDataConsole = 0,
                     referenceDataGame = 0;
        std::int64_t referenceInstrument = 0, referenceSong = 0, referenceReceta = 0, referenceUtensilio = 0;
        std::int64_t referenceModaSet = 0, referenceModaTool = 0;
        int referenceDataTechGroup = 0, referenceConsoleGroup = 0;
    };

    static float GetDeliveryTime() { return 0.2f; }  // days

    void SetDeliveries();  // reads what is still to come
    void Update();         // every game hour: brings what is due
    void ShowExpress(const Item& item);
    void FinishDelivery();                            // the player has opened the box
    void Withdraw(Item::TYPE type, std::int64_t id);  // it was only lent, and goes back unopened
    void ResetNotOpened();
    bool IsDeliveringAnyItem(std::initializer_list<Item::TYPE> types = {}) const;
    void sendNotification();

    int state = 0;           // 1 once the thing in the box is shown
    bool isShowing = false;  // a box stands in the house
    std::optional<Item> currentItem;
    std::vector<Item> items;  // still to come, the next one first
};
