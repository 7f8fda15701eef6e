// Which missions an upload counts for, as soon as it is published.
#pragma once

enum class VideoType : int;

namespace UploadGoals {
void Count(VideoType type);
void CountOfOlderGame();  // where a video only counted once it was online: those on their way
}  // namespace UploadGoals
