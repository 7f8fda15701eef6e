/*
 * Sets a word that shrinks from 1.35 to its normal size, stays, and then fades out.
 */
#include "ui/widgets/PopUpWord.h"

#include "platform/ui/widgets/Label.h"

using namespace platform;

void PopUpWord(Label& label, std::string text, float seconds) {
    label.text = std::move(text);
    label.scale = 1.35f;
    label.ScaleTo(1, .18f, Ease::OutCubic);
    label.alpha = 1;
    // The first fade goes from 1 to 1 and changes nothing to the eye: it is the wait before the
    // real one.
    label.FadeTo(1, seconds, [&label] { label.FadeTo(0); });
}
