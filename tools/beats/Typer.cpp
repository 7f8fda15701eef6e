/*
 * Shows a text growing letter by letter with a sound at each step, and hides its object a second
 * after the end. Start replaces the key in msg with the localized text before TypeIn runs, because
 * the routine types msg itself.
 */
#include "tools/beats/Typer.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(Typer, msg, putt, startDelay, typeDelay)

void Typer::Start() {
    msg = LocaleManager::getLiteral(msg);
    StartRoutine(TypeIn());
}

Routine Typer::TypeIn() {
    Label& text = GetObject().NeedComponent<Label>();
    text.text = "";
    co_await Seconds(startDelay);
    // Runs up to msg.size() itself, so that the last step shows the whole text. Step 0 shows
    // nothing but still plays the sound.
    for (std::size_t letters = 0; letters <= msg.size(); ++letters) {
        // Don't stop in the middle of a letter of several bytes.
        if (letters < msg.size() && (msg[letters] & 0xC0) == 0x80) continue;
        text.text = msg.substr(0, letters);
        SoundManager::playSound(putt);
        co_await Seconds(typeDelay);
    }
    CallLater(1, [this] { Hide(); });
}
void Typer::Hide() {
    GetObject().SetActive(false);
}
