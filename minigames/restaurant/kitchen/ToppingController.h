// Something to go with a dish. It runs out and is filled up again.
#pragma once
#include <functional>

#include "minigames/restaurant/kitchen/ToppingView.h"
#include "minigames/restaurant/model/BaseController.h"
#include "platform/core/Enum.h"

class ToppingModel : public BaseModel {
public:
    ToppingModel(int id, std::string model3D, float remaining, float coolDown)
        : BaseModel(id, std::move(model3D)), Remaining(remaining), CoolDown(coolDown) {}

    float Remaining;
    float CoolDown;  // seconds
};

class ToppingController : public BaseController<ToppingModel, ToppingView> {
public:
    ENUM_IN_CLASS(ToppingState, int, IDDLE, REPLENISHING)

    ToppingController(std::unique_ptr<ToppingModel> model, ToppingView& view, Node spawnPoint,
                      std::function<void(ToppingController&)> toppingClicked);
    void Update(float dt) override;
    bool IsEmpty() const { return m_model->Remaining == 0; }
    void ToppingUsed();
    void Replenish();
    void OnOver();

    ToppingState m_controllerState = ToppingState::IDDLE;
    float m_maxCoolDown = 0, m_maxRemaining = 0;
};
