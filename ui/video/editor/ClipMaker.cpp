#include "ui/video/editor/ClipMaker.h"

#include <algorithm>

#include "data/tables/Action_card.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/video/cards/ClipData.h"
#include "ui/hud/UIPanelTopPasosVideo.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/video/cards/CardSections.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "ui/video/editor/VideoEditManager.h"
#include "ui/video/scores/CardSkill.h"
#include "ui/video/scores/SkillChip.h"

using namespace platform;

COMPONENT_FROM(ClipMaker, Control, video_preview, cardText, skillValue, skill2Value, copyrightIcon,
               ArrowsMoveIntimeline, editPointPrev, editPointNext, dragHandlerClip)

namespace {

constexpr double betweenSteps = .15;  // seconds
constexpr Tone label_ok = Style::goodFill, label_ko = Style::badFill, label_start_end = Style::warnFill,
               label_normal_in = Style::nightBelow, label_normal_out = Style::sun;

// The size of a knob or a notch, with which clips join like pieces of a puzzle.
vec2 SizeOfPlug(const Rect& box) {
    return glm::round(vec2(14, 20) * box.height / 128.f);
}

float HeightOfPlug(std::size_t place, const Rect& box) {
    return box.height * (.2f + .3f * float(place));
}

void ShowPoints(Tag& tag, int points) {
    tag.text = Join(points > 0 ? "+" : "", points);
    tag.kind = points < 0                            ? TagKind::Bad
               : points >= ClipData::points_verde_11 ? TagKind::Good
                                                     : TagKind::Plain;
    tag.GetObject().SetActive(true);
}

void Tint(std::array<Tone, 3>& plugs, std::string_view letters, char letter, Tone tone) {
    for (std::size_t i = 0; i < std::min(plugs.size(), letters.size()); ++i)
        if (letters[i] == letter) plugs[i] = tone;
}

}  // namespace

void ClipMaker::Init(std::shared_ptr<ClipData> clip) {
    data = std::move(clip);
    card = data->card;
    renderPointsCost = data->cost;
    cardText->text = card ? CardsDAO::GetCardName(card->Id) : LocaleManager::getLiteral("clip_gone_wrong");
    tooltip = data->badClip ? LocaleManager::getLiteral("clip_gone_wrong_tip") : std::string();
    // If the clip has no picture of its own, show that of its card, or else an error picture.
    video_preview->picture = data->texture
                                 ? data->texture
                                 : AssetsLoader::Instance()
                                       .GetImage(card ? Join("Cards/action_card_", std::int64_t(card->Id))
                                                      : "ClipsScreenshots/error")
                                       .sprite;
    skillValue->Show(card ? card->Skill : 0, ToText(data->Skill_points));
    skill2Value->Show(card ? card->Skill2 : 0, ToText(data->Skill2_points));
    for (const auto& chip : {skillValue, skill2Value}) chip->isMarked = false, chip->isLoss = false;
    copyrightIcon->SetActive(card && card->Copyright > 0);
    ShowLabels();
}

void ClipMaker::setVideoManager(VideoEditManager& manager) {
    videoManager = manager;
}

std::string ClipMaker::ShownText() const {
    return cardText->text;
}

// ---- Knobs and notches between clips.

void ClipMaker::ShowLabels() {
    showsLabels_ = true;
    labels_in.fill(label_normal_in);
    labels_out.fill(label_normal_out);
    Show(editPointPrev, false);
    Show(editPointNext, false);
    Changed(false);
}

void ClipMaker::HideLabels() {
    showsLabels_ = false;
    Changed(false);
}

void ClipMaker::applyStartingLabels() {
    ShowPoints(*editPointPrev, data->getStartingClipPoints());
    Tint(labels_in, data->in_col, 'a', label_start_end);
}

void ClipMaker::applyCombinationLabels(ClipMaker& next_clip) {
    ShowPoints(*editPointNext, data->getCombinationPoints(*next_clip.data));
    Tint(labels_out, data->out_col, 'r', label_ko);
    Tint(labels_out, next_clip.data->in_col, 'v', label_ok);
    Tint(next_clip.labels_in, next_clip.data->in_col, 'v', label_ok);
}

void ClipMaker::applyEndingLabels() {
    ShowPoints(*editPointNext, data->getEndingClipPoints());
    Tint(labels_out, data->out_col, 'r', label_start_end);
}

void ClipMaker::Paint(Painter& painter, const Rect& box) {
    if (!data) return;
    const float knobLength = SizeOfPlug(box).x, plug = SizeOfPlug(box).y;
    for (std::size_t i = 0; showsLabels_ && i < labels_out.size(); ++i)
        if (data->out_val[i] == '1')
            painter.Box({box.Right() - 4, HeightOfPlug(i, box) - plug / 2, knobLength + 4, plug},
                        labels_out[i] == label_ok ? Corners(0) : Corners(0, plug / 2, plug / 2, 0),
                        labels_out[i]);
    painter.Shadow(box, FocusRadius(), Style::rest);
    painter.Box(box, FocusRadius(),
                Mix(data->badClip ? Style::badTint : Style::white, Style::hover, HoverAmount()));
}

