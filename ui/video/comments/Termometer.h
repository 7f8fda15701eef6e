// A gauge from cold to hot, with its title.
#pragma once
#include <string_view>

#include "platform/scene/Component.h"

namespace platform {
class Label;
class ProgressBar;
}  // namespace platform

class Termometer : public platform::Component {
public:
    // A text's key, 0 to 100; hidden without a text.
    void ShowValueInstant(std::string_view text, int finalValue);

    // ---- Set by its template.
    platform::Ref<platform::Label> title, value;
    platform::Ref<platform::ProgressBar> termo;
};
