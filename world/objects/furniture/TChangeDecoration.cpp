#include "world/objects/furniture/TChangeDecoration.h"

#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"

COMPONENT_FROM(TChangeDecoration, TActionObject, trDestiny)

void TChangeDecoration::Start() {
    TActionObject::Start();
    SetName("_events_panel");
    if (!trDestiny) trDestiny = GetObject();
}

std::vector<MenuData> TChangeDecoration::Offer() {
    return {Option("_open_event_panel", 0)};
}

void TChangeDecoration::OnActionClicked(int action) {
    NotClickedObject();
    if (action != 0) return;
    Ui::ShowScreen(EPopup::MissionPopup);
}
