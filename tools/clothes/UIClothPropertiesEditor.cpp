/*
 * Lets the user step through the garments of the test character, edit the worn one, and add or
 * delete rows. A step changes the avatar, rebuilds the figure and asks cctest to report back
 * through ClothItemChanged, which shows the worn row in the panel. An edit in the panel runs the
 * other way: the row has changed already, and the picture and the avatar follow. New garments are
 * made by AddLike, then saved and worn by PutOn.
 */
#include "tools/clothes/UIClothPropertiesEditor.h"

#include <algorithm>

#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "tools/clothes/CharacterCustomizerTest.h"
#include "tools/clothes/ClothCatalogue.h"
#include "tools/clothes/ClothRowPanel.h"
#include "ui/fashion/closet/UIClothImage.h"
#include "ui/popups/UIConfirmation.h"

using namespace platform;
using Row = DAO::Cloth_item;

COMPONENT(UIClothPropertiesEditor, cctest, dropdownSelection, panel, imageStore, IDText, uiconfirm,
          buttonDelete, steps, goPlusVar, goPlusColor)

void UIClothPropertiesEditor::Start() {
    ClothCatalogue::Load();
    // No blank entry here, because GetSelection takes the list index as the type itself.
    ClothCatalogue::Fill(*dropdownSelection, ClothCatalogue::OptionsOf("type"));
    Listen(dropdownSelection->picked, [this](int) { cctest->notifyEditor(); });
    Listen(buttonDelete->clicked, [this] { DeleteEntry(); });
    Listen(panel->changed, [this](std::string_view) { UpdateCurrentClothAndStoreColors(); });

    const auto on = [this](std::string_view name, std::function<void(AvatarData&)> change) {
        // The avatar is looked up at each click and not now, since cctest makes it in its own
        // Start. The change is moved into the listener because it has to outlive this method.
        Listen(steps->Need(name).NeedComponent<Button>().clicked,
               [this, change = std::move(change)] { Step([&] { change(*cctest->avatar); }); });
    };
    on("ButtonSexChange", [](AvatarData& avatar) { avatar.ChangeSex(); });
    for (const int way : {-1, 1}) {
        const std::string end = way < 0 ? "Prev" : "Next";
        on("ButtonModel" + end, [this, way](AvatarData& avatar) {
            avatar.ChangePiece(GetSelection(), way);
            // Variations are numbered within a model, so another model begins at 0.
            avatar.SetVariation(GetSelection(), 0);
        });
        on("ButtonVar" + end,
           [this, way](AvatarData& avatar) { avatar.ChangeVariation(GetSelection(), way); });
        on("ButtonColor" + end, [this, way](AvatarData& avatar) { avatar.ChangeColor(GetSelection(), way); });
    }
    // These don't go through Step: PutOn does that at the end, and without a worn garment two of
    // them add nothing.
    const auto onPlus = [this](std::string_view name, void (UIClothPropertiesEditor::*add)()) {
        Listen(steps->Need(name).NeedComponent<Button>().clicked, [this, add] { (this->*add)(); });
    };
    onPlus("ButtonModelPlus", &UIClothPropertiesEditor::ButtonModelPlus);
    onPlus("ButtonVarPlus", &UIClothPropertiesEditor::ButtonVarPlus);
    onPlus("ButtonColorPlus", &UIClothPropertiesEditor::ButtonColorPlus);
    Listen(steps->Need("SaveAll").NeedComponent<Button>().clicked, [this] { SaveAll(); });
}

ClothType UIClothPropertiesEditor::GetSelection() const {
    return ClothType(dropdownSelection->chosen.Get());
}

void UIClothPropertiesEditor::Step(std::function<void()> change) {
    // The order matters: the figure is built from the changed avatar, and the editor then looks up
    // what that avatar wears.
    change();
    cctest->Rebuild();
    cctest->notifyEditor();
}

void UIClothPropertiesEditor::ClothItemChanged(Row* current_temp) {
    panel->Show(current_temp);
    IDText->text = current_temp ? Join("Garment ", current_temp->Id, ", model ", current_temp->Model,
                                       ", variation ", current_temp->Variation)
                                : "Nothing is worn here";
    // Deleting, and adding a variation or colour, start from a worn row, so they are offered only
    // when there is one.
    buttonDelete->interactable = current_temp != nullptr;
    Show(goPlusVar, current_temp != nullptr);
    Show(goPlusColor, current_temp != nullptr);
    if (current_temp) imageStore->Show(*current_temp, false);
}

