#include "services/startup/PostprocessingListener.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PostprocessingListener)

void PostprocessingListener::QualityChanged() {
    UNBUILT;
}
void PostprocessingListener::Awake() {
    UNBUILT;
}
void PostprocessingListener::OnEnable() {
    UNBUILT;
}
void PostprocessingListener::OnDisable() {
    UNBUILT;
}
void PostprocessingListener::Start() {
    UNBUILT;
}
void PostprocessingListener::Update() {
    UNBUILT;
}
