/*
 * Shows one piece of clothing as a button and turns pointer, keys and gamepad into the same two
 * signals. SetTried reports through pointerEnter and pointerExit that a preview starts or ends,
 * while a click selects the box and runs the callback. The owner must set the callbacks again
 * after the box was disabled, because OnDisable drops callback and pointerEnter.
 */
#include "ui/creation/UICCEditorBox.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Panel.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "ui/fashion/closet/UIClothImage.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UICCEditorBox, button, clothImage, SeasonIcon, StyleIcon, selected, goLock, nothing, coloursImage)

void UICCEditorBox::Awake() {
    if (!button) button = GetObject().GetComponent<Control>();
    Listen(button->clicked, [this] { OnButtonClicked(); });
}

void UICCEditorBox::Fill(const DAO::Cloth_item* data, Action newCallback) {
    callback = std::move(newCallback);
    callback_data = data;
}
void UICCEditorBox::ShowPicture(const DAO::Cloth_item& item, const std::string& color1,
                                const std::string& color2) {
    const bool isNothing = ClothDAO::IsBasicCloth(item);
    Show(nothing, isNothing);
    clothImage->GetObject().SetActive(!isNothing);
    if (!isNothing) clothImage->GetObject().NeedComponent<UIClothImage>().Show(item, color1, color2);
}
void UICCEditorBox::FillClothImages(const DAO::Cloth_item& item) {
    if (SeasonIcon) {
        SeasonIcon->picture = ModaLibraryDAO::getSeasonIcon(ModaLibraryDAO::getSeasonByString(item.Season));
        SeasonIcon->GetObject().SetActive(SeasonIcon->picture.Get() != nullptr);
    }
    if (StyleIcon) {
        const ModaStyle style = ModaLibraryDAO::GetStyleByName(item.Style_1);
        StyleIcon->picture = ModaLibraryDAO::GetStyleIcon(style);
        StyleIcon->GetObject().SetActive(style != ModaStyle::None);
    }

    const std::string colors[] = {ClothDAO::GetColor1_Owned(item), ClothDAO::GetColor2_Owned(item)};
    const bool isEditable = item.Num_editable_colors != 0;
    colourNames.clear();
    for (std::size_t i = 0; i < coloursImage.size(); ++i) {
        // The second image takes the second colour if the piece has no editable colours or at
        // least two. With one editable colour, image 1 falls back to the first colour but stays
        // hidden, as 1 < 1 fails.
        const std::string& color = colors[i == 1 && (!isEditable || item.Num_editable_colors >= 2)];
        const bool isThere = isEditable ? std::int64_t(i) < item.Num_editable_colors
                                        : color != ModaLibraryDAO::COLOR_NONE->Name;
        const bool isShown = isThere && !ClothDAO::IsBasicCloth(item);
        coloursImage[i]->GetObject().SetActive(isShown);
        coloursImage[i]->fill = ClothDAO::GetColorEngine(color);
        const std::string family = ClothDAO::GetColorName(ClothDAO::GetColor(color)->Color_family);
        // A second shade of the same family is not named twice.
        if (isShown && !colourNames.ends_with(family))
            colourNames = LocaleManager::ListWith(colourNames, family);
    }
}
void UICCEditorBox::SetLock(bool value) {
    Show(goLock, value);
    button->interactable = !value;
}
void UICCEditorBox::SetSelected(bool value) {
    isSelected_ = value;
    Show(selected, value);
}

void UICCEditorBox::OnButtonClicked() {
    if (isSelected_) return;
    if (GamepadGUIController::instance) GamepadGUIController::instance->SetFirstItem(button.Get());
    SetSelected(true);
    if (callback) Action{callback}();  // a copy, because the call may fill this box anew
}

// A box that gets the focus from keys or gamepad shows its preview, as if the mouse pointed at it.
void UICCEditorBox::Update() {
    const bool hasFocus = button->IsFocused() && Focus::IsRingShown();
    // Acts only on a change of focus, so a box under the mouse without focus keeps its preview.
    if (std::exchange(hadFocus_, hasFocus) != hasFocus) SetTried(hasFocus);
}
void UICCEditorBox::OnPointerEnter(PointerEvent&) {
    SetTried(true);
}
void UICCEditorBox::OnPointerExit(PointerEvent&) {
    SetTried(false);
}
// Ends the preview of another box first, because that box may notice only later that it has lost the focus.
void UICCEditorBox::SetTried(bool value) {
    // Shared by the boxes, so that a new preview can find and end the one before it.
    static Ref<UICCEditorBox> tried;
    if (value && tried && !(tried == this)) tried->SetTried(false);
    // A late exit of a box whose preview another box has ended stops here and leaves the new
    // preview alone.
    if (std::exchange(isTried_, value) == value) return;
    tried = value ? this : nullptr;
    if (const Action& tell = value ? pointerEnter : pointerExit) Action{tell}();
}
void UICCEditorBox::OnDisable() {
    // A hidden box may be shown again for another piece, so the old callbacks must not survive.
    // pointerExit is not called here: the code that hides a box must undo its preview itself.
    callback = pointerEnter = {};
    isTried_ = hadFocus_ = false;
    SetSelected(false);
}
