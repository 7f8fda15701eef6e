#include "minigames/restaurant/UIMiniGameController.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "ui/widgets/PopUpWord.h"

using namespace platform;

COMPONENT(UIMiniGameController, m_time, guestsLeft, m_points, m_combo, m_rivalPoints, m_Rivalcombo,
          announcement, Canvas, rivalPanel, TutorialCanvas, PlayerPicture, EnemyPicture, ClientsUIAnchors,
          gradeTemplate)

void UIMiniGameController::Awake() {
    Instance = this;
    Show(rivalPanel, false);
    Show(TutorialCanvas, false);
    ActivateGameUI(false);
}

void UIMiniGameController::ActivateGameUI(bool enable) {
    Show(Canvas, enable);
}
void UIMiniGameController::PlaceOrders(const std::vector<Node>& atBar) {
    for (std::size_t i = 0; i < ClientsUIAnchors.size(); ++i)
        ClientsUIAnchors[i]->NeedComponent<Follower>().target = atBar.at(i);
}
void UIMiniGameController::ActivateRival() {
    Show(rivalPanel, true);
}

void UIMiniGameController::SetCountDownTime(float begins) {
    StartRoutine(CountDown(begins));
}

Routine UIMiniGameController::CountDown(float begins) {
    constexpr float beat = 2 / 3.f;
    co_await Seconds(begins);
    for (int count = 3; count >= 0; --count) {
        PopUpWord(*announcement, count > 0 ? Join(count) : LocaleManager::getLiteral("restaurant_go"), beat);
        co_await Seconds(beat);
    }
}

void UIMiniGameController::UpdateUI(float time, float points, int combo, int rivalPoints,
                                    int rivalChainCombo) {
    const Shown now{std::max(0, int(time)), int(points), combo, rivalPoints, rivalChainCombo};
    if (std::exchange(shown_, now) == now) return;
    m_time->text = LocaleManager::formatTimeLeftSecs(time);
    m_points->text = LocaleManager::formatNumber(std::int64_t(now.points));
    m_combo->text = Join("×", combo);
    m_rivalPoints->text = LocaleManager::formatNumber(std::int64_t(rivalPoints));
    m_Rivalcombo->text = Join("×", rivalChainCombo);
}

void UIMiniGameController::ShowGuestsLeft(int count) {
    if (std::exchange(shownGuests_, count) != count)
        guestsLeft->text = LocaleManager::getLiteral("restaurant_guests_left", "value", Join(count));
}

void UIMiniGameController::ShowGrade(int place, int grade, int points) {
    static constexpr std::pair<std::string_view, Tone> words[] = {{"rhythm_perfect", Style::good},
                                                                  {"rhythm_good", Style::good},
                                                                  {"rhythm_regular", Style::warn},
                                                                  {"restaurant_bad", Style::bad}};
    constexpr float seconds = 1.4f;
    const auto& [key, tone] = words[grade];
    SceneObject& sign =
        World::Get().Instantiate(gradeTemplate, ClientsUIAnchors.at(std::size_t(place)).Get());
    Label& label = *sign.FindComponent<Label>();
    label.tone = tone;
    label.text = LocaleManager::getLiteral(key) + (points > 0 ? Join(" +", points) : "");
    Widget& panel = sign.NeedComponent<Widget>();
    panel.scale = .3f;
    panel.ScaleTo(1);
    panel.FadeTo(1, seconds, [&panel] { panel.FadeTo(0); });
    sign.Destroy(seconds + 1);
}
