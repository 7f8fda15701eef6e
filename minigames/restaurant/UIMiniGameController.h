// What is shown over the restaurant: how to play, the count before the start, time, points and faces.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Label;
class Portrait;
}  // namespace platform

class UIMiniGameController : public platform::Component {
public:
    static inline platform::Ref<UIMiniGameController> Instance;
    using Text = platform::Ref<platform::Label>;

    void Awake() override;
    void ActivateGameUI(bool enable);
    void PlaceOrders(const std::vector<Node>& atBar);
    void SetCountDownTime(float begins);  // in so many seconds
    void ActivateRival();
    void UpdateUI(float time, float points, int combo, int rivalPoints, int rivalChainCombo);
    void ShowGuestsLeft(int count);                    // the night ends with the last of them
    void ShowGrade(int place, int grade, int points);  // of a dish, over a place at the bar

    // ---- Set by its template.
    Text m_time, guestsLeft, m_points, m_combo, m_rivalPoints, m_Rivalcombo, announcement;
    Node Canvas, rivalPanel, TutorialCanvas;
    platform::Ref<platform::Portrait> PlayerPicture, EnemyPicture;
    std::vector<Node> ClientsUIAnchors;  // one over each place at the bar
    std::string gradeTemplate;

private:
    platform::Routine CountDown(float begins);

    struct Shown {
        int seconds = -1, points = -1, combo = -1, rivalPoints = -1, rivalCombo = -1;
        bool operator==(const Shown&) const = default;
    } shown_;
    int shownGuests_ = -1;
};
