/*
 * Makes the component known by its type, and names no field for a template to set.
 */
#include "ui/video/comments/UIVideoDetailsComment.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIGenericScreen.h"

COMPONENT(UIVideoDetailsComment)

void UIVideoDetailsComment::verPerfil() {
    UNBUILT;
}
