/*
 * Gives a workbench's box its row of colours: each colour becomes an instance of the template
 * `colourBoxItem` below `coloursBoxAnchors`.
 */
#include "ui/shops/fashion/UIFashionWorkersShopItemBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tag.h"

using namespace platform;

COMPONENT_FROM(UIFashionWorkersShopItemBox, UIGenericShopItemBox, WorkshopSpecificationText,
               coloursBoxAnchors, colourBoxItem)

void UIFashionWorkersShopItemBox::ShowColors(const std::vector<Colour>& colours) {
    // Without colours the whole row is hidden. Call this once per box, because new swatches join
    // those already there.
    coloursBoxAnchors->SetActive(!colours.empty());
    for (const Colour& colour : colours)
        World::Get().Instantiate(colourBoxItem, coloursBoxAnchors.Get()).NeedComponent<Panel>().fill = colour;
}
