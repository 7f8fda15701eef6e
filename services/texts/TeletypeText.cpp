/*
 * Writes a message into the label beside it with a routine that shows one more letter after each
 * pause. A message set while the component is inactive waits until OnEnable starts it. A new
 * message stops the running routine first, so that two never write into the same label.
 */
#include "services/texts/TeletypeText.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/Letters.h"

using namespace platform;

COMPONENT(TeletypeText, character_show_delay)

void TeletypeText::ShowTeletypeText(Label& message, std::string_view text) {
    if (auto* const old = message.GetObject().GetComponent<TeletypeText>()) old->Destroy();
    message.GetObject().AddComponent<TeletypeText>().setNextMessage(text);
}

void TeletypeText::setNextMessage(std::string_view text) {
    if (!GetObject().GetComponent<Label>()) return LogError("No hay Text");
    message_ = text;
    // A later message replaces one that still waits.
    isWaiting_ = !IsActive();
    if (isWaiting_) return;
    StopAllRoutines();
    StartRoutine(ShowMessage());
}

void TeletypeText::OnEnable() {
    if (std::exchange(isWaiting_, false)) StartRoutine(ShowMessage());
}

// Tags appear whole, words letter by letter. The rest of the current word is there already, only invisible,
// so that it never jumps to the next line.
Routine TeletypeText::ShowMessage() {
    Label& label = GetObject().NeedComponent<Label>();
    showingmessage = true;
    for (std::size_t shown = 0; shown < message_.size();) {
        const std::string_view rest = std::string_view(message_).substr(shown);
        if (rest[0] == '<') {
            // A "<" that is never closed takes the whole rest with it, which ends the loop.
            shown += std::min(rest.find('>'), rest.size() - 1) + 1;
            continue;
        }
        const std::size_t letter = Letters::First(rest, 1).size();
        shown += letter ? letter : Letters::First(rest, 2).size();  // an emoji counts as two
        const std::size_t wordEnd = std::min(message_.find_first_of(" <", shown), message_.size());
        // With two letters of "hello" shown, "llo" follows in a colour with zero alpha and already
        // takes its room.
        label.text = Join(std::string_view(message_).substr(0, shown), "<color=#ffffff00>",
                          std::string_view(message_).substr(shown, wordEnd - shown), "</color>");
        co_await Seconds(character_show_delay);
    }
    // Removes the colour tags, and shows messages that are empty or end in a tag.
    label.text = message_;
    showingmessage = false;
}
