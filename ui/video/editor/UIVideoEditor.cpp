#include "ui/video/editor/UIVideoEditor.h"

#include <algorithm>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Video_editor_effects.h"
#include "platform/core/Text.h"
#include "platform/render/FilmStrip.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIPanelTopPasosVideo.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/UITutorial.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/editor/ClipOrder.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/UIVideoEditorEffectsItem.h"
#include "ui/video/editor/VideoEditManager.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;

COMPONENT_FROM(UIVideoEditor, UIWindowScreen, editor, windowTitle, videoTitle, shelf, shelfHint,
               clipsContainer, effectsContainer, floatingParent, emptyHint, legend, padButtons_editor,
               padButtons_clip, publishButton, video_preview)

namespace {

constexpr float shelfWidth = 328;
constexpr double stillLasts = .9, frameLasts = .12;  // seconds

void ShowStepsPanel(bool shown) {
    if (const Ref<UIPanelTopPasosVideo> steps = UIPanelTopPasosVideo::instance)
        Show(steps->Background, shown);
}

void OfferSkippingTutorial(bool offered) {
    const Ref<UITutorial> tutorial = UIController::instance->tutorial;
    if (tutorial && Tutorial::IsRunning())
        offered ? tutorial->ShowSkiptutorial() : tutorial->HideSkiptutorial();
}

template <class Item>
bool FocusFirstAvailable(const SceneObject& shelf) {
    for (Item* item : shelf.FindComponents<Item>())
        if (item->isAvailable()) return Focus::Set(item), true;
    return false;
}

}  // namespace

// ---- Opening and closing the editor.

void UIVideoEditor::Awake() {
    Listen(publishButton->clicked, [this] { OnPublishButton(); });
    Listen(InputEventManager::OnAlt1, [this] {
        if (held_) held_->OnCancel();
    });
}

void UIVideoEditor::Start() {
    Engine::Get()->tutorial->UpdateReferencesState();
}

void UIVideoEditor::In(delegate_InFinished callback) {
    Hud::Enable(false);
    ShowStepsPanel(false);
    UIWindowScreen::In(std::move(callback));
}

void UIVideoEditor::Out(delegate_OutFinished callback) {
    if (IsShown()) {
        videoMaker = nullptr;
        ReleaseAllDraggingStuff();
        if (const Ref<Engine> engine = Engine::Get()) engine->currentWorkingVideoMaker = nullptr;
        Hud::Enable(true);
        ShowStepsPanel(true);
    }
    UIWindowScreen::Out(std::move(callback));
}

void UIVideoEditor::FillData() {
    if (videoMaker) return;  // the editor is open already: keep the cut
    videoMaker = Engine::Get()->currentWorkingVideoMaker;
    if (!videoMaker) return Out({});
    videoTitle->text = videoMaker->data->Title;
    for (const std::shared_ptr<ClipData>& data : videoMaker->clips) {
        ClipMaker& clip = AddBox<ClipMaker>("New_GUI/UIcreateVideo/Clip", *clipsContainer);
        clip.Init(data);
        clip.setVideoManager(*editor);
        if (data->badClip) clip.GetObject().name = "Silence";  // the guide's arrow passes over it
        PutOnShelf(clip.GetObject());
        Listen(clip.dragHandlerClip->picked, [this, &clip] { PlayFrom(clip); });
    }
    FillEffects();
    GoOnCutting();
    editor->recalculatePoints();
    MoveCursorOn();
    OnClipSelectionChange(nullptr);
    AllowUnless(*closeButton, RefuseIf(Tutorial::IsRunning(), "refused_lesson"));
    OfferSkippingTutorial(false);
    PlayFrom(nullptr);
    const std::int64_t id = videoMaker->data->Id;
    if (id == 0 || DAO::SavedNumber(finishedCut) != id) return;
    if (videoMaker->GetCut().clips.empty())
        DAO::SaveNumber(finishedCut, 0);  // it belonged to a deleted video with the same id
    else
        ShowResult();
}

void UIVideoEditor::FillEffects() {
    const auto software = TechnologyDAO::GetItemTypeOwned(videoMaker->data->Id_group_pc,
                                                          TechonolgyItem::TYPE::SOFTWARE_VIDEO_EDITOR);
    const std::int64_t version = software ? software->Model_level + 1 : 1;
    windowTitle->text =
        software ? TechnologyDAO::GetItemName(*software) : LocaleManager::getLiteral("pc_software_name_1");
    for (const DAO::Video_editor_effects* row : DAO::DAOExcel::Video_editor_effects->FillData()) {
        if (row->Software_version > version) continue;
        auto& effect = AddBox<UIVideoEditorEffectsItem>("New_GUI/UIcreateVideo/Effect", *effectsContainer);
        effect.FillData(*row, *editor);
        PutOnShelf(effect.GetObject());
    }
}

