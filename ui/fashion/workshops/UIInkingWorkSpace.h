// Dyes clothes: the player picks a garment, tries colours on a live picture of the Vidstar and pays; then the
// Vidstar goes to the tubs. The garment has its new colours when that work is done.
#pragma once
#include <map>
#include <optional>
#include <vector>

#include "characters/avatar/Outfit.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "ui/fashion/workshops/UIWorkbenchScreen.h"

namespace platform {
class ScrollView;
}
class UICCEditorBox;
class UIInkingWorkSpaceColourSelector;

class UIInkingWorkSpace : public UIWorkbenchScreen {
public:
    void In(delegate_InFinished callback) override;
    void FillData() override;
    void ChangeSection(int section);
    void OnButtonClose() override;  // the innermost panel first
    void OnInkButton();

    // ---- Set by its template.
    platform::Ref<platform::ScrollView> clothesAnchor;
    platform::Ref<UIInkingWorkSpaceColourSelector> colourSelectorBox;
    platform::Ref<platform::Button> InkButton;

    void Awake() override;

protected:
    std::string Work() const override;

private:
    struct Box {
        platform::Ref<UICCEditorBox> box;
        const DAO::Cloth_item* cloth;
    };
    void InitializePiecesList();
    void LoadClothSection();
    void FillBox(const DAO::Cloth_item& cloth);
    void MarkChosen();
    void OpenColourSelector(const DAO::Cloth_item& cloth);
    void CloseColourSelector();
    void ShowColours();
    void OnPurchaseAnswer(int inkingPrice, bool result);

    std::map<ClothType, ClothDAO::Clothes> currentPieces_;
    std::vector<Box> shownItems_;
    int shownSection_ = 0;
    bool isFirstChoice_ = false;    // made by the screen, so there is no step back to before it
    std::optional<Outfit> outfit_;  // of the picture
};
