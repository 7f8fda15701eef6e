#include "services/utilities/FileCacheManager.h"

#include <list>
#include <unordered_map>

#include "data/tables/Savegame.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Picture.h"
#include "platform/system/Coding.h"
#include "services/saving/SaveThread.h"
#include "services/utilities/Utils.h"
#include "simulation/engine/Engine.h"

using namespace platform;

namespace {

struct Kept {
    std::string path;
    FileCacheManager::Photo photo;
};
std::list<Kept> photos;  // the most recently used one is the last
std::unordered_map<std::string, std::list<Kept>::iterator> places;
std::unordered_map<std::string, FileCacheManager::Photo> waiting;  // those that aren't in their files yet

Path FolderOf(std::string_view section, std::string_view hash) {
    return Files::Cache() / section / Files::SafeName(hash);
}

}  // namespace

FileCacheManager::Photo FileCacheManager::GetPhotoCache(std::string_view filePath) {
    const auto found = places.find(std::string(filePath));
    if (found == places.end()) return nullptr;
    photos.splice(photos.end(), photos, found->second);
    return found->second->photo;
}

void FileCacheManager::SetPhotoCache(std::string_view filePath, Photo tex) {
    const std::string path(filePath);
    if (const auto old = places.find(path); old != places.end()) photos.erase(old->second);
    places[path] = photos.insert(photos.end(), {path, std::move(tex)});
    if (photos.size() <= maxCacheSize) return;
    places.erase(photos.front().path);
    photos.pop_front();
}

std::string FileCacheManager::GetFilenameCache(std::string_view section, std::string_view uniqueId) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !engine->savegameData || engine->savegameData->Random_hash.empty()) return {};
    const Path folder = FolderOf(section, engine->savegameData->Random_hash);
    if (!Files::MakeFolder(folder)) LogWarning(Files::Problem());
    return folder / (Md5(uniqueId) + (section == "faces" ? ".png" : ".jpg"));
}

FileCacheManager::Photo FileCacheManager::GetPhoto(std::string_view section, std::string_view uniqueId) {
    const std::string path = GetFilenameCache(section, uniqueId);
    if (path.empty()) return nullptr;
    if (Photo kept = GetPhotoCache(path)) return kept;
    if (const auto found = waiting.find(path); found != waiting.end()) {
        SetPhotoCache(path, found->second);
        return found->second;
    }
    if (!Files::Exists(path)) return nullptr;
    std::string reason = Files::Problem();
    const std::optional<std::string> bytes = Files::Read(path);
    std::optional<Picture> picture = bytes ? Picture::Decode(*bytes, &reason) : std::nullopt;
    if (!picture) {
        LogWarning(path, ": ", reason);
        return nullptr;
    }
    const Photo photo = std::make_shared<Picture>(std::move(*picture));
    SetPhotoCache(path, photo);
    return photo;
}

FileCacheManager::Photo FileCacheManager::GetPhotoSprite(std::string_view section,
                                                         std::string_view uniqueId) {
    return GetPhoto(section, uniqueId);
}

void FileCacheManager::SetPhoto(std::string_view section, std::string_view uniqueId, Photo tex,
                                bool persist) {
    const std::string path = GetFilenameCache(section, uniqueId);
    if (path.empty() || !tex) return;
    SetPhotoCache(path, tex);
    if (!persist || Files::Exists(path)) return;
    // Write a portrait at once, because its file is deleted when the Vidstar's looks change: if the old one
    // still waited then, it would come back.
    if (section == "faces") {
        Write(path, *tex);
        return;
    }
    waiting[path] = tex;
    SaveThread::Add(path, [=] { return Write(path, *tex); }, [=](bool) { waiting.erase(path); });
}

bool FileCacheManager::Write(const std::string& filePath, const Picture& picture) {
    const bool isWritten =
        Files::Write(filePath, filePath.ends_with(".png") ? picture.ToPng() : picture.ToJpeg());
    if (!isWritten) LogWarning(Files::Problem());
    return isWritten;
}

void FileCacheManager::ClearSavegameDirectory(std::string_view section, std::string_view hash) {
    if (hash.empty()) return;
    SaveThread::Finish();  // a picture that is written later would bring the folder back
    Utils::DeleteDirectory(FolderOf(section, hash));
}

void FileCacheManager::RemoveDrafts(std::string_view section, std::string_view hash) {
    Files::RemoveDrafts(FolderOf(section, hash));
}
