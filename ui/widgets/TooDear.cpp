/*
 * Sets colour and pressability together; a button that isn't offered stays dead even when the
 * price can be paid.
 */
#include "ui/widgets/TooDear.h"

#include "platform/ui/widgets/Button.h"

void SetTooDear(platform::Button& button, bool isTooDear, bool isOffered) {
    button.isTooDear = isTooDear;
    button.interactable = isOffered && !isTooDear;
}
