#include "simulation/video/cards/ClipPictures.h"

#include <algorithm>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/FilmStrip.h"
#include "platform/render/Picture.h"
#include "services/saving/SaveThread.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/video/cards/ClipData.h"

using namespace platform;

namespace {

// Enough files for several videos, because an older save may still need the pictures of its clips.
constexpr std::size_t filesKept = 60;

Path FileOf(const std::string& name) {
    return FileCacheManager::GetFilenameCache("clips", name);
}

// Makes the file's name from the time, because video ids come again after the player has
// loaded an older save.
std::string NewName() {
    static int number = 0;
    return Join(Time::CalendarSeconds(), "_", ++number);
}

void RemoveOldest(const Path& folder) {
    std::vector<Path> files = Files::List(folder, ".jpg");
    if (files.size() <= filesKept) return;
    const auto age = [](const Path& file) {
        std::error_code error;
        return std::filesystem::last_write_time(file, error);
    };
    std::ranges::sort(files, {}, age);
    files.resize(files.size() - filesKept);
    for (const Path& file : files) Files::Remove(file);
}

// Files of clips that no save knows yet.
struct Early {
    Path file;
    std::weak_ptr<ClipData> clip;
};
std::vector<Early> early;

// Deletes the files of clips that were thrown away, because they would push out those that a save needs.
void RemoveUnused() {
    for (const auto& [file, clip] : early)
        if (clip.expired()) SaveThread::Add(file, [file] { return Files::Remove(file); }, {});
    std::erase_if(early, [](const Early& one) { return one.clip.expired(); });
}

}  // namespace

void ClipPictures::KeepEarly(ClipData& clip) {
    RemoveUnused();
    const bool isKnown = !clip.pictures.empty();
    Keep(clip);
    if (!isKnown && !clip.pictures.empty()) early.push_back({FileOf(clip.pictures), clip.weak_from_this()});
}

void ClipPictures::Keep(ClipData& clip) {
    std::erase_if(early, [&](const Early& one) { return one.clip.lock().get() == &clip; });
    const int frames = clip.film ? clip.film->GetLength() : 0;
    const bool hasOwnStill =
        clip.texture && clip.texture->path.empty();  // a picture with a path comes with the game
    if ((frames == 0 && !hasOwnStill) || (!clip.pictures.empty() && frames <= clip.frames)) return;
    if (clip.pictures.empty()) clip.pictures = NewName();
    clip.frames = frames;
    const Path file = FileOf(clip.pictures);
    if (file.empty()) return;
    const std::function<Picture()> picture =
        frames > 0 ? clip.film->Read() : [still = clip.texture] { return *still; };
    const auto write = [=] {
        const bool isWritten = FileCacheManager::Write(file, picture());
        RemoveOldest(file.parent_path());
        return isWritten;
    };
    // After a failure, forget the file, so that the next save writes it.
    const auto check = [clip = clip.weak_from_this(), name = clip.pictures](bool isWritten) {
        const std::shared_ptr<ClipData> kept = clip.lock();
        if (!isWritten && kept && kept->pictures == name) kept->pictures.clear(), kept->frames = 0;
    };
    SaveThread::Add(file, write, check);
}

void ClipPictures::Find(ClipData& clip) {
    const Path file = clip.pictures.empty() ? Path() : FileOf(clip.pictures);
    SaveThread::Finish();  // the file may be on its way
    const std::optional<std::string> bytes = file.empty() ? std::nullopt : Files::Read(file);
    const std::optional<Picture> picture = bytes ? Picture::Decode(*bytes) : std::nullopt;
    if (!picture) return;
    if (clip.frames > 0) clip.film = std::make_shared<FilmStrip>(*picture, clip.frames);
    clip.texture =
        std::make_shared<Picture>(clip.frames > 0 ? FilmStrip::Cut(*picture, clip.frames / 2) : *picture);
}
