// A seat in a cinema. It knows its neighbours.
#pragma once
#include <vector>

#include "world/objects/TActionObject.h"

class TMovieSeat : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    std::vector<platform::Ref<TMovieSeat>> adjacentSeats;  // to its left and right
    Character associatedPlayer;                            // who has it
};
