#include "ui/video/results/UICompleteEventComment.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/video/results/UICompleteEventScreen.h"

COMPONENT(UICompleteEventComment)

void UICompleteEventComment::ButtonClick() {
    UNBUILT;
}