void UIClothPropertiesEditor::UpdateCurrentClothAndStoreColors() {
    Row* const current = panel->current;
    if (!current) return;
    imageStore->Show(*current, false);
    // The row was edited in place, so the avatar has to take its values again before the rebuild.
    // notifyEditor is left out, as it would refill the widgets while the user types in them.
    cctest->avatar->SetClothToPiece(GetSelection(), current);
    cctest->Rebuild();
}

void UIClothPropertiesEditor::SaveAll() {
    ClothCatalogue::Save();
}

void UIClothPropertiesEditor::DeleteEntry() {
    Row* const current = panel->current;
    if (!current) return;
    // The row is captured when the question is asked, so the answer concerns that garment even if
    // the panel shows another by then.
    uiconfirm->Show("Are you sure you want to delete this entry?", [this, current](bool accepted) {
        if (!accepted) return;
        ClothCatalogue::Delete(*current);
        SaveAll();
        // The avatar still wears the deleted garment, so it moves on to the next one.
        Step([this] { cctest->avatar->ChangePiece(GetSelection(), 1); });
    });
}

// ---- Adding garments

static std::vector<const Row*> Candidates(ClothType type, AvatarData::ESex sex) {
    std::vector<const Row*> rows = ClothDAO::GetCloth(type);
    std::erase_if(rows, [sex](const Row* row) { return row->Sex != int(sex); });
    return rows;
}

// The argument otherwise is both the starting value and the running maximum, so it comes back
// unchanged if no row passes. With -1, models 0, 1 and 4 give 4 and the new one becomes 5; with no
// rows the first becomes 0.
template <class Test>
static std::int64_t Highest(const std::vector<const Row*>& rows, std::int64_t Row::* column,
                            std::int64_t otherwise, Test&& test) {
    for (const Row* row : rows)
        if (test(*row)) otherwise = std::max(otherwise, row->*column);
    return otherwise;
}
static bool Any(const Row&) {
    return true;
}

Row& UIClothPropertiesEditor::AddLike(const Row* worn) {
    Row& added = ClothCatalogue::Add();
    // Copies by way of text. Change refuses the Id column, so the new row keeps its own id.
    if (worn)
        for (const DAO::Column& column : Row::layout().columns)
            ClothCatalogue::Change(added, column.name, ClothCatalogue::ValueOf(*worn, column.name));
    // Set after the copying, so that the selected type and the avatar's sex win over the copied
    // values.
    added.Type = int(GetSelection());
    added.Sex = int(cctest->avatar->sex);
    added.Real_world_events = 0;
    // Orders 3 and 7 give 8, and the first garment of its kind gets 1.
    added.Order = Highest(Candidates(GetSelection(), cctest->avatar->sex), &Row::Order, 0, Any) + 1;
    return added;
}

void UIClothPropertiesEditor::PutOn(Row& added) {
    // The callers fill in the row before this, because here it is saved, written out with the
    // table and put on.
    added.Save();
    SaveAll();
    Step([&] { cctest->avatar->SetClothToPiece(GetSelection(), &added); });
}

void UIClothPropertiesEditor::ButtonModelPlus() {
    Row& added = AddLike(nullptr);
    added.Model = Highest(Candidates(GetSelection(), cctest->avatar->sex), &Row::Model, -1, Any) + 1;
    added.Path_prefab = "parts/moda/";
    added.Path_texture = "textures/moda/";
    added.Color_1 = added.Color_2 = "color_white_hex";
    PutOn(added);
}

void UIClothPropertiesEditor::ButtonVarPlus() {
    const Row* const worn = panel->current;
    if (!worn) return;
    Row& added = AddLike(worn);
    // Only rows of the worn model count: if it has variations 0, 1 and 2, the new one is 3,
    // whatever other models have.
    added.Variation = Highest(Candidates(GetSelection(), cctest->avatar->sex), &Row::Variation, -1,
                              [worn](const Row& row) { return row.Model == worn->Model; }) +
                      1;
    added.Path_texture = "textures/moda/";
    PutOn(added);
}

void UIClothPropertiesEditor::ButtonColorPlus() {
    const Row* const worn = panel->current;
    if (!worn) return;
    Row& added = AddLike(worn);
    // Model and variation stay those of the worn garment, so the id is what tells the two rows
    // apart.
    added.Color_1 = added.Color_2 = "color_white_hex";
    PutOn(added);
}
