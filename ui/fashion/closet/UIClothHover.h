// Tells the name of the garment under the pointer.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UIClothHoverAttribute;

class UIClothHover : public platform::Component {
public:
    void Fill(const DAO::Cloth_item& item, const std::vector<const DAO::Cloth_item*>& equipped);
    void Reset();
    UIClothHoverAttribute* GetAttribute();
};
