// The garments of one outfit.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UIModaOutfitInfoItem;
class UIModaOutfitListItem;

class UIModaOutfitInfo : public platform::Component {
public:
    void Init(UIModaOutfitListItem& outfit);
    void CreateCloth(DAO::Cloth_item& cloth);
    void AddItem(UIModaOutfitInfoItem& item);
    void RemoveItem(std::int64_t id);
    void ResetClothes();
};
