// Takes the pictures of what shops sell and of what one cooks with it, and writes them into
// assets/. Run it whenever such a model has changed:      art/photos.sh shop
#pragma once
#include <string>

#include "platform/core/Math.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}

class ShopPhotographer : public platform::Component {
public:
    platform::Ref<platform::Camera> camera;
    platform::Ref<platform::SceneObject> done;  // shown after the last one

    void Start() override;

private:
    platform::Routine PhotographAll();
    platform::Routine PhotographKitchen();
    platform::Routine PhotographModel(std::string model, std::string picture, platform::ivec2 size,
                                      platform::vec3 from = platform::vec3(0));
    platform::Routine Photograph(std::string thing, std::string picture, platform::ivec2 size,
                                 platform::vec3 from = platform::vec3(0), float upperPart = 1);
    platform::Routine PhotographFashion(const DAO::Moda_shop_data* product);
    platform::Routine Shoot(platform::Ref<platform::SceneObject> stand, std::string picture,
                            platform::ivec2 size, platform::vec3 from = platform::vec3(0),
                            float upperPart = 1);  // the share of its height that is in the picture
};
