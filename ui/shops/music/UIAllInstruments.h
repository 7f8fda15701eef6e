// Twang Town: instruments, a tab for each family.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Instrument_data;
}

class UIAllInstruments : public UIGenericShop {
public:
    void Awake() override;
    void FillShop() override;

private:
    void InstrumentItemSelected(const DAO::Instrument_data& instrument);
};
