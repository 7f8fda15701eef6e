#include "tools/scenes/globosTiming.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"

COMPONENT(globosTiming, animGlobo1, animGlobo2, animGlobo3)

void globosTiming::globo1() {
    animGlobo1->SetFlag("GO", true);
}
void globosTiming::globo2() {
    animGlobo2->SetFlag("GO", true);
}
void globosTiming::globo3() {
    animGlobo3->SetFlag("GO", true);
}

// The scene's animation has one event for each balloon that is released.
void globosTiming::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "globo1") globo1();
    if (name == "globo2") globo2();
    if (name == "globo3") globo3();
}
