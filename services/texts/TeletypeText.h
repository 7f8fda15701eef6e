// Writes a message into a label letter by letter; words don't jump to the next line while they grow.
#pragma once
#include <string>
#include <string_view>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform

class TeletypeText : public platform::Component {
public:
    static void ShowTeletypeText(platform::Label& message, std::string_view text);
    void setNextMessage(std::string_view text);

    bool showingmessage = false;
    float character_show_delay = .015f;
    void OnEnable() override;

private:
    platform::Routine ShowMessage();
    std::string message_;
    bool isWaiting_ = false;  // until its object is active
};
