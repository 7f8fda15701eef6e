/*
 * Hands the given speaker, words and callback to SpeakerPopup, then marks the opening as finished,
 * so input needn't wait.
 */
#include "ui/popups/UIGenericPopupRival.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIGenericPopupRival, SpeakerPopup)

void UIGenericPopupRival::Show(const Data& data) {
    yc = data.vidstar;
    ignoresInputFor = 0;
    Speak(yc, data.title, data.des, data.callbackResult);
    HasINAnimationEnded = true;
}
