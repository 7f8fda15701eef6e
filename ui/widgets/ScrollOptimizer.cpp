#include "ui/widgets/ScrollOptimizer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ScrollOptimizer, type, isDynamic)

void ScrollOptimizer::Pre() {
    UNBUILT;
}
void ScrollOptimizer::Post() {
    UNBUILT;
}
void ScrollOptimizer::Start() {
    UNBUILT;
}
void ScrollOptimizer::LateUpdate() {
    UNBUILT;
}
