// The data of a piece of the restaurant.
#pragma once
#include <string>

#include "world/SceneRefs.h"

class BaseModel {
public:
    BaseModel(int id, std::string model3D) : Id(id), Model3D(std::move(model3D)) {}

    Node SpawnPoint;
    int Id;
    std::string Model3D;  // below "Cocina/3DModels/"
};
