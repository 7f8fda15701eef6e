/*
 * Loads the game's tables, then adds one child with a picture for each distinct prefab path among
 * the garments of the chosen sex.
 */
#include "tools/sheets/GarmentsSheet.h"

#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "ui/fashion/closet/UIClothImage.h"

using namespace platform;

COMPONENT(GarmentsSheet, sex)

void GarmentsSheet::Start() {
    DAO::DAOExcel::loadGame({});
    std::set<std::string> shown;
    for (const DAO::Cloth_item* cloth : ClothDAO::GetAll()) {
        // The insert stands last, so a path is remembered only once a garment has passed the other
        // tests. A later garment with the same path is then skipped.
        if (cloth->Path_prefab.empty() || cloth->Sex != sex || !shown.insert(cloth->Path_prefab).second)
            continue;
        SceneObject& object = GetObject().AddChild(cloth->Path_prefab);
        auto& image = object.AddComponent<Image>();
        image.width = image.height = Length(104);
        image.fit = Fit::Contain;
        object.AddComponent<UIClothImage>().Show(*cloth, "", "");
    }
}
