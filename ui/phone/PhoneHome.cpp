#include "ui/phone/PhoneHome.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/phone/UIMobileAgendaBoxList.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(PhoneHome, clock, avatar, next, nothingPlanned)

void PhoneHome::Awake() {
    Listen(next->GetObject().NeedComponent<ListRow>().clicked,
           [this] { UIMobileDevice::Of(*this).ShowMobile(PhonePage::Agenda); });
}

void PhoneHome::Fill() {
    ShowFace(*avatar, Engine::Get()->vidstar.get());
    const auto coming = Engine::Get()->agendaDAO->GetNext();
    Show(next, bool(coming));
    Show(nothingPlanned, !coming);
    if (coming) next->Init(*coming);
}

void PhoneHome::ShowTime(const std::string& time) {
    clock->text = time;
}
