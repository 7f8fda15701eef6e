// Which missions an upload counts for.
#pragma once

enum class VideoType : int;

namespace UploadGoals {
void Count(VideoType type);
}
