// What the tutorial says to the player: tooltips, objectives that tick off, hints, a popup, frames around the
// HUD.
#pragma once
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class SceneObject;
}  // namespace platform
enum class EObjective : int;
class TutorialObjective;

class UITutorial : public platform::Component {
public:
    using Done = std::function<void()>;
    int toolTipIndex = 0;  // 0 to 2: which tooltip, objectives and hint are in use
    std::vector<platform::Ref<platform::SceneObject>> tooltips, boxObjects, boxObjectsContainer, hintBoxes;
    std::vector<platform::Ref<platform::Label>> tooltipstitle, tooltipstext, hintTexts;
    std::string objectTemplate;  // of a line of the objectives
    platform::Ref<platform::SceneObject> basicControls, eventControls, popup, boxSkiptutorial;
    platform::Ref<platform::Label> popuptitle, popupText;
    platform::Ref<platform::Image> popupPerson, tooltipPerson;
    std::vector<platform::Ref<platform::Image>> smallAvatars;
    platform::Ref<platform::SceneObject> marcoStats, marcoVideo, marcoTienda, marcoEventos, marcoMobil,
        marcoHome;
    platform::Ref<platform::Button> buttonAccept;

    void ShowTooltip(int num, std::string_view title, std::string_view text);
    void ShowPopup(std::string_view title, std::string_view text, Done callback, float delay = 0);
    void ShowPopupDelay();
    void ButtonPopupOK();
    void InitObjectives(int id, const std::map<EObjective, TutorialObjective>& objs);
    void CompleteObjective(int objId);
    void ShowHint(std::string_view text);
    void HideHint();
    void HideAll();
    void ShowEventControls() {}
    void HideEventControls();
    void ShowSkiptutorial();
    void HideSkiptutorial();
    void Reset();
    void SkipTutorial();

    void Start() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    platform::Routine ShowPopupDelayReal(float delay);
    std::vector<std::map<int, platform::Ref<platform::SceneObject>>> createdObjectives;
    Done popupCallback;
};
