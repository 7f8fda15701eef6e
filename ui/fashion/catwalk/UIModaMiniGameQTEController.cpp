#include "ui/fashion/catwalk/UIModaMiniGameQTEController.h"

#include "platform/core/Unbuilt.h"

void UIModaMiniGameQTEController::StartQTE(QTESize size, std::string button, GetQTEResultCallback callback) {
    UNBUILT;
}
