#include "ui/shops/music/UIRadioFacts.h"

#include "data/tables/Radio_station_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/RadioDAO.h"

using namespace platform;

COMPONENT(UIRadioFacts, radioCaratula, radioName, radioDescription, newSongs, stars, genres, textRandomObj)

void UIRadioFacts::Show(const DAO::Radio_station_data& radio) {
    radioCaratula->picture =
        AssetsLoader::Instance().GetImage("GUI/Musica/MusicStations", radio.Image).sprite;
    radioName->text = LocaleManager::getLiteral(radio.Name);
    if (radioDescription) radioDescription->text = LocaleManager::getLiteral(radio.Name + "_description");
    if (newSongs)
        newSongs->text = LocaleManager::getLiteral("radio_new_songs", "days", ToText(radio.Update_frequency),
                                                   "most", ToText(radio.Limit_songs));
    const bool isMixed = radio.Value < 0;
    platform::Show(stars, !isMixed);
    platform::Show(textRandomObj, isMixed);
    stars->count = std::ceil(radio.Value);

    const std::vector<Tag*> tags = genres->FindComponents<Tag>();
    std::vector<std::string> names;
    for (const std::int64_t genre : RadioDAO::getRadioGenres(radio))
        names.push_back(MusicLibraryDAO::getGenreName(genre));
    if (names.size() > tags.size()) names = {LocaleManager::getLiteral("allgenres")};
    for (std::size_t i = 0; i < tags.size(); ++i) {
        tags[i]->GetObject().SetActive(i < names.size());
        if (i < names.size()) tags[i]->text = names[i];
    }
}
