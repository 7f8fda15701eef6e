// A guest: comes in, orders, waits, is served, goes.
#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "minigames/restaurant/clients/ClientModel.h"
#include "minigames/restaurant/clients/ClientMood.h"
#include "minigames/restaurant/clients/ClientView.h"
#include "minigames/restaurant/model/BaseController.h"
#include "platform/core/Enum.h"

// Keeps one guest's progress as a single state, which the queries in the class read and the view
// and model do not hold. The patience, moods and order are in the ClientModel, and the ClientView
// walks, reacts and shows them. The point where guests leave the queue, the matchers and the order
// callback are static, so all guests share them and a change reaches every guest at once.
ENUM(ClientOrderResult, int, Perfect, WrongToppings, WrongMain)

class ClientController : public BaseController<ClientModel, ClientView> {
public:
    ENUM_IN_CLASS(ControllerState, int, IDDLE, QUEUEING, WAITING, SERVED, LEAVING, REACTING, WAITNIG_AT_BAR)
    using ClientOrderResult = ::ClientOrderResult;

    static inline Node DequeuePoint;
    static inline std::vector<std::shared_ptr<Maching>> Matchers;
    // Empty until somebody assigns it; calling it in that state throws std::bad_function_call.
    static inline std::function<void(ClientController&, float points, bool combo, ClientMood&)>
        OrderCompleted;

    ClientController(std::unique_ptr<ClientModel> model, ClientView& view, Node spawnPoint,
                     std::function<void(ClientController&)> clientClicked);
    platform::vec3 GetWorldPosition() const override;
    void Update(float dt) override;
    // This query and the next two each test one state, so at most one of them is true, and while a
    // guest is LEAVING or REACTING all three are false.
    bool IsWaitingToGetPlace() const { return m_controllerState == ControllerState::QUEUEING; }
    bool IsWaitingToGetFood() const { return m_controllerState == ControllerState::WAITING; }
    bool IsServed() const { return m_controllerState == ControllerState::SERVED; }
    void Enqueue(Node queuePoint, int index);
    void SetOrderData(std::shared_ptr<OrderData> orderData);
    void SetPatience(float patience);
    void Order();
    void NextMood();
    void ClientReaction(int reaction);
    void RecieveOrder(const CookedOrderData& cookedOrderData);
    void Dequeue();
    void GivePoints();
    void SetClientMood(std::shared_ptr<ClientMood> mood) { m_currentMood = std::move(mood); }
    void Disable();

    ControllerState m_controllerState = ControllerState::QUEUEING;
    std::shared_ptr<ClientMood> m_currentMood;
    Node m_queuePoint;
    int m_indexForUI = 0;
    ClientOrderResult orderResult = ClientOrderResult::Perfect;

private:
    void ComeIn();
};
