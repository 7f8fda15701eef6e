// Raw food, as much as one wants.
#pragma once
#include <functional>
#include <string>

#include "minigames/restaurant/kitchen/MainDishView.h"
#include "minigames/restaurant/model/BaseController.h"

class MainDishModel : public BaseModel {
public:
    using BaseModel::BaseModel;
};

class MainDishController : public BaseController<MainDishModel, MainDishView> {
public:
    MainDishController(std::unique_ptr<MainDishModel> model, MainDishView& view, Node spawnPoint,
                       std::function<void(MainDishController&)> mainClicked);
    void Update(float dt) override {}
    void OnOver();
    Node SpawnMain(Node position);
    Node SpawnMainCooked(Node position);
    Node SpawnMainBurned(Node position);

private:
    Node Spawn(std::string_view state, Node position) const;
};
