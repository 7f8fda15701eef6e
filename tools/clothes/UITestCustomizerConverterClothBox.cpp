/*
 * Shows one catalogue row as a clickable box and passes clicks on to the parent given to Init. A
 * box can be reused: Hide only deactivates its object, IsHidden reads that same flag, and a later
 * Init binds another row and activates the object again.
 */
#include "tools/clothes/UITestCustomizerConverterClothBox.h"

#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "tools/clothes/IUITestCustomizer.h"
#include "ui/fashion/closet/UIClothImage.h"

using namespace platform;

COMPONENT(UITestCustomizerConverterClothBox, clothIdText, clothImage, selectedImage)

void UITestCustomizerConverterClothBox::Awake() {
    // The parent is read at the click, not here, so Init may set or change it after this.
    Listen(GetObject().NeedComponent<Button>().clicked, [this] { parent_->OnBoxClick(*this); });
}

void UITestCustomizerConverterClothBox::Init(IUITestCustomizer& parent, DAO::Cloth_item& row) {
    parent_ = &parent;
    cloth = &row;
    RefreshUI();
    SetSelected(false);
    GetObject().SetActive(true);
}

void UITestCustomizerConverterClothBox::RefreshUI() {
    // Sex 0 gives "M - " and other values "F - ": Id 12 with Sex 1 reads "F - 12".
    clothIdText->text = Join(cloth->Sex == 0 ? "M - " : "F - ", cloth->Id);
    clothImage->Show(*cloth, "", "");
}
void UITestCustomizerConverterClothBox::SetSelected(bool selected) {
    Show(selectedImage, selected);
}
void UITestCustomizerConverterClothBox::Hide() {
    SetSelected(false);
    GetObject().SetActive(false);
}
bool UITestCustomizerConverterClothBox::IsHidden() const {
    return !GetObject().IsActive();
}
