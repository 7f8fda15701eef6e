// Which missions an upload counts for: those that ask for it when it is published, or else when it is online.
#pragma once

enum class VideoType : int;

namespace UploadGoals {
bool Count(VideoType type);  // false: nobody asks for it
void CountOfOlderGame();     // where a video only counted once it was online: those on their way
}  // namespace UploadGoals
