#include "ui/video/editor/UIVideoEditorEffectsItem.h"

#include "data/tables/Video_editor_effects.h"
#include "platform/core/Text.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "ui/video/editor/VideoEditManager.h"
#include "ui/video/scores/SkillChip.h"

using namespace platform;

COMPONENT_FROM(UIVideoEditorEffectsItem, Control, effect_name, render_points, benefit)

void UIVideoEditorEffectsItem::FillData(const DAO::Video_editor_effects& row, VideoEditManager& manager) {
    effectData = &row;
    editor = manager;
    effect_name->text = LocaleManager::getLiteral(row.Name);
    render_points->text = ToText(row.Render_points);
    benefit->Show(row.Skill, Join("+", row.Improvement));
}

std::string UIVideoEditorEffectsItem::ShownText() const {
    return effect_name->text;
}

bool UIVideoEditorEffectsItem::isAvailable() const {
    return editor->resting_render_points >= effectData->Render_points &&
           editor->EffectSlotsCount < VideoEditManager::mostEffects;
}

bool UIVideoEditorEffectsItem::IsOnStrip() const {
    return GetObject().GetParent() == editor->effectsSlot.Get();
}

void UIVideoEditorEffectsItem::CheckCanBuy() {
    DragHandler& handle = GetObject().NeedComponent<DragHandler>();
    const bool isUsable = IsOnStrip() || handle.dragging || isAvailable();
    interactable = isUsable;
    grey = !isUsable;
    alpha = isUsable ? 1 : .5f;
    handle.SetEnabled(isUsable);
}

void UIVideoEditorEffectsItem::OnClicked() {
    Pointer::EndClicks();  // so that a double click doesn't also move the next effect, which takes its place
    if (IsOnStrip()) return editor->RemoveEffect(*this);
    if (!isAvailable()) return;
    editor->EffectDrop(*this);
    if (!editor->ui_video_editor->MoveCursorToFirstEffectAvailable())
        editor->ui_video_editor->MoveCursorToPublishVideo();
}

void UIVideoEditorEffectsItem::Paint(Painter& painter, const Rect& box) {
    painter.Shadow(box, FocusRadius(), Style::rest);
    painter.Box(box, FocusRadius(), Mix(Style::white, Style::hover, HoverAmount()));
}
