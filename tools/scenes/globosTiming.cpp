#include "tools/scenes/globosTiming.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(globosTiming, animGlobo1, animGlobo2, animGlobo3)

void globosTiming::globo1() {
    UNBUILT;
}
void globosTiming::globo2() {
    UNBUILT;
}
void globosTiming::globo3() {
    UNBUILT;
}
