#include "ui/shops/music/UIAllInstruments.h"

#include "data/tables/Instrument_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tag.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/ToolLine.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "ui/shops/UIGenericShopItemBox.h"

using namespace platform;

COMPONENT_FROM(UIAllInstruments, UIGenericShop)

void UIAllInstruments::Awake() {
    Listen(tabs->picked, [this](int) { FillShop(); });
}

static void ShowOwnership(const DAO::Instrument_data& instrument, UIGenericShopItemBox& box) {
    const PuchaseState state = InstrumentDAO::IsInstrumentOwnedState(instrument.Id);
    const auto inUse = InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased);
    // Before the sale, a better one that is still on its way counts, too.
    const bool hasBetter = ToolLine::HasBetter(
        instrument, state == PuchaseState::NotOwned ? InstrumentDAO::GetAllOwnedInstruments() : inUse);
    const auto* const leaves =
        InstrumentDAO::HasTalentFor(instrument) ? ToolLine::ReplacedBy(instrument, inUse) : nullptr;
    box.ShowPurchaseOfTool(state, hasBetter, leaves ? InstrumentDAO::GetInstrumentName(leaves->Id) : "");
}

void UIAllInstruments::FillShop() {
    Fill(InstrumentDAO::GetStoreInstrumentsByFamily(tabs->chosen),
         [this](const DAO::Instrument_data& instrument, UIGenericShopItemBox& box) {
             box.Show(InstrumentDAO::GetInstrumentName(instrument.Id),
                      InstrumentDAO::GetInstrumentImage(instrument));
             box.style->text = InstrumentDAO::GetFamilyName(int(instrument.Instrument_family));
             box.discount->text = InstrumentDAO::TellMissingTalent(instrument);
             Show(box.discount, !InstrumentDAO::HasTalentFor(instrument));
             box.SetPrice(instrument.Price);
             ShowOwnership(instrument, box);
             box.callbackPurchase = [this, &instrument](UIGenericShopItemBox&) {
                 InstrumentItemSelected(instrument);
             };
         });
}

void UIAllInstruments::InstrumentItemSelected(const DAO::Instrument_data& instrument) {
    if (!InstrumentDAO::HasTalentFor(instrument))
        return Explain(InstrumentDAO::TellMissingTalent(instrument, "_shop_instrument_need_talent"));
    if (!InstrumentDAO::HasRoomFor(instrument)) return Refuse("_shop_no_instrument_space_text");
    if (!CanPay(instrument.Price)) return;
    Engine::Get()->purchaseInstrument(instrument);
    // The new one may take the place of plainer ones, so their boxes change, too.
    const auto onShow = InstrumentDAO::GetStoreInstrumentsByFamily(tabs->chosen);
    for (std::size_t i = 0; i < genericItemBoxList.size(); ++i)
        ShowOwnership(*onShow[i], *genericItemBoxList[i]);
    SoundManager::playSound("tienda_comprar");
}
