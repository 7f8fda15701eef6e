/*
 * Passes the screen set in its template to Ui::ShowScreen at start.
 */
#include "tools/sheets/ScreenOpener.h"

#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"

COMPONENT(ScreenOpener, screen)

void ScreenOpener::Start() {
    Ui::ShowScreen(screen);
}
