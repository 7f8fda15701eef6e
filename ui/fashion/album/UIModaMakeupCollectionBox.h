// One make-up: what it takes, and the styles that the channel knows it suits.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_makeup_data;
}

class UIModaMakeupCollectionBox : public platform::Component {
public:
    void Init(const DAO::Moda_makeup_data& makeup);

    // ---- Set by its template.
    platform::Ref<platform::Image> makeupImage;
    platform::Ref<platform::Label> title, makeupBloquedText;
    platform::Ref<platform::SceneObject> makeupBloquedGO, facts, cosmeticRequiredBox;
    std::vector<platform::Ref<platform::Image>> stylesImage;

private:
    void ShowStyles(const DAO::Moda_makeup_data& makeup);
};
