// Dyes clothes: the player picks a garment, tries colours on a live picture of the Vidstar and pays; then the
// Vidstar goes to the tubs. The garment has its new colours when that work is done.
#pragma once
#include <functional>
#include <map>
#include <optional>
#include <vector>

#include "characters/avatar/Outfit.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "ui/fashion/workshops/LivePlayer.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Counter;
class Label;
class ScrollView;
class Tabs;
}  // namespace platform
class UICCEditorBox;
class UIInkingWorkSpaceColourSelector;

class UIInkingWorkSpace : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ChangeSection(int section);
    void OnButtonClose() override;  // the innermost panel first
    void OnInkButton();

    // ---- Set by its template.
    platform::Ref<platform::Tabs> sections;
    platform::Ref<platform::Label> sectionTitle;
    platform::Ref<platform::ScrollView> clothesAnchor;
    platform::Ref<UIInkingWorkSpaceColourSelector> colourSelectorBox;
    platform::Ref<platform::SceneObject> hint;  // while no garment is chosen
    platform::Ref<platform::Image> playerImageCopy;
    platform::Ref<platform::Button> InkButton;
    platform::Ref<platform::Counter> purse;

    void Awake() override;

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
    void IfNothingIsLost(std::function<void()> then);
    void ShowColours();
    void OnPurchaseAnswer(int inkingPrice, bool result);

    std::map<ClothType, ClothDAO::Clothes> currentPieces_;
    std::vector<Box> shownItems_;
    int shownSection_ = 0;
    LivePlayer model_;
    std::optional<Outfit> outfit_;  // of the picture
};
