// One kind of food, and what eating it does.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Food_data;
}  // namespace DAO

class UIFreezerItemBox : public platform::Component {
public:
    const DAO::Food_data* food = nullptr;
    void OnEatButton();
};
