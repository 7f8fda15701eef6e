#include "ui/music/UIConcertCollaboratorBox.h"

#include "data/tables/Instrument_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT_FROM(UIConcertCollaboratorBox, ListRow, face, instrumentImage)

void UIConcertCollaboratorBox::InitializeData(Ref<VidstarController> member, bool iHaveTalent) {
    collaborator = iHaveTalent ? member : nullptr;
    interactable = bool(collaborator);
    ShowFace(*face, nullptr);
    face->icon = iHaveTalent ? "person" : "lock";
    SelectedInstrument(nullptr);
    if (!collaborator) {
        title = LocaleManager::getLiteral(iHaveTalent ? "band_place_free" : "band_place_locked");
        text = LocaleManager::getLiteral(iHaveTalent ? "band_place_free_hint" : "band_place_locked_hint");
        return;
    }
    title = member->name();
    ShowFace(*face, member.Get());
}

void UIConcertCollaboratorBox::SelectedInstrument(const DAO::Instrument_data* chosen) {
    instrument = chosen;
    Show(instrumentImage, chosen);
    if (chosen) instrumentImage->picture = InstrumentDAO::GetInstrumentImage(*chosen);
    if (collaborator)
        text = chosen ? InstrumentDAO::GetInstrumentName(chosen->Id)
                      : LocaleManager::getLiteral("band_no_instrument");
}
