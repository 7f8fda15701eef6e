#include "services/utilities/AssetsLoader.h"

#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "ui/framework/UILoading.h"

using namespace platform;

AssetsLoader& AssetsLoader::Instance() {
    static AssetsLoader loader;
    return loader;
}

// `Picture::Load` keeps the pictures in memory for a while, so nothing has to be kept here.
AssetsLoader::MyImage AssetsLoader::GetImage(std::string_view groupName, std::string_view imageName) {
    const std::string path = imageName.empty() ? std::string(groupName) : Join(groupName, "/", imageName);
    if (path.empty() || !Resources::Exists(path, {".png", ".jpg"})) return {};
    return {Picture::Load(path)};
}

Routine AssetsLoader::cLoadUIImages() {
    UILoading::instance().SetPercent(.55f);
    co_return;
}
