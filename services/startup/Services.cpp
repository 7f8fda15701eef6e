#include "services/startup/Services.h"

#include "platform/film/Film.h"
#include "platform/scene/World.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"

using platform::World;

void MakeServices() {
    platform::Film::translate = [](std::string_view text) { return LocaleManager::getLiteral(text); };
    SaveGameDataManager::Instance();
    SoundManager::instance();
    World::Get().KeepAcrossScenes(World::Get().Instantiate("Prefabs/Services"));
}
