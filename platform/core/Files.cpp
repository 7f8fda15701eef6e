/*
 * Finds the program's folders and reads, writes, lists and renames files in them. What fails
 * returns false or nothing and leaves its reason in Problem and ProblemNumber, which belong to the
 * calling thread. Write fills a draft beside the file and renames it only when it is complete, so
 * a failure before that leaves the old file as it was. Drafts left behind by a crash are for
 * RemoveDrafts to delete.
 */
#include "platform/core/Files.h"

#include <fcntl.h>
#include <pwd.h>
#include <sys/stat.h>
#include <unistd.h>

#include <cerrno>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <cstring>

#include "platform/core/Text.h"

namespace platform::Files {
namespace {

// Success doesn't clear these, so they mean something only right after a failure on the same
// thread.
thread_local std::string problem;
thread_local int problemNumber = 0;
// While this is empty, the environment decides where data and cache are.
Path data;
// A draft of "save.json" is named like "save.json.draft-Ab12Cd". Its extension is then
// ".draft-Ab12Cd", by which RemoveDrafts knows it.
constexpr std::string_view draftMark = ".draft-";

bool Fail(std::string_view what, const Path& path, int number, const std::string& why) {
    problem = Join("Can't ", what, " ", path.string(), ": ", why);
    problemNumber = number;
    return false;
}
bool Fail(std::string_view what, const Path& path, const std::error_code& error) {
    return Fail(what, path, error.value(), error.message());
}
// Call it directly after what failed, because any later system call may overwrite errno.
bool Fail(std::string_view what, const Path& path) {
    return Fail(what, path, errno, std::strerror(errno));
}

Path Home() {
    if (const char* home = std::getenv("HOME"); home && *home) return home;
    const passwd* const user = getpwuid(getuid());
    return user && user->pw_dir && *user->pw_dir == '/' ? user->pw_dir : "/var/tmp";  // /tmp is emptied
}

Path FromEnvironment(const char* name, const char* belowHome) {
    // A relative path is ignored, since it would depend on the current folder.
    if (const char* value = std::getenv(name); value && *value == '/') return value;
    return Home() / belowHome;
}

// Accepts only regular files, because reading a pipe or a device may never end.
bool IsFile(const Path& path) {
    struct stat status{};
    if (stat(path.c_str(), &status) != 0) return Fail("read", path);
    if (S_ISREG(status.st_mode)) return true;
    return Fail("read", path, S_ISDIR(status.st_mode) ? EISDIR : EINVAL, "it is no file");
}

Path FindAssets() {
    if (const char* given = std::getenv("HOME_ON_AIR_ASSETS")) return given;
    std::error_code error;
    // Looks beside the program and then in each folder above it. For /opt/game/bin/run these are
    // /opt/game/bin, /opt/game and /opt, but not the root, which has no relative path. If the link
    // can't be read, the path is empty and the loop doesn't start.
    for (Path folder = std::filesystem::read_symlink("/proc/self/exe", error).parent_path();
         folder.has_relative_path(); folder = folder.parent_path())
        if (std::filesystem::is_directory(folder / "assets", error)) return folder / "assets";
    return std::filesystem::current_path(error) / "assets";
}

// True if the file begins with this content.
bool Holds(int file, std::string_view content) {
    char part[65536];
    off_t at = 0;
    while (!content.empty()) {
        // pread takes its own position, so it doesn't matter that writing has left the file's
        // position at the end. A file that ends too early gives a count of 0 and fails.
        const ssize_t count = pread(file, part, std::min(sizeof part, content.size()), at);
        if (count < 0 && errno == EINTR) continue;
        if (count <= 0 || std::memcmp(part, content.data(), std::size_t(count)) != 0) return false;
        content.remove_prefix(std::size_t(count));
        at += count;
    }
    return true;
}

}  // namespace

Path Assets() {
    // The search runs once; later changes to the environment or the current folder have no effect.
    static const Path assets = FindAssets();
    return assets;
}

Path Data() {
    return data.empty() ? FromEnvironment("XDG_DATA_HOME", ".local/share") / "home-on-air" : data;
}
Path Cache() {
    return data.empty() ? SharedCache() : data / "cache";
}
// Unlike Cache, this ignores SetData.
Path SharedCache() {
    return FromEnvironment("XDG_CACHE_HOME", ".cache") / "home-on-air";
}
void SetData(const Path& folder) {
    // Made absolute so that a later change of the current folder doesn't move the data.
    data = std::filesystem::absolute(folder);
}
std::string Problem() {
    return problem;
}
int ProblemNumber() {
    return problemNumber;
}

// An empty file gives an empty string; only a failure gives nothing.
std::optional<std::string> Read(const Path& file) {
    if (!IsFile(file)) return {};
    const int from = open(file.c_str(), O_RDONLY | O_CLOEXEC);
    if (from < 0) return Fail("read", file), std::nullopt;
    std::string content;
    std::error_code error;
    const auto size = std::filesystem::file_size(file, error);
    // One spare byte lets `read` report the end of the file without a larger buffer.
    content.resize(error ? 1 : size + 1);
    std::size_t filled = 0;
    for (;;) {
        // The buffer must have room before each read, because a read of 0 bytes returns 0 and
        // would look like the end of the file. It gets here when the file has grown or its size
        // wasn't known.
        if (filled == content.size()) content.resize(content.size() + 4096);
        const ssize_t count = read(from, content.data() + filled, content.size() - filled);
        if (count < 0 && errno == EINTR) continue;
        if (count < 0) {
            // Comes before close, which could change errno.
            Fail("read", file);
            close(from);
            return {};
        }
        if (count == 0) break;
        filled += count;
    }
    close(from);
    content.resize(filled);
    return content;
}

bool Write(const Path& file, std::string_view content) {
    if (!MakeFolder(file.parent_path())) return false;
    // The draft is in the same folder because rename can't move a file to another file system.
    std::string draft = Join(file.string(), draftMark, "XXXXXX");
    const int to = mkostemp(draft.data(), O_CLOEXEC);
    if (to < 0) return Fail("write", file);
    fchmod(to, 0644);  // mkostemp lets only the owner read the file
    // After a failure the remaining steps are skipped, so the first reason is the one kept. Only
    // close runs in any case.
    bool good = true;
    for (std::string_view rest = content; good && !rest.empty();) {
        // write may take only a part of the content; the loop goes on with the rest.
        const ssize_t count = write(to, rest.data(), rest.size());
        if (count < 0 && errno == EINTR) continue;
        if (count < 0)
            good = Fail("write", file);
        else
            rest.remove_prefix(count);
    }
    // The content has to reach the disk before the rename, or a power cut could leave the new name
    // on an incomplete file.
    if (good && fsync(to) != 0) good = Fail("write", file);
    if (good && !Holds(to, content))
        good = Fail("write", file, EIO, "the disk holds something else afterwards");
    if (close(to) != 0 && good) good = Fail("write", file);
    if (good && std::rename(draft.c_str(), file.c_str()) != 0) good = Fail("write", file);
    if (!good) {
        unlink(draft.c_str());
        return false;
    }
    if (const int folder = open(file.parent_path().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
        folder >= 0) {
        fsync(folder);  // so that the new name survives a power cut too
        close(folder);
    }
    return true;
}

// Deletes a folder with all its content. A path that doesn't exist counts as success.
bool Remove(const Path& path) {
    std::error_code error;
    std::filesystem::remove_all(path, error);
    return !error || Fail("delete", path, error);
}

// Replaces a file that already has the new name.
bool Rename(const Path& from, const Path& to) {
    return std::rename(from.c_str(), to.c_str()) == 0 || Fail("rename", from);
}

bool MakeFolder(const Path& folder) {
    std::error_code error;
    // An empty path is the parent of a bare file name and stands for the current folder.
    if (folder.empty() || std::filesystem::is_directory(folder, error)) return true;
    std::filesystem::create_directories(folder, error);
    return !error || Fail("make the folder", folder, error);
}

bool CanWrite(const Path& folder) {
    // Creating files in a folder takes the right to enter it as well as the right to write.
    return MakeFolder(folder) && (access(folder.c_str(), W_OK | X_OK) == 0 || Fail("write to", folder));
}

bool SetAside(const Path& file) {
    // Takes the first free number: "save.json" becomes "save_kept_1.json", and the next one
    // "save_kept_2.json".
    for (int number = 1;; ++number) {
        const Path kept =
            file.parent_path() / Join(file.stem().string(), "_kept_", number, file.extension().string());
        if (Exists(kept)) continue;
        return Rename(file, kept);
    }
}

void RemoveDrafts(const Path& folder) {
    // A younger draft may still be in use by a Write in another process.
    const auto longAgo = std::filesystem::file_time_type::clock::now() - std::chrono::hours(1);
    for (const Path& file : List(folder)) {
        std::error_code error;  // another game may have deleted it just now
        if (file.extension().string().starts_with(draftMark) &&
            std::filesystem::last_write_time(file, error) < longAgo && !error)
            Remove(file);
    }
}

// The extension includes its dot. A folder that can't be read gives an empty list, and an error on
// the way ends it early. Sorting is needed because the system returns entries in no certain order.
std::vector<Path> List(const Path& folder, std::string_view extension) {
    std::vector<Path> found;
    std::error_code error;
    for (std::filesystem::directory_iterator at(folder, error), end; !error && at != end; at.increment(error))
        if (extension.empty() || at->path().extension() == extension) found.push_back(at->path());
    std::sort(found.begin(), found.end());
    return found;
}

bool Exists(const Path& path) {
    std::error_code error;
    return std::filesystem::exists(path, error);
}

// Different names can become the same: "a:b" and "a?b" both give "a_b". Bytes from 128 up stay, so
// letters beyond ASCII survive.
std::string SafeName(std::string_view name) {
    std::string safe;
    for (const char c : name)
        safe += (unsigned char)c < 32 || c == 127 || std::strchr("/\\:*?\"<>|", c) ? '_' : c;
    while (!safe.empty() && (safe.back() == '.' || safe.back() == ' ')) safe.back() = '_';
    // An empty name becomes "_", and ".git" becomes "_.git", so the result is never hidden.
    if (safe.empty() || safe.front() == '.') safe.insert(safe.begin(), '_');
    if (safe.size() > 200) {
        // The cut may split a character, so its remaining bytes are dropped too. The lower limit
        // keeps a name that was no valid UTF-8 from being eaten up.
        safe.resize(200);
        while (!IsValidUtf8(safe) && safe.size() > 196) safe.pop_back();
    }
    return safe;
}

}  // namespace platform::Files
