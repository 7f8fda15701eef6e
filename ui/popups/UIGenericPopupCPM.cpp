/*
 * Shows the current partner-programme rate and the network that the channel belongs to. Show reads
 * both anew from the DAOs at each opening, so of the given data only the callback counts; it fills
 * the labels before In opens the popup. Closing is the one possible answer, and it reports true.
 */
#include "ui/popups/UIGenericPopupCPM.h"

#include "data/tables/Channel.h"
#include "data/tables/Network.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupCPM, UIGenericPopup, cpmLevelText, cpmValueText, cpmDescriptionText,
               networkImage, buttonClose)

void UIGenericPopupCPM::Awake() {
    Listen(buttonClose->clicked, [this] { OnButtonClose(); });
}

void UIGenericPopupCPM::Show(const Data& data) {
    ChangeCPMText();
    UpdateNetworkTextAndImage();
    In({}, data.callbackResult);
}

// Writes the rate with two decimals, but picks the title by its whole part. A rate of 3.9 is cut
// to 3 and gets title 2, 5.2 gets title 3, and 1.5 or 6 falls through to the last key.
void UIGenericPopupCPM::ChangeCPMText() {
    const float rate = ChannelDAO::GetCPM();
    cpmValueText->text =
        LocaleManager::getLiteral("_partner_program_desc_3", "value", LocaleManager::formatMoney(rate, 2));
    const int whole = int(rate);
    cpmLevelText->text = LocaleManager::getLiteral(whole == 2 || whole == 3   ? "_partner_program_cpm_title_2"
                                                   : whole == 4 || whole == 5 ? "_partner_program_cpm_title_3"
                                                                              : "_partner_program_desc_2");
}

// The channel is checked before it is dereferenced. With no channel or no network, the picture is
// hidden and a general description replaces the one that names the company.
void UIGenericPopupCPM::UpdateNetworkTextAndImage() {
    const auto channel = ChannelDAO::getChannel();
    const DAO::Network* const network = channel ? NetworkDAO::GetNetwork(*channel) : nullptr;
    networkImage->GetObject().SetActive(network != nullptr);
    networkImage->picture = network ? NetworkDAO::GetNetworkSprite(network) : nullptr;
    cpmDescriptionText->text = network ? LocaleManager::getLiteral("_partner_program_desc_5", "company_name",
                                                                   NetworkDAO::GetNetworkName(network))
                                       : LocaleManager::getLiteral("_partner_program_desc");
}

// The callback is copied before Out, so the call after closing doesn't depend on what Out does to
// the field.
void UIGenericPopupCPM::OnButtonClose() {
    const delegate_Result result = callbackResult;
    Out({});
    if (result) result(true);
}
