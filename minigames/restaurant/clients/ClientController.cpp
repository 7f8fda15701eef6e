#include "minigames/restaurant/clients/ClientController.h"

#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/data/OrderData.h"
#include "platform/space/NavAgent.h"

ClientController::ClientController(std::unique_ptr<ClientModel> model, ClientView& view, Node place,
                                   std::function<void(ClientController&)> clientClicked)
    : BaseController(std::move(model), view, place) {
    const auto clicked = [this, clientClicked = std::move(clientClicked)] {
        if (IsWaitingToGetFood()) clientClicked(*this);
    };
    const auto onOver = [this] {
        m_view->SetOutLine(IsWaitingToGetFood() && !DesafioCocina::m_cookedOrder.areHandsFree());
    };
    view.Init(m_model->Model3D, place, clicked, onOver);
    view.NavmeshAgent->SetEnabled(false);
    view.DisableUI();
    view.GetObject().SetActive(false);
}

platform::vec3 ClientController::GetWorldPosition() const {
    return m_view->GetObject().GetPosition();
}

// ---- Coming in and going to the bar.

void ClientController::Enqueue(Node queuePoint, int index) {
    m_queuePoint = queuePoint;
    m_indexForUI = index;
    m_controllerState = ControllerState::IDDLE;
}

void ClientController::SetOrderData(std::shared_ptr<OrderData> orderData) {
    m_view->SetOrderData(*orderData);
    m_model->OrderData = std::move(orderData);
}

void ClientController::SetPatience(float patience) {
    m_model->MaxPatience = m_model->CurrentPatience = patience;
}

void ClientController::ComeIn() {
    m_view->GetObject().SetActive(true);
    m_view->NavmeshAgent->SetEnabled(true);
    m_view->SetWalking();
    m_view->SetDestination(m_queuePoint, [this] {
        m_view->SetIdle();
        m_controllerState = ControllerState::WAITNIG_AT_BAR;
    });
}

void ClientController::Update(float dt) {
    using enum ControllerState;
    const float patience = m_model->MaxPatience > 0 ? m_model->CurrentPatience / m_model->MaxPatience : 0;
    switch (m_controllerState) {
        case QUEUEING:
            return;
        case IDDLE:
            m_model->IddleTime -= dt;
            if (m_model->IddleTime <= 0 && !m_view->GetObject().IsActiveSelf()) ComeIn();
            return m_view->CustomUpdate(patience);
        case WAITNIG_AT_BAR:
            m_view->CustomUpdate(1);
            m_model->WaitingAtBarTime -= dt;
            if (m_model->WaitingAtBarTime <= 0) Order();
            return;
        case WAITING:
            m_view->CustomUpdate(patience);
            m_model->CurrentPatience -= dt;
            if (m_model->CurrentPatience <= m_currentMood->PatienceMin * m_model->MaxPatience) NextMood();
            return;
        case REACTING:
            return m_view->CustomUpdate(0);
        case LEAVING:
        case SERVED:
            return m_view->CustomUpdate(patience);
    }
}

// ---- From the order until the guest leaves.

void ClientController::Order() {
    m_view->EnableUI(m_indexForUI);
    m_controllerState = ControllerState::WAITING;
    m_currentMood = m_model->MoodsData.front();
    m_model->MoodsData.pop_front();
    m_view->ShowMood(m_currentMood->Id);
}

void ClientController::NextMood() {
    constexpr int givesUp = 1;
    if (m_model->MoodsData.empty()) return ClientReaction(givesUp);
    if (m_model->MoodsData.size() <= 3) m_view->SetIdleAngry();
    m_currentMood = m_model->MoodsData.front();
    m_model->MoodsData.pop_front();
    m_view->ShowMood(m_currentMood->Id);
}

void ClientController::RecieveOrder(const CookedOrderData& cookedOrderData) {
    if (!IsWaitingToGetFood()) return;
    const auto match = std::ranges::find_if(
        Matchers, [&](const auto& one) { return one->Matches(cookedOrderData, *m_model->OrderData); });
    if (match == Matchers.end()) return;
    m_currentMood->PointsModifier +=
        ClientMood::RestoPointsModifiers.at(std::size_t(match - Matchers.begin()));
    const bool isPerfect = dynamic_cast<const Perfect*>(match->get());
    orderResult = isPerfect                                          ? ClientOrderResult::Perfect
                  : dynamic_cast<const WrongToppings*>(match->get()) ? ClientOrderResult::WrongToppings
                                                                     : ClientOrderResult::WrongMain;
    const auto& reactions = ClientMood::ReactionValues;
    ClientReaction((isPerfect ? reactions.front() : reactions.back()).second);
}

void ClientController::ClientReaction(int reaction) {
    constexpr float content = .9f;
    m_controllerState = ControllerState::REACTING;
    m_view->SetReaction(reaction, m_currentMood->PointsModifier >= content, [this] { Dequeue(); });
    m_view->DisableUI();
}

void ClientController::Dequeue() {
    GivePoints();
    m_controllerState = ControllerState::LEAVING;
    m_view->NavmeshAgent->SetEnabled(true);
    m_view->SetWalking();
    m_view->SetDestination(DequeuePoint, [this] {
        m_controllerState = ControllerState::SERVED;
        Disable();
    });
}

void ClientController::GivePoints() {
    if (OrderCompleted)
        OrderCompleted(*this, float(DesafioCocina::m_baseScore), m_currentMood->ComboChain, *m_currentMood);
}

void ClientController::Disable() {
    m_view->SetEnabled(false);
    m_view->GetObject().SetActive(false);
}
