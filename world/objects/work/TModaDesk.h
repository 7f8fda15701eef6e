// The fashion desk: outfits, colours, hair and make-up begin here.
#pragma once
#include "services/interface/Refusal.h"
#include "world/objects/work/TGenericTaller.h"

class TModaDesk : public TGenericTaller {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
    static Refusal WhyNoneOnSale();  // of workbenches
};
