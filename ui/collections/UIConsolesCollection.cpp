/*
 * Shows how full the board of consoles is and leads to the consoles shop. Filling the window hides
 * the HUD and leaving shows it again, so the two belong together; leaving also ends the shelf's
 * close-up. One progress check decides whether the shop button is shown, where the focus begins
 * and whether a click does anything.
 */
#include "ui/collections/UIConsolesCollection.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/vidstar/ProgressController.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(UIConsolesCollection, UIWindowScreen, shopButton, countText)

static bool IsShopOpen() {
    return Engine::Get()->progress->CheckProgressElement(ProgressController::ProgressElement::ConsolesShop);
}

void UIConsolesCollection::Awake() {
    Listen(shopButton->clicked, [this] { OnButtonShop(); });
}
void UIConsolesCollection::FillData() {
    Ui::ShowHud(false);
    const int room = HouseData::consolesSpace[std::size_t(Engine::Get()->current_house)];
    // Used places over room: with room for 6 and 2 free, this gives "4 / 6".
    countText->text = platform::Join(room - GamingPlatformDAO::FreeConsolesSpace(), " / ", room);
    shopButton->GetObject().SetActive(IsShopOpen());
    BeginAt(IsShopOpen() ? *shopButton : *closeButton);
}
void UIConsolesCollection::OnButtonShop() {
    if (!IsShopOpen()) return;
    // Leaves first, so the HUD is asked back before the shop opens.
    Out({});
    HouseRules::OpenWebShop(StoreType::Consoles);
}
void UIConsolesCollection::Out(delegate_OutFinished callback) {
    GameShelf::EndCloseUp();
    Ui::ShowHud(true);
    UIWindowScreen::Out(std::move(callback));
}
