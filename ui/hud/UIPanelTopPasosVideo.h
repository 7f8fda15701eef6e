// The scores of the video that is being made, at the top of the screen while one prepares and records it.
#pragma once
#include <array>
#include <cstdint>
#include <vector>

#include "platform/scene/Component.h"
#include "services/messages/Messages.h"

namespace platform {
class Icon;
class Label;
class SceneObject;
class Widget;
}  // namespace platform
class SkillMeter;

class UIPanelTopPasosVideo : public platform::Component {
public:
    static platform::Ref<UIPanelTopPasosVideo> instance;

    // Attributes: 0 script, 1 acting, 2 recording, 3 audio, 4 edition.
    void AnimBubbleBox(std::int64_t attribute, std::int64_t points);
    platform::Ref<platform::SceneObject> ScoreOf(std::int64_t attribute) const;  // what its points fly to
    void UpdateScoreBar(const EventVideoScoreUpdate& message);
    void SetStep(int step);  // 0 setting up, 1 recording, 2 editing
    void ShouldBeVisible(bool visible) { isWanted_ = visible; }

    // ---- Set by its template.
    platform::Ref<platform::Widget> panel;
    platform::Ref<platform::SceneObject> Background;  // the video editor hides both
    platform::Ref<SkillMeter> GreenScore, OrangeScore, BrownScore, MagentaScore, BlueScore;
    platform::Ref<platform::Label> TotalScore, RenderPoints;
    platform::Ref<platform::SceneObject> renderBox;
    std::vector<platform::Ref<platform::Icon>> steps;

    void Awake() override;
    void Update() override;

private:
    platform::Routine ShowScores(EventVideoScoreUpdate message);
    void Begin(int step);
    void HideAtOnce();
    std::array<platform::Ref<SkillMeter>, 5> Meters() const;

    bool isWanted_ = false, isShown_ = false;
};
