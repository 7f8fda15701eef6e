#include "services/texts/TeletypeText.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(TeletypeText, character_show_delay)

void TeletypeText::ShowTeletypeText(platform::Label& message, std::string_view text) {
    UNBUILT;
}
void TeletypeText::setNextMessage(std::string_view text) {
    UNBUILT;
}
void TeletypeText::OnEnable() {
    UNBUILT;
}
platform::Routine TeletypeText::ShowMessage() {
    return UNBUILT;
}
