// Dyes clothes.
#pragma once
#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Cloth_item;
struct Cloth_owned;
}  // namespace DAO
enum class ClothType : int;

class UIInkingWorkSpace : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ChangeSection(int section);
    void LBClick();
    void RBClick();
    void OnButtonClose() override;
    void OnInkButton();
    void RenderOnlyUpdateCloth(DAO::Cloth_item& cloth, DAO::Cloth_owned& owned);
    void UpdateCloth(DAO::Cloth_item& cloth, DAO::Cloth_owned& owned);
    void ResetCloth(DAO::Cloth_item& cloth, DAO::Cloth_owned& owned);
    void ActivateInkButtons();
    void DeactivateInkButtons();
    void OnPurchaseAnswer(int inkingPrice, bool result);
    static ClothType ParseClothType(int index);
};
