#include "world/effects/collaboratorsMoodText.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(collaboratorsMoodText)

void collaboratorsMoodText::Start() {
    UNBUILT;
}
void collaboratorsMoodText::Update() {
    UNBUILT;
}
void collaboratorsMoodText::SetCollaboratorMoodText() {
    UNBUILT;
}
