// What is in the fridge.
#pragma once
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Food_data;
}  // namespace DAO
class UIFreezerItemBox;

class UIFoodScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    UIFreezerItemBox* FillBox(const DAO::Food_data& food, int q);
    UIFreezerItemBox* GetBoxItem();
    void OnButtonClose();
    void OnButtonStore();
};
