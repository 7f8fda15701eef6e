#include "world/objects/work/TChefDesk.h"

#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TReceiptShelf.h"

COMPONENT_FROM(TChefDesk, TGenericUtensilio)

static constexpr int pantry = 1, buyFood = 2, buyTools = 3, inventRecipe = 4;

void TChefDesk::Start() {
    TGenericUtensilio::Start();
    SetName("chef_desk");
}

bool TChefDesk::CheckOutline() const {
    return TActionObject::CheckOutline() && !Tutorial::IsRunning();
}
std::vector<MenuData> TChefDesk::Offer() {
    if (!IsPlayerFree() || Tutorial::IsRunning()) return {};
    const std::vector<MenuData> options{
        TReceiptShelf::InventOption(inventRecipe), Option("open_pantry", pantry),
        Option("cook_buy_ingredients", buyFood), Option("cook_buy_tools", buyTools)};
    return options;
}
void TChefDesk::OnActionClicked(int action) {
    NotClickedObject();
    if (action == inventRecipe) TReceiptShelf::Invent();
    if (action == pantry) Ui::ShowScreen(EPopup::Despensa);
    if (action == buyFood) HouseRules::OpenWebShop(HouseRules::Store::Ingredients);
    if (action == buyTools) HouseRules::OpenWebShop(HouseRules::Store::Utensilios);
}
