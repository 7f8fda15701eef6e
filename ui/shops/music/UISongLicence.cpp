#include "ui/shops/music/UISongLicence.h"

#include "data/tables/Royalty_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/shops/music/MusicLibraryDAO.h"

COMPONENT(UISongLicence, licenceIcon, licenceName, licenceViews)

void UISongLicence::Show(const DAO::Royalty_data& licence) {
    licenceIcon->picture =
        AssetsLoader::Instance().GetImage("GUI/Musica/Licenses/copyright_" + licence.Name).sprite;
    licenceName->text = MusicLibraryDAO::getRoyaltyName(licence.Name);
    licenceViews->text =
        LocaleManager::getLiteral("licence_videos", "videos", LocaleManager::formatNumber(licence.Videos));
}
