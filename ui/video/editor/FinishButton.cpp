#include "ui/video/editor/FinishButton.h"

#include "platform/scene/ComponentType.h"
#include "ui/video/editor/UIVideoEditor.h"

using namespace platform;

COMPONENT_FROM(FinishButton, Button, editor)

bool FinishButton::OnMove(Direction direction) {
    return direction == Direction::Up && editor->MoveCursorToStrip();
}
