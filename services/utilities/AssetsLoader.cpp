#include "services/utilities/AssetsLoader.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"

AssetsLoader& AssetsLoader::Instance() {
    UNBUILT;
    static AssetsLoader none;
    return none;
}
AssetsLoader::MyImage AssetsLoader::GetImage(std::string_view groupName, std::string_view imageName) {
    return UNBUILT;
}
platform::Routine AssetsLoader::cLoadUIImages() {
    return UNBUILT;
}
