// The picture of a garment, in its colours.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO

class UIClothImage : public platform::Component {
public:
    void Show(const DAO::Cloth_item& cloth, bool useOwnedData);
    void Show(const DAO::Cloth_item& cloth, std::string color1,
              std::string color2);  // empty: the garment's own
    void ShowEditor(const DAO::Cloth_item& cloth, std::string color1, std::string color2);
};