void ClipMaker::PaintAbove(Painter& painter, const Rect& box) {
    if (played >= 0) {
        const Rect still = video_preview->GetPlaceIn(*this);
        const Rect track{still.x, still.Bottom() - 5, still.width, 5};
        painter.Box(track, Corners(0), Style::ink.Alpha(.5f));
        painter.Box({track.x, track.y, track.width * played, track.height}, Corners(0), Style::sun);
    }
    const float knobLength = SizeOfPlug(box).x, plug = SizeOfPlug(box).y;
    for (std::size_t i = 0; data && showsLabels_ && i < labels_in.size(); ++i)
        if (data->in_val[i] == '1')
            painter.Box({-1, HeightOfPlug(i, box) - plug / 2, knobLength, plug},
                        Corners(0, plug / 2, plug / 2, 0), labels_in[i]);
}

// ---- While the clip is recorded.

void ClipMaker::StartFx(SkillChip& origin, std::int64_t skill, std::int64_t points, float delay) {
    const CardSkill* const kind = CardSkill::Of(skill);
    const Ref<UIPanelTopPasosVideo> meters = UIPanelTopPasosVideo::instance;
    if (!kind || points == 0 || !meters) return;
    CallLater(delay, [=, from = Ref<SceneObject>(origin.GetObject())] {
        UISpawner::StartGUIExpFX(from, meters->ScoreOf(skill - 1), kind->flight, [=] {
            if (meters) meters->AnimBubbleBox(skill - 1, points);
        });
    });
}

void ClipMaker::FlyPoints() {
    if (!card) return;
    StartFx(*skillValue, card->Skill, data->Skill_points, .5f);
    StartFx(*skill2Value, card->Skill2, data->Skill2_points, .5f);
}

void ClipMaker::IncrementSkillMultiplier(std::int64_t& incr1, std::int64_t& incr2) {
    data->ApplyBonus();
    const auto change = [this](SkillChip& chip, std::int64_t skill, std::int64_t from, std::int64_t to) {
        if (to == from) return std::int64_t(0);
        chip.Show(skill, ToText(to));
        chip.isMarked = to > from;
        chip.isLoss = to < from;
        chip.Pop();
        StartFx(chip, skill, to - from, 0);
        return to - from;
    };
    incr1 = card ? change(*skillValue, card->Skill, card->Skill_points, data->Skill_points) : 0;
    incr2 = card ? change(*skill2Value, card->Skill2, card->Skill2_points, data->Skill2_points) : 0;
}

// ---- In the editor.

bool ClipMaker::IsOnStrip() const {
    return videoManager && GetObject().GetParent() == &videoManager->GetObject();
}

bool ClipMaker::isAvailable() const {
    return videoManager->GetClipCount() < MAX_CLIPS_IN_VIDEO &&
           (renderPointsCost == 0 || videoManager->resting_render_points >= renderPointsCost);
}

void ClipMaker::CheckCanBuy() {
    const bool isUsable = IsOnStrip() || dragHandlerClip->dragging || isAvailable();
    interactable = isUsable;
    grey = !isUsable;
    alpha = isUsable ? 1 : .5f;
    dragHandlerClip->SetEnabled(isUsable);
}

void ClipMaker::OnClicked() {
    if (!videoManager) return;
    if (isHeld_) return OnOk();
    const bool wasOnStrip = IsOnStrip();
    if (Focus::IsRingShown()) {
        iniinxex = wasOnStrip ? GetObject().GetIndex() : -1;
        if (!wasOnStrip) videoManager->SlotDrop(*this, videoManager->GetClipCount());
        return Hold(true);
    }
    // With the mouse, a click moves a clip from the shelf to the end of the strip, or back to the shelf.
    SoundManager::playSound("editor_drop_clip");
    Pointer::EndClicks();  // so that a double click doesn't also move the next clip, which takes its place
    if (wasOnStrip)
        videoManager->RemoveClip(*this);
    else
        videoManager->SlotDrop(*this, videoManager->GetClipCount());
}

void ClipMaker::Hold(bool held) {
    isHeld_ = held;
    SoundManager::playSound(held ? "editor_pick_clip" : "editor_drop_clip");
    ArrowsMoveIntimeline->SetActive(held);
    ScaleTo(held ? 1.08f : 1, .15f);
    depth = held ? 1 : 0;
    videoManager->ui_video_editor->OnClipSelectionChange(held ? this : nullptr);
}

bool ClipMaker::OnMove(Direction direction) {
    if (!isHeld_) return false;
    const int step = direction == Direction::Left ? -1 : direction == Direction::Right ? 1 : 0;
    const int place = std::clamp(GetObject().GetIndex() + step, 0, videoManager->GetClipCount() - 1);
    if (place == GetObject().GetIndex() || Time::RealNow() < canMove_) return true;
    canMove_ = Time::RealNow() + betweenSteps;
    videoManager->SlotDrop(*this, place);
    return true;
}

void ClipMaker::OnFocusChanged(bool focused) {
    if (!focused && isHeld_) Hold(false);
}

void ClipMaker::OnOk() {
    Hold(false);
    videoManager->ui_video_editor->MoveCursorOn();
}

void ClipMaker::OnCancelClick() {
    if (iniinxex < 0) return OnCancel();
    Hold(false);
    videoManager->SlotDrop(*this, iniinxex);
}

void ClipMaker::OnCancel() {
    Hold(false);
    videoManager->RemoveClip(*this);
}
