// Instruments.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Instrument_data;
}  // namespace DAO
class UIGenericShopItemBox;

class UIAllInstruments : public UIGenericShop {
public:
    int activeFilter = 0;  // InstrumentDAO::InstrumentFamilyType
    void FillShop() override;
    void FillInstruments();
    void OnFilter(int index);
    void InstrumentItemSelected(const DAO::Instrument_data& instrument, UIGenericShopItemBox& box);
    UIGenericShopItemBox* GetInstrumentItemBox();
    void OnInstrumentsPurchaseClicked();
};
