// How well a thing suits what it is chosen for: five bars, or a question mark until viewers have told.
#pragma once
#include <cstdint>
#include <optional>
#include <string_view>

namespace platform {
class SceneObject;
}

// 0 to 5. `key` is the text that explains the bars; key_unknown explains the question mark.
void ShowFit(platform::SceneObject& bars, platform::SceneObject& questionMark,
             std::optional<std::int64_t> fit, std::string_view key);
