/*
 * Lists the garments that pass five dropdown filters, and lets one be selected, shown in the panel
 * or deleted, and the table saved. The list is rebuilt through OnUpdateListButton, which restarts
 * the ShowBoxes routine: that clears the selection, hides the boxes, applies the filters and hands
 * the remaining rows to boxes over several frames. Boxes form a pool, hidden and reused rather
 * than destroyed. A change in the panel repaints only the selected box.
 */
#include "tools/clothes/UITestCustomizerEditor.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "tools/clothes/ClothCatalogue.h"
#include "tools/clothes/ClothRowPanel.h"
#include "tools/clothes/UITestCustomizerConverterClothBox.h"
#include "ui/popups/UIConfirmation.h"

using namespace platform;
using Row = DAO::Cloth_item;

COMPONENT(UITestCustomizerEditor, gridContainer, dropdownSex, dropdownClothType, dropdownStyle, dropdownBrand,
          dropdownFamilyColor, buttonUpdateListFilters, buttonDeleteAll, buttonSaveAll, textClothId, panel,
          uiconfirmPanel, clothBoxBase)

void UITestCustomizerEditor::Start() {
    constexpr std::string_view all = "------";
    ClothCatalogue::Load();
    // The extra "------" entry takes position 0 in each dropdown, so position n stands for option
    // n - 1. UpdateListFilters counts on this.
    for (const auto& [list, column] :
         {std::pair(dropdownSex, "sex"), std::pair(dropdownClothType, "type"),
          std::pair(dropdownStyle, "style_1"), std::pair(dropdownBrand, "brand")})
        ClothCatalogue::Fill(*list, ClothCatalogue::OptionsOf(column), all);
    ClothCatalogue::Options families;
    // Families are gathered in the order in which they first appear, without duplicates.
    // FamilyColors and the dropdown get the same entries together, so that a position in one can
    // be looked up in the other.
    for (const DAO::Cloth_color* colour : DAO::DAOExcel::Cloth_color->fill())
        if (std::ranges::find(FamilyColors, colour->Color_family) == FamilyColors.end()) {
            FamilyColors.push_back(colour->Color_family);
            families.push_back({colour->Color_family, colour->Color_family});
        }
    ClothCatalogue::Fill(*dropdownFamilyColor, families, all);
    dropdownSex->chosen = dropdownClothType->chosen = 1;  // men's tops, to begin with

    Listen(buttonUpdateListFilters->clicked, [this] { OnUpdateListButton(); });
    Listen(buttonDeleteAll->clicked, [this] { OnDeleteClothButton(); });
    Listen(buttonSaveAll->clicked, [this] { OnSaveAllButton(); });
    Listen(panel->changed, [this](std::string_view) {
        if (selectedClothBox) selectedClothBox->RefreshUI();
    });
    OnUpdateListButton();
}

// ---- The list

void UITestCustomizerEditor::UpdateListFilters() {
    // Starts again from the whole catalogue. Each filter then only removes rows, so a garment has
    // to pass all of them.
    selectedCloths = ClothCatalogue::All();
    const auto keep = [this](const List& filter, auto&& valueOf, const ClothCatalogue::Options& options) {
        // Position 0 means no filter. Position 3 would compare against options[2].
        if (filter->chosen < 1) return;
        const std::string& wanted = options[std::size_t(filter->chosen - 1)].stored;
        std::erase_if(selectedCloths, [&](const Row* row) { return valueOf(*row) != wanted; });
    };
    // These pairs have to match those in Start, or a chosen position would be looked up among the
    // options of another column.
    for (const auto& [filter, column] :
         {std::pair(dropdownSex, "sex"), std::pair(dropdownClothType, "type"),
          std::pair(dropdownStyle, "style_1"), std::pair(dropdownBrand, "brand")})
        keep(
            filter, [column](const Row& row) { return ClothCatalogue::ValueOf(row, column); },
            ClothCatalogue::OptionsOf(column));
    if (dropdownFamilyColor->chosen < 1) return;
    const std::string& family = FamilyColors[std::size_t(dropdownFamilyColor->chosen - 1)];
    // The row holds only the name of its colour, so the family comes from the colour table. A
    // garment whose Color_1 is not found there drops out while this filter is on.
    std::erase_if(selectedCloths, [&](const Row* row) {
        const auto colour = DAO::DAOExcel::Cloth_color->getByName(row->Color_1);
        return !colour || colour->Color_family != family;
    });
}

UITestCustomizerConverterClothBox& UITestCustomizerEditor::GetBox() {
    // A reused box stays hidden until Init activates it, so the caller must call Init before
    // asking for the next box, or it would get the same one again.
    const auto hidden = std::ranges::find_if(boxes_, [](const auto& box) { return box->IsHidden(); });
    if (hidden != boxes_.end()) return **hidden;
    return *boxes_.emplace_back(World::Get()
                                    .Instantiate(clothBoxBase, gridContainer.Get())
                                    .NeedComponent<UITestCustomizerConverterClothBox>());
}

void UITestCustomizerEditor::OnUpdateListButton() {
    StopRoutine(listing_);  // because two running at once would fill the same boxes
    listing_ = StartRoutine(ShowBoxes());
}

Routine UITestCustomizerEditor::ShowBoxes() {
    constexpr int perFrame = 5;
    // The selection goes first, because the selected box may soon be given another garment.
    Select(nullptr);
    for (const auto& box : boxes_) box->Hide();
    co_await NextFrame();
    UpdateListFilters();
    int shown = 0;
    // Walks a copy, since selectedCloths is public and could change while the routine waits
    // between frames.
    for (Row* const cloth : std::vector(selectedCloths)) {
        // Waits before garments 0, 5, 10 and so on: twelve garments take three frames.
        if (shown++ % perFrame == 0) co_await NextFrame();
        GetBox().Init(*this, *cloth);
    }
}

// ---- The selected garment

void UITestCustomizerEditor::Select(UITestCustomizerConverterClothBox* box) {
    // The old box is switched off before the new one is switched on, so a second click on the same
    // box leaves it selected.
    if (selectedClothBox) selectedClothBox->SetSelected(false);
    selectedClothBox = box;
    if (box) box->SetSelected(true);
    Row* const row = box ? &*box->cloth : nullptr;
    textClothId->text = row ? Join(row->Id) : "";
    panel->Show(row);
}
void UITestCustomizerEditor::OnBoxClick(UITestCustomizerConverterClothBox& box) {
    Select(&box);
}

// Deletes only the selected garment, whatever the name of its button suggests.
void UITestCustomizerEditor::OnDeleteClothButton() {
    if (!selectedClothBox) return;
    // The row is captured when the question is asked, so the answer applies to that garment even
    // if the selection has changed meanwhile.
    uiconfirmPanel->Show("Are you sure you want to <color=red><b>DELETE</b></color> this entry?",
                         [this, row = &*selectedClothBox->cloth](bool accepted) {
                             if (!accepted) return;
                             ClothCatalogue::Delete(*row);
                             OnUpdateListButton();
                         });
}

void UITestCustomizerEditor::OnSaveAllButton() {
    uiconfirmPanel->Show("Are you sure you want to save all the <b>cloth_item.xlsx</b> file?",
                         [this](bool accepted) {
                             if (!accepted) return;
                             ClothCatalogue::Save();
                             OnUpdateListButton();
                         });
}