// Puts the clips and effects of the saved cut back into their rows.
void UIVideoEditor::GoOnCutting() {
    const VideoMaker::Cut cut = videoMaker->GetCut();
    const auto clips = clipsContainer->FindComponents<ClipMaker>();
    for (const int clip : cut.clips)
        clips[std::size_t(clip)]->GetObject().SetParent(editor->GetObject(), false);
    const auto effects = effectsContainer->FindComponents<UIVideoEditorEffectsItem>();
    for (const int id : cut.effects) {
        const auto used =
            std::ranges::find(effects, id, [](const auto* effect) { return effect->effectData->Id; });
        if (used != effects.end()) (*used)->GetObject().SetParent(*editor->effectsSlot, false);
    }
}

void UIVideoEditor::PutOnShelf(SceneObject& item) {
    item.name = Join(item.name, " ", item.GetIndex());
    DragHandler& handle = item.NeedComponent<DragHandler>();
    handle.originalParent = item.GetParent();
    handle.original_index = item.GetIndex();
    handle.floatingParent = floatingParent;
    Listen(handle.picked, [this] { editor->recalculatePoints(); });
    Listen(handle.ended, [this] { editor->recalculatePoints(); });
}

// ---- The preview.

void UIVideoEditor::PlayFrom(Ref<ClipMaker> clip) {
    StopRoutine(playing_);
    for (ClipMaker* one : GetObject().FindComponents<ClipMaker>()) one->played = -1;
    playing_ = StartRoutine(PlayFilm(clip));
}

// Plays `first`, if it is given, and then the clips on the strip again and again. While the strip is empty,
// plays those on the shelf.
Routine UIVideoEditor::PlayFilm(Ref<ClipMaker> first) {
    if (first) co_await Play(first);
    for (std::size_t shown = 0;; ++shown) {
        std::vector<Ref<ClipMaker>> clips = editor->GetClips();
        if (clips.empty())
            for (ClipMaker* clip : clipsContainer->FindComponents<ClipMaker>()) clips.emplace_back(clip);
        video_preview->alpha = clips.empty() ? 0 : 1;
        if (clips.empty())
            co_await NextFrame();
        else
            co_await Play(clips[shown % clips.size()]);
    }
}

Routine UIVideoEditor::Play(Ref<ClipMaker> clip) {
    const std::shared_ptr<FilmStrip> film = clip->data->film;
    const int frames = film ? film->GetLength() : 0;
    video_preview->texture = frames > 0 ? film->GetTexture() : nullptr;
    // If the clip has no film, this picture is shown.
    video_preview->picture = clip->video_preview->picture.Get();
    for (int frame = 0; frame < std::max(frames, 1); ++frame) {
        if (frames > 0) video_preview->part = FilmStrip::PartOf(frame);
        clip->played = clip->IsOnStrip() ? float(frame + 1) / float(std::max(frames, 1)) : -1;
        co_await RealSeconds(frames > 0 ? frameLasts : stillLasts);
        if (!clip) co_return;
    }
    clip->played = -1;
}

// Folds or unfolds the shelf. While the shelf is folded, the preview has more room.
void UIVideoEditor::FoldShelf(bool folded) {
    if (std::exchange(isShelfFolded_, folded) == folded) return;
    GetTweens().Start(.25f, Ease::InOutCubic,
                      [this, folded](float t) { shelf->width = shelfWidth * (folded ? 1 - t : t); });
}

std::vector<std::shared_ptr<ClipData>> UIVideoEditor::ClipsOnStrip() const {
    std::vector<std::shared_ptr<ClipData>> clips;
    for (const Ref<ClipMaker>& clip : editor->GetClips()) clips.push_back(clip->data);
    return clips;
}

void UIVideoEditor::Refresh() {
    for (ClipMaker* clip : GetObject().FindComponents<ClipMaker>()) clip->CheckCanBuy();
    for (auto* effect : GetObject().FindComponents<UIVideoEditorEffectsItem>()) effect->CheckCanBuy();
    AllowUnless(*publishButton, RefuseIf(editor->GetClipCount() == 0, "refused_no_clip"));
    const bool isShelfEmpty = clipsContainer->GetChildren().empty();
    const auto clips = ClipsOnStrip();
    const bool hasSilence = std::ranges::any_of(clips, &ClipData::badClip);
    shelfHint->text = LocaleManager::getLiteral(!isShelfEmpty           ? "editor_full"
                                                : hasSilence            ? "editor_silence"
                                                : HasBetterOrder(clips) ? "editor_all_in"
                                                                        : "editor_best_order");
    ShowHints();
    FoldShelf(isShelfEmpty);
    emptyHint->SetActive(editor->GetClipCount() == 0);
}

