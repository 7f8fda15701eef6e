/*
 * Lets the guide speak a text chosen by the data's title, which is part of a key and not shown
 * itself: "Shop" leads to "info_title_Shop" and "info_desc_Shop".
 */
#include "ui/popups/UIGenericPopupInfo.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "services/texts/LocaleManager.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Join;

COMPONENT_FROM(UIGenericPopupInfo, SpeakerPopup)

void UIGenericPopupInfo::Show(const Data& data) {
    Speak(Narrativa::GetOldMeController().Get(), LocaleManager::getLiteral(Join("info_title_", data.title)),
          LocaleManager::getLiteral(Join("info_desc_", data.title)), {});
}
