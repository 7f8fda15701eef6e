#include "tools/beats/Typer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(Typer, msg, putt, startDelay, typeDelay)

platform::Routine Typer::TypeIn() {
    return UNBUILT;
}
void Typer::Hide() {
    UNBUILT;
}
void Typer::Awake() {
    UNBUILT;
}
void Typer::Start() {
    UNBUILT;
}
