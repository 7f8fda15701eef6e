// Orders an outfit from a teammate: styles, houses, season, garments and a budget. Opened with an
// OutfitToOrder.
#pragma once
#include <array>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
class Portrait;
}  // namespace platform
class PlayerStateManager;
class UIModaSetCollabCreation_ToggleGroup;

class UIModaSetCollabCreation : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;

    // ---- Set by its template.
    platform::Ref<platform::Button> createButton;  // its text is the price
    platform::Ref<UIModaSetCollabCreation_ToggleGroup> styleGroup, brandGroup, seasonGroup, budgetGroup,
        clothGroup;
    platform::Ref<platform::Label> title, styleCostDisplay, budgetCostDisplay, clothsCostDisplay,
        currentMoneyDisplay;
    platform::Ref<platform::Portrait> portrait;

protected:
    std::string Work() const override;

private:
    void FillGroups();
    void UpdateCostValues();
    bool IsComplete() const;
    void OnButonCreate();
    void StartCreation();

    platform::Ref<PlayerStateManager> playerCreator;
    float cost_ = 0;
};
