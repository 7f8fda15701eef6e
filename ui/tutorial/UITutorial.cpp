#include "ui/tutorial/UITutorial.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIRec.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/TutorialStep.h"

using namespace platform;

COMPONENT(UITutorial, tooltips, tooltipstitle, tooltipstext, boxObjects, boxObjectsContainer, objectTemplate,
          hintBoxes, hintTexts, basicControls, eventControls, popup, popuptitle, popupText, popupPerson,
          tooltipPerson, smallAvatars, marcoStats, marcoVideo, marcoTienda, marcoEventos, marcoMobil,
          marcoHome, boxSkiptutorial, buttonAccept)

namespace {

void HideEach(const std::vector<Ref<SceneObject>>& objects) {
    for (const auto& object : objects) Show(object, false);
}
void SetTitle(const Ref<Label>& label, std::string_view key) {
    label->GetObject().SetActive(!key.empty());
    label->text = key.empty() ? std::string() : LocaleManager::getLiteral(key);
}
void ShowNotifications(bool shown) {
    if (const auto screens = UIController::instance; screens && screens->uiGame)
        screens->uiGame->ShowNotifications(shown);
}
std::string NameOfGuide() {  // the player's older self
    const Ref<VidstarController> guide = Narrativa::GetOldMeController();
    return guide ? guide->name() : std::string();
}
std::string Speech(std::string_view key) {
    return LocaleManager::getLiteral(key, "name_vidstar", NameOfGuide());
}

}  // namespace

void UITutorial::Start() {
    createdObjectives.resize(boxObjects.size());
    Listen(buttonAccept->clicked, [this] { ButtonPopupOK(); });
    if (auto* const skip = boxSkiptutorial->FindComponent<Button>())
        Listen(skip->clicked, [this] { SkipTutorial(); });
    HideAll();
    HideSkiptutorial();
    HideEventControls();
}

void UITutorial::OnEnable() {
    if (InputEventManager::IsGamePadControlled)
        ListenWhileEnabled(InputEventManager::OnSkip, [this] { SkipTutorial(); });
    if (Tutorial::IsRunning()) ShowNotifications(false);  // it is also there without a lesson
}
void UITutorial::OnDisable() {
    if (UIController::instance && !UIController::instance->IsThereScreenVisible()) ShowNotifications(true);
}

void UITutorial::HideAll() {
    HideEach(tooltips);
    HideEach(hintBoxes);
    Show(popup, false);
}

// ---- Tooltips and hints

void UITutorial::ShowTooltip(int num, std::string_view title, std::string_view text) {
    HideAll();
    if (title.empty() && text.empty()) return;
    toolTipIndex = std::clamp(num, 0, int(tooltips.size()) - 1);
    const std::size_t slot = std::size_t(toolTipIndex);
    SetTitle(tooltipstitle[slot], title);
    tooltipstext[slot]->text = Speech(text);
    if (slot > 0 && slot <= smallAvatars.size())
        UIController::instance->GetOldMeFace([image = smallAvatars[slot - 1]](std::shared_ptr<Picture> face) {
            if (image) image->picture = std::move(face);
        });
    Show(tooltips[slot], true);
}

void UITutorial::ShowHint(std::string_view text) {
    const std::size_t slot = std::size_t(toolTipIndex);
    hintTexts[slot]->text = LocaleManager::getLiteral(text);
    Show(hintBoxes[slot], true);
    if (const auto studio = RealtimeCharacterGenerator::Instance(); studio && Tutorial::IsRunning())
        studio->SetTrigger(RealtimeCharacterGenerator::eAnimTrigger::Hint,
                           Engine::Get()->tutorial->renderTextureId);
}
void UITutorial::HideHint() {
    Show(hintBoxes[std::size_t(toolTipIndex)], false);
}

// ---- The popup

void UITutorial::ShowPopup(std::string_view title, std::string_view text, Done callback, float delay) {
    SetTitle(popuptitle, title);
    popupText->text = Speech(text);
    popupCallback = std::move(callback);
    HideAll();
    if (delay > 0)
        StartRoutine(ShowPopupDelayReal(delay));
    else
        ShowPopupDelay();
}

Routine UITutorial::ShowPopupDelayReal(float delay) {
    co_await Seconds(delay);
    co_await Until([] { return !Engine::Get() || !Engine::Get()->game_paused; });
    ShowPopupDelay();
}

void UITutorial::ShowPopupDelay() {
    if (const Ref<Engine> engine = Engine::Get()) engine->pause();
    Show(popup, true);
    if (GamepadGUIController::instance) GamepadGUIController::instance->StartPanel(popup.Get());
}

void UITutorial::ButtonPopupOK() {
    if (!popup->IsActiveSelf()) return;
    if (GamepadGUIController::instance) GamepadGUIController::instance->EndPanel(popup.Get());
    Show(popup, false);
    if (const Ref<Engine> engine = Engine::Get(); engine && UIController::instance->canResumeTime())
        engine->resume();
    if (const Done done = std::exchange(popupCallback, {})) done();
}

// ---- Objectives

void UITutorial::InitObjectives(int id, const std::map<EObjective, TutorialObjective>& objs) {
    toolTipIndex = std::clamp(id, 0, int(boxObjects.size()) - 1);
    const std::size_t slot = std::size_t(toolTipIndex);
    HideEach(boxObjects);
    auto& lines = createdObjectives[slot];
    for (const auto& [objective, line] : std::exchange(lines, {}))
        if (line) line->Destroy();
    for (const auto& [kind, objective] : objs) {
        SceneObject& line = World::Get().Instantiate(objectTemplate, boxObjectsContainer[slot].Get());
        line.NeedComponent<Label>().text = LocaleManager::getLiteral(objective.literal);
        lines[int(objective.id)] = line;
    }
    Show(boxObjects[slot], lines.size() >= 2);  // a single one is what the tooltip says
}

void UITutorial::CompleteObjective(int objId) {
    const auto& lines = createdObjectives[std::size_t(toolTipIndex)];
    const auto line = lines.find(objId);
    if (line == lines.end() || !line->second) return;
    SoundManager::playSound("tutorial_complete_action");
    if (auto* const text = line->second->FindComponent<Label>()) {
        text->text = Join("<icon=check> ", text->text.Get());
        text->tone = Style::good;
    }
}

// ---- Skipping it

void UITutorial::HideEventControls() {
    Show(eventControls, false);
}
void UITutorial::ShowSkiptutorial() {
    Show(boxSkiptutorial, true);
}
void UITutorial::HideSkiptutorial() {
    Show(boxSkiptutorial, false);
}
void UITutorial::Reset() {
    HideSkiptutorial();
}

void UITutorial::SkipTutorial() {
    if (!Tutorial::IsRunning() || !boxSkiptutorial->IsActiveSelf() || UIController::instance->IsPauseActive())
        return;
    const UIGame* const hud = UIController::instance->uiGame.Get();
    if (hud && hud->uiRec && Time::RealNow() < hud->uiRec->LastPauseToggle() + .5)
        return;  // that key was for the pause
    UIController::instance->ShowConfirmPopup(
        LocaleManager::getLiteral("_ui_quieres_saltar_tutorial"), LocaleManager::getLiteral("_ui_saltar"),
        LocaleManager::getLiteral("_ui_nosaltar"), [self = Ref(this)](bool accepted) {
            if (!accepted || !self) return;
            self->HideSkiptutorial();
            Hud::EndTutorial();
        });
}
