// The drink machine: fills a glass while one presses on it.
#pragma once
#include <functional>

#include "minigames/restaurant/kitchen/DrinkView.h"
#include "minigames/restaurant/model/BaseController.h"

class DrinkModel : public BaseModel {
public:
    DrinkModel(int id, std::string model3D, float time)
        : BaseModel(id, std::move(model3D)), Ammount(time), FillRate(1 / time) {}

    float Ammount;  // seconds for a glass
    float FillRate;
};

class DrinkController : public BaseController<DrinkModel, DrinkView> {
public:
    DrinkController(std::unique_ptr<DrinkModel> model, DrinkView& view, Node spawnPoint,
                    std::function<void()> Clicked);
    void Update(float dt) override;
    void Reset();
    void OnOverDrink();

    float m_currentAmmount = 0;  // 0 to 1
    bool m_fill = false, CanUse = true;
    std::function<void()> callback;
};
