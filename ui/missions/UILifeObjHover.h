// One aim in life: what it is, how far, and what it gives.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Life_objective;
}

class UILifeObjHover : public platform::Component {
public:
    void FillData(const DAO::Life_objective& objective);
};
