// The scores of the video that is being made, at the top of the screen while one prepares and records it.
#pragma once
#include <cstdint>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform
struct EventVideoScoreUpdate;

class UIPanelTopPasosVideo : public platform::Component {
public:
    static platform::Ref<UIPanelTopPasosVideo> instance;

    // Attributes: 0 script, 1 acting, 2 recording, 3 audio.
    void AnimBubbleBox(std::int64_t attribute, std::int64_t points);
    void UpdateScoreBar(const EventVideoScoreUpdate& message);
    void SetStep(int step);
    void ShouldBeVisible(bool visible);

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panel, Background;  // the video editor hides them
    // Script, acting, recording, audio and edition: what their points fly to.
    platform::Ref<platform::Label> GreenScore, OrangeScore, BrownScore, MagentaScore, BlueScore;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;
};
