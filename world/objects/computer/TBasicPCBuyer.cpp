#include "world/objects/computer/TBasicPCBuyer.h"

#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TBasicPCBuyer, TActionObject)

void TBasicPCBuyer::Awake() {
    TActionObject::Awake();
    hasUpdate = true;
}

void TBasicPCBuyer::SetGroup(int n) {
    group = n;
    literalName = "PC " + std::to_string(n + 1);
}

void TBasicPCBuyer::MyUpdate() {
    scale = 1 + 0.05f * std::sin(2 * float(platform::Time::Now()));
    GetObject().SetLocalScale(scale);
}

std::vector<MenuData> TBasicPCBuyer::Offer() {
    const float cost = float(DAO::DAOExcel::Game_balance_narrativa->Casa3_PrecioPC->Value);
    return {PaidOption("basic_pc", 0, cost)};
}
void TBasicPCBuyer::OnActionClicked(int action) {
    NotClickedObject();
    if (action == 0 && callback) callback(data);
}
