#include "world/objects/work/TWorktop.h"

#include "platform/scene/ComponentType.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TChefDesk.h"

COMPONENT_FROM(TWorktop, TActionObject)

void TWorktop::Start() {
    TActionObject::Start();
    SetName("chef_desk");
}

bool TWorktop::CheckOutline() const {
    const auto* board = FindThing<TChefDesk>();
    return board && board->CheckOutline();
}
std::vector<MenuData> TWorktop::Offer() {
    auto* const board = FindThing<TChefDesk>();
    return board ? board->OptionsNow() : std::vector<MenuData>();
}
void TWorktop::OnActionClicked(int action) {
    if (auto* const board = FindThing<TChefDesk>()) board->OnActionClicked(action);
}