// There is no room for both the legend and the hint that the strip is full. While a clip is held, show the
// legend, because it names the keys.
void UIVideoEditor::ShowHints() {
    const bool isShelfEmpty = clipsContainer->GetChildren().empty();
    const bool tellsOfFullStrip =
        !held_ && !isShelfEmpty && editor->GetClipCount() >= ClipMaker::MAX_CLIPS_IN_VIDEO;
    shelfHint->GetObject().SetActive(!DragHandler::itemBeingDragged && (isShelfEmpty || tellsOfFullStrip));
    legend->SetActive(!tellsOfFullStrip);
}

void UIVideoEditor::ReleaseAllDraggingStuff() {
    if (DragHandler::itemBeingDragged) DragHandler::itemBeingDragged->EndDrag();
    OnClipSelectionChange(nullptr);
}

// ---- For keys and gamepad.

bool UIVideoEditor::MoveCursorToFirstClipAvailable() {
    return FocusFirstAvailable<ClipMaker>(*clipsContainer);
}

bool UIVideoEditor::MoveCursorToFirstEffectAvailable() {
    return FocusFirstAvailable<UIVideoEditorEffectsItem>(*effectsContainer);
}

void UIVideoEditor::MoveCursorToPublishVideo() {
    Focus::Set(publishButton.Get());
}

void UIVideoEditor::MoveCursorOn() {
    if (!MoveCursorToFirstClipAvailable() && !MoveCursorToFirstEffectAvailable()) MoveCursorToPublishVideo();
}

bool UIVideoEditor::MoveCursorToStrip() {
    const std::vector<Ref<ClipMaker>> clips = editor->GetClips();
    if (!clips.empty()) Focus::Set(clips.back().Get());
    return !clips.empty();
}

void UIVideoEditor::OnClipSelectionChange(ClipMaker* held) {
    held_ = held;
    padButtons_editor->SetActive(held);
    padButtons_clip->SetActive(!held);
    ShowHints();
}

// ---- Publishing the video, or closing the editor.

void UIVideoEditor::OnPublishButton() {
    const auto left = clipsContainer->FindComponents<ClipMaker>();
    const auto forgotten = std::ranges::count_if(
        left, [](const ClipMaker* clip) { return clip->isAvailable() && !clip->data->badClip; });
    Ui::ShowConfirmPopup(forgotten == 0   ? LocaleManager::getLiteral("_publish_video")
                         : forgotten == 1 ? LocaleManager::getLiteral("_publish_video_without_clip")
                                          : LocaleManager::getLiteral("_publish_video_without_clips", "n",
                                                                      platform::Join(forgotten)),
                         LocaleManager::getLiteral("_aceptar"), LocaleManager::getLiteral("_cancelar"),
                         [self = Ref<UIVideoEditor>(this)](bool accepted) {
                             if (accepted && self) self->Publish();
                         });
}

void UIVideoEditor::Publish() {
    if (!videoMaker || editor->GetClipCount() == 0) return;
    videoMaker->readyToPublish();
    videoMaker->Save();  // gives the video an id, if it has none yet
    DAO::SaveNumber(finishedCut, videoMaker->data->Id);
    ShowResult();
}

void UIVideoEditor::ShowResult() {
    OfferSkippingTutorial(true);
    const std::shared_ptr<VideoMaker> video = std::exchange(videoMaker, nullptr);
    GetObject().NeedComponent<Widget>().interactable = false;
    for (const std::shared_ptr<ClipData>& clip : video->clips) clip->film = nullptr;
    if (const auto character = Game::instance->GetPlayerFromId(video->data->Id_vidstar, true))
        character->EndCutting();
    Ui::ShowVideoResult(video.get());
    Tutorial::CompleteObjective(EObjective::Editar);
    Engine::Get()->pendingWorkingVideoMaker = nullptr;
}

void UIVideoEditor::OnButtonClose() {
    if (held_) return held_->OnCancelClick();
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    if (!videoMaker) return;
    const std::int64_t maker = videoMaker->data->Id_vidstar;
    Out({});
    VideoOrder::PutOff(maker);
}
