/*
 * Fills a glass while the view reports a press, and calls back once it is full. The view's
 * callbacks only switch m_fill; the amount grows in Update, so filling depends on time and not on
 * the number of clicks.
 */
#include "minigames/restaurant/kitchen/DrinkController.h"

#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/data/GameConfig.h"

DrinkController::DrinkController(std::unique_ptr<DrinkModel> model, DrinkView& view, Node place,
                                 std::function<void()> Clicked)
    : BaseController(std::move(model), view, place), callback(std::move(Clicked)) {
    view.Init(
        m_model->Model3D, place, [this] { m_fill = true; }, [this] { m_fill = false; },
        [this] { OnOverDrink(); });
}

void DrinkController::Update(float dt) {
    // With 4 seconds for a glass the rate is 0.25, so a dt of 0.5 adds 0.125. Letting go keeps
    // what is already in the glass.
    if (m_fill && CanUse) m_currentAmmount += m_model->FillRate * dt;
    if (m_currentAmmount > 1) {
        // Stops a press that is still held from starting another glass. It comes before the
        // callback, so the callback may set CanUse again.
        CanUse = false;
        Reset();
        callback();
    } else if (m_currentAmmount > 0) {
        m_view->UIEnable();
        m_view->SetProgress(m_currentAmmount);
    }
}

void DrinkController::Reset() {
    m_currentAmmount = 0;
    m_view->UIDisable();
    m_view->SetProgress(0);
}

void DrinkController::OnOverDrink() {
    if (GameConfig::Instance->hasSelectedWater) m_view->SetOutline(DesafioCocina::Instance->areHandsFree());
}
