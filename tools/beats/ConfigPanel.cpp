#include "tools/beats/ConfigPanel.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ConfigPanel)

void ConfigPanel::SetFreqBall(FrequencyBall& ball) {
    UNBUILT;
}
void ConfigPanel::OnChannelChange() {
    UNBUILT;
}
void ConfigPanel::OnLevelChange() {
    UNBUILT;
}
void ConfigPanel::OnDownChange() {
    UNBUILT;
}
void ConfigPanel::OnUpChange() {
    UNBUILT;
}
void ConfigPanel::OnMaxChange() {
    UNBUILT;
}
void ConfigPanel::OnChangeUseBuffer() {
    UNBUILT;
}
void ConfigPanel::OnClose() {
    UNBUILT;
}
