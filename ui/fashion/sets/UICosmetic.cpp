#include "ui/fashion/sets/UICosmetic.h"

#include "data/tables/Moda_shop_data.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "simulation/shops/fashion/ModaShopDAO.h"

using namespace platform;

COMPONENT(UICosmetic, picture, name, amount)

void UICosmetic::List(SceneObject& list, const DAO::Moda_makeup_data& makeup, std::string_view path) {
    for (const auto& old : list.GetChildren()) {
        old->SetActive(false);
        old->Destroy();
    }
    for (const DAO::Moda_shop_data* cosmetic : ModaShopDAO::GetCosmetics(makeup)) {
        auto& box = World::Get().Instantiate(path, &list).NeedComponent<UICosmetic>();
        const std::string name = ModaShopDAO::GetProductName(cosmetic->Product);
        const int owned = ModaShopDAO::GetConsumableAmount(*cosmetic);
        box.picture->picture = ModaShopDAO::GetProductImage(*cosmetic);
        box.GetObject().NeedComponent<Widget>().tooltip = name;
        if (box.name) box.name->text = name;
        box.amount->text = Join(owned, "/1");
        box.amount->kind = owned > 0 ? TagKind::Good : TagKind::Bad;
    }
}
