// A place in the band: who stands there, and with what.
#pragma once
#include "data/Link.h"
#include "platform/ui/widgets/ListRow.h"

namespace platform {
class Image;
class Portrait;
}  // namespace platform
namespace DAO {
struct Instrument_data;
}
class VidstarController;

class UIConcertCollaboratorBox : public platform::ListRow {
public:
    // None: nobody is hired for it.
    void InitializeData(platform::Ref<VidstarController> member, bool iHaveTalent);
    void SelectedInstrument(const DAO::Instrument_data* chosen);

    platform::Ref<VidstarController> collaborator;  // none while the place is empty or locked
    DAO::Link<const DAO::Instrument_data> instrument;

    // ---- Set by its template.
    platform::Ref<platform::Portrait> face;
    platform::Ref<platform::Image> instrumentImage;
};
