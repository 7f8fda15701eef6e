// The hairdresser's chair.
#pragma once
#include <cstdint>
#include <string>

#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Cloth_color;
struct Cloth_item;
}  // namespace DAO
class UIModaSetCreationHairItem;

class UIModaHairStyleWorkSpace : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void DefaultScreen();
    void SetHairPrice(std::int64_t price);
    void LoadSection();
    void LBClick();
    void RBClick();
    void OnButtonClose() override;
    void ResetHairItems();
    void ResetVidstarCopy();
    void CreateHairItem(DAO::Cloth_item& hair, bool available, std::string requirement);
    void AddHairItem(UIModaSetCreationHairItem& item);
    void RemoveHairItem(std::int64_t id);
    void SetChosenHair(DAO::Cloth_item& hair);
    void SetChosenColor(const DAO::Cloth_color& colour);
    std::int64_t GetHairStylePrice() const;
    void PurchaseClothPiece();
    void OnPurchaseAnswer(bool result);
    bool AreHairOrBeardDifferentFromTheOriginal() const;
};
