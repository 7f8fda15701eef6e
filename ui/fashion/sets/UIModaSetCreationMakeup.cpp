/*
 * Fills a scrolling list with one box per make-up and passes the player's actions on to the
 * clothes panel. Init rebuilds the list from the library, marks the make-up already chosen and
 * sets the focus. After that the boxes drive everything through their callbacks: pointing at one
 * previews the make-up and opens the requirements panel, leaving it undoes both, and picking it
 * tells the parent and moves the mark. Init has to run first, because the callbacks use the parent
 * it stores.
 */
#include "ui/fashion/sets/UIModaSetCreationMakeup.h"

#include <algorithm>

#include "data/tables/Moda_makeup_data.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/ScrollView.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/sets/UIModaSetCreationClothes.h"
#include "ui/fashion/sets/UIModaSetCreationMakeupInfo.h"

using namespace platform;

COMPONENT(UIModaSetCreationMakeup, anchorMakeups, requiredPanel)

void UIModaSetCreationMakeup::Init(UIModaSetCreationClothes& clothesPanel,
                                   const DAO::Moda_makeup_data* chosen) {
    parent = &clothesPanel;
    requiredPanel->Hide();
    // The exchange empties _boxes before the loop starts, so the list doesn't hold boxes that are
    // being destroyed. Each one is switched off first, so it is out of sight whenever Destroy
    // takes effect.
    for (const auto& old : std::exchange(_boxes, {})) {
        old->GetObject().SetActive(false);
        old->GetObject().Destroy();
    }
    for (const DAO::Moda_makeup_data* makeup : ModaLibraryDAO::GetAllMakeups()) {
        ShowNewBox(*makeup);
        // Compares addresses, so chosen must point to the very row that GetAllMakeups returns; an
        // equal copy would not be marked. With null, no box is marked.
        _boxes.back()->SetSelected(makeup == chosen);
    }
    // With a make-up chosen, the focus goes to its box; otherwise to the first box that can be
    // pressed. If there is none, the focus stays where it was.
    const auto first = std::ranges::find_if(
        _boxes, [chosen](const auto& box) { return chosen ? box->IsSelected() : box->button->interactable; });
    if (first != _boxes.end()) Focus::Set((*first)->button.Get());
}

void UIModaSetCreationMakeup::ShowNewBox(const DAO::Moda_makeup_data& makeup) {
    auto& box = World::Get()
                    .Instantiate("New_GUI/Moda/UIModaSetCreation/MakeupBox", &anchorMakeups->GetObject())
                    .NeedComponent<UICCEditorBox>();
    box.GetObject().name = LocaleManager::getLiteral(makeup.Makeup);
    box.clothImage->picture = ModaLibraryDAO::GetMakeupImage(makeup);
    box.SetLock(!ModaLibraryDAO::GetMakeupIfOwned(makeup.Id));
    // This can switch the button off but doesn't switch it on, so whatever SetLock decided about
    // it stands.
    if (!ModaShopDAO::CanPayMakeupConsumables(&makeup)) box.button->interactable = false;
    // The callbacks keep references to the box and the row, so the library's row has to live at
    // least as long as the box.
    box.Fill(nullptr, [this, &box, &makeup] { SelectMakeup(box, makeup); });
    box.SetPointerEnter([this, &makeup] {
        parent->PreviewMakeup(makeup);
        requiredPanel->Fill(makeup);
    });
    box.SetPointerExit([this] {
        parent->ClearPreviewMakeup();
        requiredPanel->Hide();
    });
    _boxes.push_back(&box);
}

void UIModaSetCreationMakeup::SelectMakeup(const UICCEditorBox& chosen, const DAO::Moda_makeup_data& makeup) {
    parent->SelectMakeup(makeup);
    for (const auto& box : _boxes) box->SetSelected(box.Get() == &chosen);
}
