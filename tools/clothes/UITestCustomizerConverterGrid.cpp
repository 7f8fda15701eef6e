/*
 * Loads the catalogue and makes a box for each garment in it, under this object. ShowAll does this
 * as a routine, so the boxes appear gradually.
 */
#include "tools/clothes/UITestCustomizerConverterGrid.h"

#include "data/tables/Cloth_item.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "tools/clothes/ClothCatalogue.h"
#include "tools/clothes/UITestCustomizerConverterClothBox.h"

using namespace platform;

COMPONENT(UITestCustomizerConverterGrid, clothBoxBase)

void UITestCustomizerConverterGrid::Start() {
    ClothCatalogue::Load();
    allCloths = ClothCatalogue::All();
    StartRoutine(ShowAll());
}

Routine UITestCustomizerConverterGrid::ShowAll() {
    for (DAO::Cloth_item* const cloth : allCloths) {
        World::Get()
            .Instantiate(clothBoxBase, &GetObject())
            .NeedComponent<UITestCustomizerConverterClothBox>()
            .Init(*this, *cloth);
        // One box a frame keeps any single frame short: 300 garments take 300 frames to appear.
        co_await NextFrame();
    }
}
