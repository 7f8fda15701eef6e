// All cards there are for this kind of channel, those in the deck, and what a video with them costs.
#pragma once
#include <array>

#include "platform/core/Routine.h"
#include "ui/framework/UIGenericScreen.h"

enum class HUDOptions : int;

class UIAlbum : public UIGenericScreen {
public:
    platform::Routine FillAlbum();
    void OnButtonSectionShow(int section);
    void refresh_points();
    void updateStats();
    void updateVisibility();
    void LBClick();
    void RBClick();
    void OnHUDOption(HUDOptions option);
    void OnButtonClose();

    bool refill = true;  // the cards changed
    int current_section = 0, current_cards_filter = 0;
    int total_actives = 0;
    std::array<int, 4> total_actives_section{};
    float energy_cost = 0;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnDisable() override;
};
