// One effect that the editor offers.
#pragma once
#include "data/Link.h"
#include "platform/ui/Control.h"

namespace platform {
class Label;
class Tag;
}  // namespace platform
namespace DAO {
struct Video_editor_effects;
}
class SkillChip;
class VideoEditManager;

class UIVideoEditorEffectsItem : public platform::Control {
public:
    void FillData(const DAO::Video_editor_effects& row, VideoEditManager& manager);
    bool isAvailable() const;
    bool IsOnStrip() const;
    void CheckCanBuy();

    DAO::Link<const DAO::Video_editor_effects> effectData;
    platform::Ref<VideoEditManager> editor;

    // ---- Set by its template.
    platform::Ref<platform::Label> effect_name;
    platform::Ref<platform::Tag> render_points;
    platform::Ref<SkillChip> benefit;

    float FocusRadius() const override { return 14; }
    std::string ShownText() const override;

protected:
    void OnClicked() override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
