#include "services/utilities/FileCacheManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"

FileCacheManager::Photo FileCacheManager::GetPhoto(std::string_view section, std::string_view uniqueId) {
    return UNBUILT;
}
FileCacheManager::Photo FileCacheManager::GetPhotoSprite(std::string_view section, std::string_view uniqueId,
                                                         platform::vec2 pivot) {
    return UNBUILT;
}
void FileCacheManager::SetPhoto(std::string_view section, std::string_view uniqueId, Photo tex,
                                bool persist) {
    UNBUILT;
}
void FileCacheManager::ClearSavegameDirectory(std::string_view section, std::string_view hash) {
    UNBUILT;
}
std::string FileCacheManager::GetFilenameCache(std::string_view section, std::string_view uniqueId) {
    return UNBUILT;
}
FileCacheManager::Photo FileCacheManager::GetPhotoCache(std::string_view filePath) {
    return UNBUILT;
}
void FileCacheManager::SetPhotoCache(std::string_view filePath, Photo tex) {
    UNBUILT;
}
