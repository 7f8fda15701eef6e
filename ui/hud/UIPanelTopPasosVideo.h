// The scores of the video that is being made, at the top of the screen while one prepares and records it.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "services/messages/Messages.h"

namespace platform {
class Label;
class ProgressBar;
class SceneObject;
class Widget;
}  // namespace platform

class UIPanelTopPasosVideo : public platform::Component {
public:
    static platform::Ref<UIPanelTopPasosVideo> instance;

    // Attributes: 0 script, 1 acting, 2 recording, 3 audio.
    void AnimBubbleBox(std::int64_t attribute, std::int64_t points);
    void UpdateScoreBar(const EventVideoScoreUpdate& message);
    void SetStep(int step);
    void ShouldBeVisible(bool visible) { isWanted_ = visible; }

    // ---- Set by its template.
    platform::Ref<platform::Widget> panel;
    platform::Ref<platform::SceneObject> Background;  // the video editor hides both
    // Script, acting, recording, audio and edition: what their points fly to.
    platform::Ref<platform::Label> GreenScore, OrangeScore, BrownScore, MagentaScore, BlueScore;
    std::vector<platform::Ref<platform::ProgressBar>> scoreBars;  // in the same order
    platform::Ref<platform::Label> TotalScore, RenderPoints;
    std::vector<platform::Ref<platform::Label>> step_titles;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

private:
    platform::Routine ShowScores(EventVideoScoreUpdate message);
    void Empty();
    platform::Label& ScoreOf(int attribute) const;

    bool isWanted_ = false, isShown_ = false;
    int step_ = -1;
    std::vector<platform::Subscription> heard_;
};
