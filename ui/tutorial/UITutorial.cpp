#include "ui/tutorial/UITutorial.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UITutorial, tooltips, tooltipstitle, tooltipstext, boxObjects, boxObjectsContainer, objectTemplate,
          hintBoxes, hintTexts, basicControls, eventControls, popup, popuptitle, popupText, popupPerson,
          tooltipPerson, smallAvatars, marcoStats, marcoVideo, marcoTienda, marcoEventos, marcoMobil,
          marcoHome, boxSkiptutorial, buttonAccept)

void UITutorial::ShowTooltip(int num, std::string_view title, std::string_view text) {
    UNBUILT;
}
void UITutorial::ShowPopup(std::string_view title, std::string_view text, Done callback, float delay) {
    UNBUILT;
}
void UITutorial::ShowPopupDelay() {
    UNBUILT;
}
void UITutorial::ButtonPopupOK() {
    UNBUILT;
}
void UITutorial::InitObjectives(int id, const std::map<EObjective, TutorialObjective*>& objs) {
    UNBUILT;
}
void UITutorial::CompleteObjective(int objId) {
    UNBUILT;
}
void UITutorial::ShowHint(std::string_view text) {
    UNBUILT;
}
void UITutorial::HideHint() {
    UNBUILT;
}
void UITutorial::HideAll() {
    UNBUILT;
}
void UITutorial::HideEventControls() {
    UNBUILT;
}
void UITutorial::ShowSkiptutorial() {
    UNBUILT;
}
void UITutorial::HideSkiptutorial() {
    UNBUILT;
}
void UITutorial::Reset() {
    UNBUILT;
}
void UITutorial::SkipTutorial() {
    UNBUILT;
}
void UITutorial::Start() {
    UNBUILT;
}
void UITutorial::OnEnable() {
    UNBUILT;
}
void UITutorial::OnDisable() {
    UNBUILT;
}
platform::Routine UITutorial::ShowPopupDelayReal(float delay) {
    return UNBUILT;
}
