// A clip as one sees it: on the shelf or the strip of the video editor, and while it is recorded. Its plugs
// are notches on the left and knobs on the right.
#pragma once
#include <array>
#include <memory>

#include "data/Link.h"
#include "platform/ui/Control.h"

namespace platform {
class Image;
class Label;
class SceneObject;
class Tag;
}  // namespace platform
namespace DAO {
struct Action_card;
}
class ClipData;
class DragHandler;
class SkillChip;
class VideoEditManager;

class ClipMaker : public platform::Control {
public:
    static constexpr int MAX_CLIPS_IN_VIDEO = 7;

    void Init(std::shared_ptr<ClipData> clip);
    void setVideoManager(VideoEditManager& manager);

    // ---- Plugs: how well it joins its neighbours.
    void ShowLabels();  // as if it had none
    void HideLabels();
    void applyStartingLabels();
    void applyCombinationLabels(ClipMaker& next_clip);
    void applyEndingLabels();

    // ---- While it is recorded: its points fly to the meters.
    void FlyPoints();
    void IncrementSkillMultiplier(std::int64_t& incr1, std::int64_t& incr2);  // what the situation adds

    // ---- In the editor. Keys and gamepad take it, move it along the strip, and put it down.
    void CheckCanBuy();
    bool isAvailable() const;
    bool IsOnStrip() const;
    void OnOk();
    void OnCancelClick();  // back to where it was taken
    void OnCancel();       // back to the shelf

    std::shared_ptr<ClipData> data;
    DAO::Link<const DAO::Action_card> card;  // none: it went wrong
    int renderPointsCost = 0;
    platform::Look<float> played{this, -1};  // how much of it the film has shown; -1: another clip is on
    platform::Ref<VideoEditManager> videoManager;

    // ---- Set by its template; the arrows, the joins and the handler only for the editor.
    platform::Ref<platform::Image> video_preview;
    platform::Ref<platform::Label> cardText;
    platform::Ref<SkillChip> skillValue, skill2Value;
    platform::Ref<platform::SceneObject> copyrightIcon, ArrowsMoveIntimeline;
    platform::Ref<platform::Tag> editPointPrev, editPointNext;
    platform::Ref<DragHandler> dragHandlerClip;

    bool OnMove(platform::Direction direction) override;
    void OnFocusChanged(bool focused) override;
    float FocusRadius() const override { return 14; }
    std::string ShownText() const override;

protected:
    void OnClicked() override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
    void PaintAbove(platform::Painter& painter, const platform::Rect& box) override;

private:
    void StartFx(SkillChip& origin, std::int64_t skill, std::int64_t points, float delay);
    void Hold(bool held);

    std::array<platform::Tone, 3> labels_in, labels_out;
    bool showsLabels_ = true, isHeld_ = false;
    int iniinxex = -1;    // its place on the strip when it was taken; -1: the shelf
    double canMove_ = 0;  // by another step, from that moment on
};
