/*
 * Shows a panel with a make-up's name and cosmetics, and names the workbench it requires if the
 * player doesn't own it. Fill switches the panel on and replaces its contents, so it can be called
 * again without a Hide in between.
 */
#include "ui/fashion/sets/UIModaSetCreationMakeupInfo.h"

#include "data/tables/Moda_makeup_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "ui/fashion/sets/UICosmetic.h"
#include "ui/fashion/workshops/Requirement.h"

COMPONENT(UIModaSetCreationMakeupInfo, title, bloquedHintText, boxes)

void UIModaSetCreationMakeupInfo::Fill(const DAO::Moda_makeup_data& makeup) {
    GetObject().SetActive(true);
    title->text = LocaleManager::getLiteral(makeup.Makeup);
    UICosmetic::List(*boxes, makeup);
    const bool isLocked = !ModaLibraryDAO::GetMakeupIfOwned(makeup.Id);
    platform::Show(bloquedHintText, isLocked);
    // Written just when locked; otherwise the label keeps its old text, which does no harm while
    // it is hidden.
    if (isLocked) bloquedHintText->text = RequiresWorkbench(makeup.Workshop_req);
}
void UIModaSetCreationMakeupInfo::Hide() {
    GetObject().SetActive(false);
}
