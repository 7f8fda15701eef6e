#include "ui/tutorial/UITutorial.h"

#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/KeyHint.h"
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
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialState.h"

using namespace platform;

COMPONENT(UITutorial, tooltips, tooltipstitle, tooltipstext, boxObjects, boxObjectsContainer, objectTemplate,
          hintBoxes, hintTexts, popup, popuptitle, popupText, tutorImages, marcoStats, marcoVideo,
          boxSkiptutorial, buttonAccept)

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
// The text for mouse and keys, or the one for a gamepad, whose key ends in "_PAD".
std::string Speech(std::string_view key, LocaleManager::Labels labels = {}) {
    const bool isPad = InputEventManager::IsGamePadControlled;
    labels.emplace_back("name_vidstar", NameOfGuide());
    for (const char* const button : {"B", "X", "RB", "LT", "RT"})
        labels.emplace_back(Join("pad_", button), KeyHint::OnPad(button));
    for (const char* const letter : {"Q", "W", "E", "A", "S", "D", "Z", "X"})
        labels.emplace_back(Join("key_", letter), platform::Devices::PrintedOn(letter));
    labels.emplace_back("use",
                        LocaleManager::getLiteral(isPad ? "tutorial_use_PAD" : "tutorial_use", labels));
    labels.emplace_back("phone", LocaleManager::getLiteral(isPad ? "tutorial_phone_PAD" : "tutorial_phone"));
    const std::string forPad = Join(key.substr(0, key.rfind(TutorialState::sufix)), "_PAD");
    return LocaleManager::getLiteral(isPad && LocaleManager::existsLiteral(forPad) ? forPad : key, labels);
}
void TickOff(SceneObject& line) {
    line.Need("Line").NeedComponent<Label>().tone = Style::good;
    line.Need("Open").SetActive(false);
    line.Need("Done").SetActive(true);
}

}  // namespace

Ref<UITutorial> UITutorial::Get() {
    return UIController::instance ? UIController::instance->tutorial : nullptr;
}

void UITutorial::Awake() {
    Listen(buttonAccept->clicked, [this] { ButtonPopupOK(); });
    Listen(boxSkiptutorial->NeedComponent<Button>().clicked, [this] { SkipTutorial(); });
}

void UITutorial::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnSkip, [this] {
        if (!Input::WasPressed(Key::Escape)) SkipTutorial();  // Escape opens the pause
    });
    if (Tutorial::IsRunning()) ShowNotifications(false);
}
void UITutorial::OnDisable() {
    ShowNotifications(true);
}

void UITutorial::HideAll() {
    HideEach(tooltips);
    HideHint();
    HidePopup();
}
void UITutorial::HideFrames() {
    Show(marcoStats, false);
    Show(marcoVideo, false);
}
void UITutorial::Close() {
    StopAllRoutines();
    popupCallback = {};
    HideAll();
    HideFrames();
    HideSkiptutorial();
    ShowTutor(nullptr, 0);
    GetObject().SetActive(false);
}

void UITutorial::Open() {
    GetObject().SetActive(true);
    UIController::instance->GetPersonRender(
        Narrativa::GetOldMeController().Get(), [self = Ref(this)](std::shared_ptr<Texture> live, int id) {
            if (self && self->IsActive()) return self->ShowTutor(live, id);
            UIController::instance->ReleasePersonRender(id);  // the tutorial is over already
        });
}

void UITutorial::ShowTutor(const std::shared_ptr<Texture>& live, int id) {
    // The guide's live picture may come twice: release the first one.
    if (const int before = std::exchange(renderTextureId, id); before && before != id)
        UIController::instance->ReleasePersonRender(before);
    for (const Ref<Image>& image : tutorImages) {
        image->texture = live;
        image->part = RealtimeCharacterGenerator::bust;
    }
}

// Fits the frame around all videos in progress, because there can be several.
static void FitAround(Widget& frame, const SceneObject& videos) {
    constexpr float gap = 6;
    frame.height = videos.NeedComponent<Widget>().GetSize().y + 2 * gap;
}

// Films the guide while the popup shows the large face. The small face beside a tip gets only a few
// pictures, and then stands still.
void UITutorial::Update() {
    const auto& hud = UIController::instance->uiGame;
    if (marcoVideo->IsActive() && hud && hud->uiBoxVideos)
        FitAround(marcoVideo->NeedComponent<Widget>(), *hud->uiBoxVideos->trContent);
    const auto studio = RealtimeCharacterGenerator::Instance();
    if (!studio || renderTextureId == 0 || tutorImages.empty() || !tutorImages.front()->texture.Get()) return;
    constexpr std::uint32_t enough = 3;  // pictures until the pose is right
    studio->Film(renderTextureId,
                 popup->IsActiveSelf() || tutorImages.front()->texture.Get()->GetChanges() < enough);
}

