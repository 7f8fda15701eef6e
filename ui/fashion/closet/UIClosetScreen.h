// What the Vidstar wears.
#pragma once
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UICCEditorBox;
enum class ClothType : int;

class UIClosetScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnButtonSectionClicked(int section);
    void OnButtonClose();
    void OnButtonAccept();
    void OnButtonCancelParty();
    void OnButtonStore();
    void XAction();
    void YAction();
    void LBClick();
    void RBClick();
    bool checkEvent();
    void UpdateTabsState(int& section);
    void UpdateTabsWithEquippedClothes();
    static bool ClothTypeFromSection(int section, ClothType& type);
    void FillGeneric(ClothType type);
    void FillBox(DAO::Cloth_item& item, ClothType type, int boxIndex);
    UICCEditorBox* GetBoxItem();
    void emptyList();
    void reset() { emptyList(); }
};
