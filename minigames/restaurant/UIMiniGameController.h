// What is shown over the restaurant: time, points, portraits.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIMiniGameController : public platform::Component {
public:
    static inline platform::Ref<UIMiniGameController> Instance;

    void Awake() override;
    void Init();
    void ActivateGameUI(bool enable);
    void SetCountDownTime();
    void ActivateRival();
    void UpdateUI(float time, float points, int combo, int rivalPoints, int rivalChainCombo);

    Node m_time, m_points, m_combo, m_rivalPoints, m_Rivalcombo;
    Node Canvas, PlayerPicture, EnemyPicture;
    std::vector<Node> ClientsUIAnchors;
    platform::Ref<platform::Animator> m_animatorForScreen;
    Node TutorialCanvas;
};
