#include "ui/shops/UINewejjShop.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectivePrice.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/TechnologyOffers.h"
#include "ui/shops/UIGenericShopItemBox.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UINewejjShop, UIGenericShop, chromaFilter)

namespace {

int GroupInUse() {
    const auto& order = HouseRules::GetPlayer().currentOrderQueue;
    const Ref<TObject> computer = order ? HouseRules::ComputerToImprove(*order) : nullptr;
    return computer ? computer->GetGroup() : 0;
}

// Whether this is the phone that the player must still buy for the story.
bool IsGoal(const DAO::Technology_item& tech) {
    using Phone = TechnologyDAO::EMobiles;
    const auto isFor = [&](EObjetivo goal, Phone phone) {
        return tech.Id == TechnologyDAO::GetMobile(phone)->Id &&
               Engine::Get()->narrativa->IsVisualObjectiveActive(goal) && !ObjectivePrice::IsOnItsWay(goal);
    };
    return isFor(EObjetivo::Casa2_ComprarMovil, Phone::Blackberry) ||
           isFor(EObjetivo::Casa4_ComprarMovil, Phone::Iphone);
}

void ShowOwnership(const DAO::Technology_item& tech, UIGenericShopItemBox& box) {
    using enum UIGenericShopItemBox::itemState;
    const DAO::Technology_owned* const row = TechnologyOffers::FindOwned(tech, GroupInUse());
    box.ChangeState(row ? owned : normal);
    box.ShowOnItsWay(row && row->Purchasestate == int(PuchaseState::Delivering));
}

}  // namespace

// The first tab shows everything. Every other tab shows one kind of thing, such as monitors or phones.
void UINewejjShop::Awake() {
    Listen(tabs->picked, [this](int tab) { SetFilter(tab - 1); });
    for (Tab* tab : tabs->GetObject().FindComponents<Tab>())
        if (tab->text->empty()) tab->tooltip = LocaleManager::getLiteral("part_" + tab->GetObject().name);
}

void UINewejjShop::ResetFilter() {
    filter = -1;
    tabs->chosen = 0;
}

void UINewejjShop::SetFilter(int model) {
    filter = model;
    FillShop();
}

void UINewejjShop::FillShop() {
    chromaFilter->SetActive(Engine::GetChannelType() == ChannelType::Music);
    TechnologyDAO::Items offers = TechnologyOffers::For(GroupInUse());
    std::erase_if(offers,
                  [this](const DAO::Technology_item* tech) { return filter >= 0 && tech->Model != filter; });
    std::ranges::stable_partition(offers, [](const auto* tech) { return IsGoal(*tech); });
    Fill(offers, [this](const DAO::Technology_item& tech, UIGenericShopItemBox& box) {
        box.Show(TechnologyDAO::GetItemName(tech), TechnologyDAO::GetItemSprite(tech));
        box.SetPrice(TechnologyDAO::GetTechPrice(tech));
        const TechnologyOffers::Rank rank = TechnologyOffers::RankOf(tech);
        box.ShowQuality(rank.place, rank.of, int(tech.Reward_rendering));
        ShowOwnership(tech, box);
        box.callbackPurchase = [this, &tech](UIGenericShopItemBox& pressed) { ItemSelected(tech, pressed); };
    });
}

// Buys the thing without filling the list again, because that would scroll it to the top.
void UINewejjShop::ItemSelected(const DAO::Technology_item& tech, UIGenericShopItemBox& box) {
    if (!CanPay(TechnologyDAO::GetTechPrice(tech))) return;
    Engine::Get()->PurchaseTech(tech, GroupInUse());
    ShowOwnership(tech, box);
    SoundManager::playSound("tienda_comprar");
}
