#include "platform/resources/Resources.h"

#include <mutex>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"

namespace platform::Resources {
namespace {

struct Entry {
    // Locked while the resource loads, so that a second thread waits for it.
    std::recursive_mutex loading;
    std::shared_ptr<Resource> resource;
    double idleSince = -1;  // since when nobody uses it, as far as was noticed; -1: in use
};
std::mutex mutex;
// The extensions aren't part of the key: whoever asks first decides which are tried.
std::map<std::pair<std::type_index, std::string>, std::shared_ptr<Entry>, std::less<>> entries;

// The first extension that fits wins: with .png before .jpg, "house/lamp" gives "house/lamp.png"
// even if both exist. The error code keeps a failed look from throwing; it counts as not found.
std::optional<std::string> FindFile(std::string_view path,
                                    std::initializer_list<std::string_view> extensions) {
    for (const std::string_view extension : extensions) {
        std::string name = Join(path, extension);
        std::error_code error;
        if (std::filesystem::is_regular_file(Files::Assets() / name, error)) return name;
    }
    return {};
}

std::string Expected(std::string_view path, std::initializer_list<std::string_view> extensions) {
    return Join(path, extensions.size() ? *extensions.begin() : "");
}

std::shared_ptr<Resource> Load(std::string_view path, std::initializer_list<std::string_view> extensions,
                               const Make& make, const StandIn& standIn) {
    if (const std::optional<std::string> file = FindFile(path, extensions)) {
        try {
            const std::optional<std::string> content = Files::Read(Files::Assets() / *file);
            if (!content) throw std::runtime_error(Files::Problem());
            // `content` ends with this block, so what `make` returns must not keep a view into it.
            if (auto made = make({*file, *content})) return made;
            throw std::runtime_error("nothing could be made of it");
        } catch (const std::exception& error) {
            const std::string_view reason = error.what();
            // Reasons from File::Refuse begin with the path already; it is put in front of the
            // others only.
            LogError(reason.starts_with(*file) ? "" : *file + ": ", reason);
        }
    } else {
        LogError("missing: ", Expected(path, extensions));
    }
    return standIn();
}

}  // namespace

void File::Refuse(std::string_view reason, int line) const {
    throw std::runtime_error(line ? Join(path, ":", line, ": ", reason) : Join(path, ": ", reason));
}

std::shared_ptr<Resource> GetAny(std::type_index type, std::string_view path,
                                 std::initializer_list<std::string_view> extensions, const Make& make,
                                 const StandIn& standIn) {
    std::shared_ptr<Entry> entry;
    {
        const std::lock_guard lock(mutex);
        std::shared_ptr<Entry>& known = entries[{type, std::string(path)}];
        if (!known) known = std::make_shared<Entry>();
        // This copy raises the use count while `mutex` is held, which keeps DropUnused from
        // erasing the entry during the load.
        entry = known;
    }
    const std::lock_guard lock(entry->loading);
    entry->idleSince = -1;
    if (!entry->resource) {
        entry->resource = Load(path, extensions, make, standIn);
        if (entry->resource && entry->resource->path.empty()) entry->resource->path = path;
    }
    return entry->resource;
}

// Nothing is kept here: the file is read at each call. An empty file and a missing one both give
// "", and only the log tells them apart.
std::string Text(std::string_view path, std::initializer_list<std::string_view> extensions) {
    const std::optional<std::string> file = FindFile(path, extensions);
    if (!file) {
        LogError("missing: ", Expected(path, extensions));
        return {};
    }
    std::optional<std::string> content = Files::Read(Files::Assets() / *file);
    if (!content) LogError(Files::Problem());
    return content.value_or("");
}

bool Exists(std::string_view path, std::initializer_list<std::string_view> extensions) {
    return FindFile(path, extensions).has_value();
}

void DropUnused(double secondsIdle) {
    const std::lock_guard lock(mutex);
    // Erasing can run a resource's destructor while `mutex` is held, so such a destructor must not
    // call Get or DropUnused.
    std::erase_if(entries, [&](const auto& item) {
        const auto& [key, entry] = item;
        if (entry.use_count() > 1) return false;
        if (entry->resource.use_count() > 1) return entry->idleSince = -1, false;
        if (entry->resource && !entry->resource->IsWorthKeeping()) return true;
        // The clock starts when a call first finds the resource unused, not when it was let go.
        // Noticed at 100 with `secondsIdle` 180, it goes at the first call from 280 on.
        if (entry->idleSince < 0) entry->idleSince = Time::RealNow();
        return Time::RealNow() - entry->idleSince >= secondsIdle;
    });
}

}  // namespace platform::Resources
