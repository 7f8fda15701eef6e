// At the hairdresser's: a new hairstyle or beard, and a colour for it, tried on a live picture of the
// Vidstar. The Vidstar wears it when the work at the workbench is done.
#pragma once
#include <cstdint>
#include <vector>

#include "ui/fashion/workshops/UIWorkbenchScreen.h"

namespace platform {
class Control;
class ScrollView;
}  // namespace platform
namespace DAO {
struct Cloth_color;
struct Cloth_item;
struct Moda_hairs_data;
}  // namespace DAO
class UICCEditorBox;
enum class ClothType : int;

class UIModaHairStyleWorkSpace : public UIWorkbenchScreen {
public:
    void In(delegate_InFinished callback) override;
    void FillData() override;
    void OnButtonClose() override;
    void SetChosenHair(const DAO::Cloth_item& hair);
    void SetChosenColor(const DAO::Cloth_color& colour);
    void PurchaseClothPiece();

    // ---- Set by its template. Its tabs: hair, beard.
    platform::Ref<platform::ScrollView> transAnchor;
    platform::Ref<platform::SceneObject> colorPickerBox, anchorColours;
    platform::Ref<platform::Button> buttonConfirm;

    void Awake() override;

protected:
    std::string Work() const override;

private:
    struct Item {
        platform::Ref<UICCEditorBox> box;
        const DAO::Cloth_item* hair;
    };
    ClothType Section() const;
    void LoadSection();
    void ChangeSection(int section);
    void ChooseFirst();
    void ForgetChoice();
    void CreateHairItem(const DAO::Cloth_item& hair, std::string needs);
    void OpenColours();
    bool IsColorsOpened() const;
    bool IsWorn(const DAO::Cloth_item& hair) const;
    void ShowOnModel();
    void SetHairPrice(std::int64_t price);  // below 1: nothing to pay, so nothing to buy
    std::int64_t GetHairStylePrice() const;
    void OnPurchaseAnswer(bool result);

    std::vector<Item> _hairItems;
    const DAO::Cloth_item* _chosenCloth = nullptr;
    const DAO::Cloth_color* _chosenColor = nullptr;
    platform::Ref<platform::Control> firstColour_;
    int shownSection_ = 0;
    bool isFirstChoice_ = false;  // made by the screen, so there is no step back to before it
};
