#include "minigames/restaurant/kitchen/ToppingController.h"

#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/data/GameConfig.h"

ToppingController::ToppingController(std::unique_ptr<ToppingModel> model, ToppingView& view, Node place,
                                     std::function<void(ToppingController&)> toppingClicked)
    : BaseController(std::move(model), view, place),
      m_maxCoolDown(m_model->CoolDown),
      m_maxRemaining(m_model->Remaining) {
    view.Init(
        m_model->Model3D, place,
        [this, toppingClicked = std::move(toppingClicked)] { toppingClicked(*this); }, [this] { OnOver(); });
}

void ToppingController::Update(float dt) {
    if (m_controllerState == ToppingState::REPLENISHING) {
        m_maxCoolDown -= dt;
        m_view->SetProgress(m_maxCoolDown / m_model->CoolDown);
        if (m_maxCoolDown <= 0) {
            m_view->UIDisable();
            m_view->EmptyTopping(false);
            m_view->SetOutLine(false);
            m_controllerState = ToppingState::IDDLE;
            m_model->Remaining = m_maxRemaining;
            m_maxCoolDown = m_model->CoolDown;
        }
    }
    if (IsEmpty() && m_controllerState != ToppingState::REPLENISHING) m_view->SetOutline(false);
}

void ToppingController::ToppingUsed() {
    m_model->Remaining -= 1;
    if (IsEmpty()) m_view->EmptyTopping(true);
}

void ToppingController::Replenish() {
    m_controllerState = ToppingState::REPLENISHING;
    m_view->SetOutLine(false);
    m_view->UIEnable();
}

void ToppingController::OnOver() {
    const int main = DesafioCocina::m_cookedOrder.Main;
    m_view->SetOutline(!IsEmpty() && GameConfig::Instance->CanAddToppingToMain(main, GetId()));
}
