// A pan, a grill, an oven: cooks food, keeps it warm for a while, then burns it.
#pragma once
#include <functional>
#include <vector>

#include "minigames/restaurant/kitchen/CookingToolView.h"
#include "minigames/restaurant/model/BaseController.h"
#include "platform/core/Enum.h"

class MainDishController;

class CookingToolModel : public BaseModel {
public:
    CookingToolModel(int id, std::string model3D, float cookingTime, float overcookTime,
                     std::vector<int> mains)
        : BaseModel(id, std::move(model3D)),
          CookingTime(cookingTime),
          OvercookTime(overcookTime),
          MainCookables(std::move(mains)) {}

    // Update divides by both to get the progress, so they must be above zero.
    float CookingTime, OvercookTime;  // seconds
    std::vector<int> MainCookables;
};

class CookingToolController : public BaseController<CookingToolModel, CookingToolView> {
public:
    // Update moves through these in the order given, at most one step per call; only ResetMain
    // leads back to IDDLE.
    ENUM_IN_CLASS(CookingToolState, int, IDDLE, COOKING, OVERCOOKING, BURNED)

    CookingToolController(std::unique_ptr<CookingToolModel> model, CookingToolView& view, Node spawnPoint,
                          std::function<void(CookingToolController&)> toolClicked);
    void Update(float dt) override;
    bool CanCook(int main) const;
    void PlaceMainForCooking(std::shared_ptr<MainDishController> mainDish);
    int RetrieveMainCooking() const;  // -1: nothing is ready
    bool isOvercooked() const { return m_toolState == CookingToolState::BURNED; }
    // False once the food is done, although the view's "Working" animation runs on until the food
    // is burned or taken out.
    bool IsWorking() const { return m_toolState == CookingToolState::COOKING; }
    // Empties the tool and returns the id, whatever the state. Call it only with a dish inside.
    int RetrieveMain();
    void ResetMain();
    float GetCookingTime() const { return m_model->CookingTime; }
    void OnOver();

    CookingToolState m_toolState = CookingToolState::IDDLE;
    // Shared, so the dish stays alive while it is in the tool: Update needs it later to spawn the
    // cooked and burned models. ResetMain clears it.
    std::shared_ptr<MainDishController> m_mainDishCooking;
    float m_currentCookingTime = 0, m_currentOverCookingTime = 0;  // seconds left

private:
    void ResetTimes();
};
