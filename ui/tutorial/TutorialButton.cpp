#include "ui/tutorial/TutorialButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TutorialButton, workingTutorials)
COMPONENT(TutorialSceneObjectHider)

void TutorialButton::Checkavailability() {
    UNBUILT;
}
