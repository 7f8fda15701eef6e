// Pictures of the interface by group and name: icons, faces, shop pictures.
//     image->picture = AssetsLoader::Instance().GetImage("Store/Other/mama_face").sprite;
#pragma once
#include <memory>
#include <string_view>

#include "platform/core/Routine.h"

namespace platform {
class Picture;
}  // namespace platform

class AssetsLoader {
public:
    struct MyImage {
        std::shared_ptr<platform::Picture> sprite;  // none if there is no such picture
    };
    static AssetsLoader& Instance();
    MyImage GetImage(std::string_view groupName, std::string_view imageName = {});
    platform::Routine cLoadUIImages();
};
