// Likes and dislikes as they come in: little thumbs that drift away from a video's box.
#pragma once
#include <cstdint>
#include <string_view>

namespace platform {
class Widget;
}

namespace Thumbs {
void Emit(platform::Widget& from, std::string_view icon, std::int64_t count);  // ten at most
}
