// A clip as one sees it: on the shelf or the strip of the video editor, and while it is recorded.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Picture;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Action_card;
}
class ClipData;
class DragHandler;
class VideoEditManager;

class ClipMaker : public platform::Component {
public:
    static constexpr int MAX_CLIPS_IN_VIDEO = 7;

    void Init(std::shared_ptr<ClipData> clip);
    void setVideoManager(platform::Ref<VideoEditManager> manager);
    void ChangeSituationIcon(std::shared_ptr<platform::Picture> icon);

    // ---- Connectors: how well it joins its neighbours.
    void ShowLabels();
    void HideLabels();
    void resetColors();
    void resetLeftTransitions();
    void resetRightTransitions();
    void applyStartingLabels();
    void applyCombinationLabels(ClipMaker& next_clip);
    void applyEndingLabels();

    void CheckCanBuy();
    bool isAvailable() const;
    void IncrementSkillMultiplier(std::int64_t& incr1, std::int64_t& incr2);  // what the situation adds
    platform::Routine StartFx(platform::Ref<platform::SceneObject> origin, std::int64_t type,
                              std::function<void()> callback, float delay);
    void ChangeToBinCursor();
    void ChangeToNormalCursor();

    // ---- With a gamepad
    void OnButtonClick();
    void OnNavigate(float up, float down, float left, float right);
    void OnOk();
    void OnCancelClick();
    void OnCancel();

    std::string id;
    std::shared_ptr<ClipData> data;
    DAO::Link<const DAO::Action_card> card;
    int renderPointsCost = 0;
    platform::Ref<VideoEditManager> videoManager;
    platform::Ref<DragHandler> dragHandlerClip;

    void Start() override;
    void OnEnable() override;
    void Update() override;
};
