#include "ui/fashion/album/UIModaMakeupCollection.h"

#include "data/tables/Moda_makeup_data.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "ui/fashion/album/UIModaMakeupCollectionBox.h"

COMPONENT_FROM(UIModaMakeupCollection, UIWindowScreen, anchorPos)

void UIModaMakeupCollection::FillData() {
    Clear(*anchorPos);
    for (const DAO::Moda_makeup_data* makeup : ModaLibraryDAO::GetAllMakeups())
        AddBox<UIModaMakeupCollectionBox>("New_GUI/Moda/UIModaMakeupCollection/Card", *anchorPos)
            .Init(*makeup);
}
