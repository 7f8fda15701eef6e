/*
 * Shows how many pieces of a consumable the player has and limits how many can be bought.
 */
#include "ui/shops/fashion/UISilverThimbleShopItemBox.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"

COMPONENT_FROM(UISilverThimbleShopItemBox, UIGenericShopItemBox)

void UISilverThimbleShopItemBox::ShowNumber() {
    ownedNumber->GetObject().SetActive(true);
    ownedNumber->text = LocaleManager::getLiteral(
        "Tienes : ", "n", LocaleManager::formatNumber(std::int64_t(NumberOfconsumables)));
    // `most` is 99, so with 98 pieces the button still works and with 99 it does not.
    button->interactable = NumberOfconsumables < most;
}
