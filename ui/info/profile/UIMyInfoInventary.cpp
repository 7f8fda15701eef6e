/*
 * Shows the player's phone, computer and house as pictures, each with a button that opens the
 * matching screen. Awake connects the buttons once, while SetInventary can be called again
 * whenever the pictures should follow what the player owns now.
 */
#include "ui/info/profile/UIMyInfoInventary.h"

#include "data/tables/Technology_item.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/TechnologyDAO.h"
#include "ui/hud/HudRules.h"
#include "world/objects/HouseScreens.h"

using namespace platform;

COMPONENT(UIMyInfoInventary, imageMobile, imagePC, imageHouse, mobileName, buttonMobile, buttonPC,
          buttonHouse)

void UIMyInfoInventary::Awake() {
    Listen(buttonMobile->clicked, [] { HudRules::TakePhone(PhonePage::Main); });
    Listen(buttonPC->clicked, [this] { ButtonPCClicked(); });
    Listen(buttonHouse->clicked, [this] { ButtonHouseClicked(); });
}

void UIMyInfoInventary::SetInventary() {
    // Without a phone, picture and name stay as they were; the same holds for the monitor below.
    if (const auto phone = TechnologyDAO::GetMobile(TechnologyDAO::GetBestMobile())) {
        imageMobile->picture = TechnologyDAO::GetItemSprite(*phone);
        mobileName->text = TechnologyDAO::GetItemName(*phone);
    }
    // Index 0 is also the one that ButtonPCClicked opens, so picture and screen speak of the same
    // computer.
    if (const auto monitor = TechnologyDAO::getMonitorActive(0))
        imagePC->picture = TechnologyDAO::GetItemSprite(*monitor);
    // The path ends in current_house, so a house needs a picture under that very name.
    imageHouse->picture =
        AssetsLoader::Instance().GetImage(Join("homes/pictures/", Engine::Get()->current_house)).sprite;
}

void UIMyInfoInventary::ButtonPCClicked() {
    Ui::ShowScreen(PartsOfComputer{0});
}

void UIMyInfoInventary::ButtonHouseClicked() {
    Ui::ShowScreen(EPopup::InfoHouse);
    Tutorial::CompleteObjective(EObjective::AbreHouse);
}
