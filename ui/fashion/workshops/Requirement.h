// "Needs the Bathtub of Color": what opens a locked color or hairstyle.
#pragma once
#include <string>
#include <string_view>

#include "services/texts/LocaleManager.h"

inline std::string RequiresWorkbench(std::string_view product) {
    return LocaleManager::getLiteral("_requieres_workshop", "WorkshopName",
                                     LocaleManager::getLiteral(product));
}
