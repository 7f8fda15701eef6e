// What is in the fridge. It opens when the player's Vidstar stands before it.
#pragma once
#include <string>

#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Food_data;
}
class UIFreezerItemBox;

class UIFoodScreen : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void FillData() override;
    UIFreezerItemBox* FillBox(const DAO::Food_data& food, int q);  // q below 0: it never runs out
    UIFreezerItemBox* GetBoxItem();
    void OnButtonClose() override;
    void OnButtonStore();

    // ---- Set by its template.
    std::string origianlBoxItem;
    platform::Ref<platform::SceneObject> trContent;
    platform::Ref<platform::Button> shopButton;

private:
    bool firstAdded = false;  // a box has the focus
};
