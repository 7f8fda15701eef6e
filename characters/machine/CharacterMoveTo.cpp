#include "characters/machine/CharacterMoveTo.h"

#include "platform/scene/ComponentType.h"
#include "platform/space/NavAgent.h"

COMPONENT(CharacterMoveTo)

void CharacterMoveTo::Awake() {
    agent = GetObject().GetComponent<platform::NavAgent>();
    obstacle = GetObject().GetComponent<platform::NavObstacle>();
}

void CharacterMoveTo::MakeAgent() {
    if (obstacle) obstacle->SetEnabled(false);
    if (agent) agent->SetEnabled(true);
}

void CharacterMoveTo::Disable() {
    if (agent) agent->SetEnabled(false);
    if (obstacle) obstacle->SetEnabled(true);
}
