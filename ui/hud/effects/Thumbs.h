// Likes and dislikes as they come in: little thumbs that rise beside a video's box.
#pragma once
#include <cstdint>
#include <string_view>

namespace platform {
class Widget;
}

namespace Thumbs {
enum class Lane { Near, Far };  // beside the box
void Emit(platform::Widget& from, std::string_view icon, Lane lane,
          std::int64_t count);  // at most ten at a time
}  // namespace Thumbs
