// Files and folders. Nothing here throws for a missing file or a full disk: the result tells, and
// `Problem()` says in one sentence what went wrong.
#pragma once
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace platform {

using Path = std::filesystem::path;

namespace Files {

Path Assets();                   // what comes with the game; read only
Path Data();                     // settings and saves of this player
Path Cache();                    // may be emptied at any time
Path SharedCache();              // the same for every data folder: what comes of assets alone
void SetData(const Path& data);  // --data DIR; the cache is a folder in it

std::optional<std::string> Read(const Path& file);
// Written beside the old file, flushed, checked, then swapped in: at any moment one whole file is there.
bool Write(const Path& file, std::string_view content);
bool Remove(const Path& fileOrFolder);
bool Rename(const Path& from, const Path& to);  // replaces what is there
bool MakeFolder(const Path& folder);
std::vector<Path> List(const Path& folder, std::string_view extension = {});  // sorted; ".vsg"
bool Exists(const Path& path);
std::string Problem();  // of the last call that failed on this thread
int ProblemNumber();    // the same as an errno: ENOSPC, EACCES …

bool CanWrite(const Path& folder);
// Gives a file another name beside its own, so that it can be written anew: "settings_kept_1.txt".
bool SetAside(const Path& file);
// What a program left that ended while it wrote. Another one may be writing right now, so only old ones go.
void RemoveDrafts(const Path& folder);

// A name that came from a player, made safe to use as one: no slashes, dots in front, control characters.
std::string SafeName(std::string_view name);

}  // namespace Files
}  // namespace platform