// ---- Tooltips and hints

void UITutorial::ShowTooltip(int num, std::string_view title, std::string_view text,
                             LocaleManager::Labels labels) {
    HideAll();
    if (title.empty() && text.empty()) return;
    toolTipIndex = std::clamp(num, 0, int(tooltips.size()) - 1);
    const std::size_t slot = std::size_t(toolTipIndex);
    SetTitle(tooltipstitle[slot], title);
    Show(tooltipstext[slot], !text.empty());
    tooltipstext[slot]->text = Speech(text, std::move(labels));
    Show(tooltips[slot], true);
}

void UITutorial::ShowHint(std::string_view text) {
    if (text.empty()) return;
    const std::size_t slot = std::size_t(toolTipIndex);
    hintTexts[slot]->text = Speech(text);
    Show(hintBoxes[slot], true);
    if (const auto studio = RealtimeCharacterGenerator::Instance(); studio && renderTextureId != 0)
        studio->SetTrigger(RealtimeCharacterGenerator::eAnimTrigger::Hint, renderTextureId);
}
void UITutorial::HideHint() {
    hintTexts[std::size_t(toolTipIndex)]->text = std::string();
    Show(hintBoxes[std::size_t(toolTipIndex)], false);
}
void UITutorial::Nudge() {
    constexpr float larger = 1.06f, seconds = .12f;
    auto& tip = tooltips[std::size_t(toolTipIndex)]->NeedComponent<Widget>();
    if (tip.IsVisible()) tip.ScaleTo(larger, seconds, Ease::OutQuad, [&tip] { tip.ScaleTo(1); });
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
    co_await Until([] { return Engine::Get() && UIController::instance->canResumeTime(); });
    ShowPopupDelay();
}

void UITutorial::ShowPopupDelay() {
    Show(popup, true);
    if (GamepadGUIController::instance)
        GamepadGUIController::instance->StartPanel(popup.Get(), [this] { ButtonPopupOK(); });
}

void UITutorial::HidePopup() {
    if (!popup->IsActiveSelf()) return;
    if (GamepadGUIController::instance) GamepadGUIController::instance->EndPanel(popup.Get());
    Show(popup, false);
}

bool UITutorial::IsSpeaking() const {
    return popup->IsActive();
}

void UITutorial::ButtonPopupOK() {
    if (!popup->IsActiveSelf()) return;
    HidePopup();
    if (const Done done = std::exchange(popupCallback, {})) done();
}

// ---- Objectives

void UITutorial::InitObjectives(int id, const std::vector<TutorialObjective>& objs) {
    toolTipIndex = std::clamp(id, 0, int(boxObjects.size()) - 1);
    const std::size_t slot = std::size_t(toolTipIndex);
    HideEach(boxObjects);
    for (const auto& [objective, line] : std::exchange(createdObjectives, {}))
        if (line) line->Destroy();
    for (const TutorialObjective& objective : objs) {
        SceneObject& line = World::Get().Instantiate(objectTemplate, boxObjectsContainer[slot].Get());
        line.Need("Line").NeedComponent<Label>().text = Speech(objective.literal);
        if (objective.completed) TickOff(line);
        createdObjectives[objective.id] = line;
    }
    Show(boxObjects[slot], objs.size() >= 2);  // a single one is in the tooltip's text
}

void UITutorial::CompleteObjective(EObjective objective) {
    const auto line = createdObjectives.find(objective);
    if (line == createdObjectives.end() || !line->second) return;
    SoundManager::playSound("tutorial_complete_action");
    TickOff(*line->second);
}

// ---- Skipping the tutorial.

void UITutorial::ShowSkiptutorial() {
    Show(boxSkiptutorial, true);
}
void UITutorial::HideSkiptutorial() {
    Show(boxSkiptutorial, false);
}
void UITutorial::Reset() {
    Close();
}

void UITutorial::SkipTutorial() {
    if (!Tutorial::IsRunning() || !boxSkiptutorial->IsActiveSelf() ||
        UIController::instance->IsPauseActive() || UIController::instance->IsTherePopupVisible())
        return;
    const UIGame* const hud = UIController::instance->uiGame.Get();
    if (hud && hud->uiRec && Time::RealNow() < hud->uiRec->LastPauseToggle() + .5)
        return;  // the key has just opened or closed the pause
    const bool isTour = Tutorial::IsMainRunning();
    UIController::instance->ShowConfirmPopup(
        LocaleManager::getLiteral(isTour ? "_ui_quieres_saltar_tutorial" : "_ui_skip_lesson"),
        LocaleManager::getLiteral(isTour ? "_ui_saltar" : "_ui_skip_lesson_yes"),
        LocaleManager::getLiteral("_ui_nosaltar"), [](bool accepted) {
            if (accepted) Hud::EndTutorial();
        });
}
