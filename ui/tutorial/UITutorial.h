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
#include "services/texts/LocaleManager.h"

namespace platform {
class Button;
class Image;
class Label;
class SceneObject;
class Texture;
}  // namespace platform
enum class EObjective : int;
struct TutorialObjective;

class UITutorial : public platform::Component {
public:
    using Done = std::function<void()>;
    int toolTipIndex = 0;  // 0 to 2: which tooltip, objectives and hint are in use
    std::vector<platform::Ref<platform::SceneObject>> tooltips, boxObjects, boxObjectsContainer, hintBoxes;
    std::vector<platform::Ref<platform::Label>> tooltipstitle, tooltipstext, hintTexts;
    std::string objectTemplate;  // of a line of the objectives
    platform::Ref<platform::SceneObject> popup, boxSkiptutorial;
    platform::Ref<platform::Label> popuptitle, popupText;
    std::vector<platform::Ref<platform::Image>> tutorImages;
    platform::Ref<platform::SceneObject> marcoStats, marcoVideo;  // frames around parts of the HUD
    platform::Ref<platform::Button> buttonAccept;

    static platform::Ref<UITutorial> Get();  // none in a scene without an interface

    void Open();   // a tutorial begins: the tutor comes alive
    void Close();  // it is over, at whatever step
    void ShowTooltip(int num, std::string_view title, std::string_view text,
                     LocaleManager::Labels labels = {});
    void ShowPopup(std::string_view title, std::string_view text, Done callback, float delay = 0);
    void ButtonPopupOK();
    bool IsSpeaking() const;  // in a popup, for which the clock stands still
    void InitObjectives(int id, const std::vector<TutorialObjective>& objs);
    void CompleteObjective(EObjective objective);
    void ShowHint(std::string_view text);
    void HideHint();
    void Nudge();  // "over here"
    void HideAll();
    void HideFrames();
    void ShowSkiptutorial();
    void HideSkiptutorial();
    void Reset();
    void SkipTutorial();

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

private:
    platform::Routine ShowPopupDelayReal(float delay);
    void ShowPopupDelay();
    void HidePopup();
    void ShowTutor(const std::shared_ptr<platform::Texture>& live, int id);
    int renderTextureId = 0;
    std::map<EObjective, platform::Ref<platform::SceneObject>> createdObjectives;
    Done popupCallback;
};
