// At the wardrobe: the Vidstar tries on what the player owns. Only what is accepted stays on.
// Before an event it shows the dress code, and to back out means not to go.
#pragma once
#include <optional>
#include <vector>

#include "characters/avatar/Outfit.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Button;
class Label;
class ScrollView;
}  // namespace platform
class PlaceTabs;
class UICCEditorBox;
class UIDresscodeInfoPanel;

class UIClosetScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;  // the section that is chosen
    void OnButtonClose();
    void OnButtonAccept();
    void OnButtonCancelParty();
    void OnButtonStore();

    // ---- Set by its template.
    platform::Ref<PlaceTabs> sections;
    platform::Ref<platform::ScrollView> trContent;
    platform::Ref<platform::Label> titleText, sectionTitle;
    platform::Ref<platform::Button> buttonStore, buttonAccept, buttonParty, buttonCancelParty, closeButton;
    platform::Ref<UIDresscodeInfoPanel> descodeInfoPanel;

    void Awake() override;
    void OnCancel() override { isParty_ ? OnButtonCancelParty() : OnButtonClose(); }

private:
    struct Box {
        platform::Ref<UICCEditorBox> box;
        const DAO::Cloth_item* garment;
    };
    void ShowOccasion();
    void FillBox(const DAO::Cloth_item& garment);
    void PutOn(const DAO::Cloth_item& garment);
    void ShowWhatIsWorn();

    std::optional<Outfit> outfit_;
    bool isParty_ = false, isAccepted_ = false;
    std::vector<Box> shownItems_;
};
