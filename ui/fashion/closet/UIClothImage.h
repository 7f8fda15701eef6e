// The picture of a garment, in its colours.
//     <Image fit="Contain"><UIClothImage/></Image>
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO

class UIClothImage : public platform::Component {
public:
    void Show(const DAO::Cloth_item& cloth, bool useOwnedData);
    // Empty: the garment's own.
    void Show(const DAO::Cloth_item& cloth, const std::string& color1, const std::string& color2);

private:
    int asked_ = 0;  // only the last picture that was asked for counts
};
