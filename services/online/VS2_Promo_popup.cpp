#include "services/online/VS2_Promo_popup.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Button.h"
#include "services/online/ServerAddresses.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(VS2_Promo_popup, buttonWish, buttonClose, bannerObject)

namespace {
bool alreadyShown = false;  // in this run
}

void VS2_Promo_popup::Awake() {
    const bool wasAnswered = PlayerPrefsCustom::GetInt("VS2_PromoFinal_Viewed") == 1;
    if (std::exchange(alreadyShown, true) || wasAnswered || ServerAddresses::SequelStorePage().empty())
        return GetObject().Destroy();
    Show(bannerObject, false);
}

void VS2_Promo_popup::Start() {
    Listen(buttonWish->clicked, [this] { OnClick(); });
    Listen(buttonClose->clicked, [this] { OnClose(); });
    StartRoutine(TakeOver());
}

// The shop button ignores clicks for a second, because the player may have meant them for the menu.
Routine VS2_Promo_popup::TakeOver() {
    buttonWish->interactable = false;
    co_await RealSeconds(1);
    buttonWish->interactable = true;
    GamepadGUIController::Open(*this, [this] { OnClose(); });
}

void VS2_Promo_popup::OnClick() {
    System::OpenLink(ServerAddresses::SequelStorePage());
    OnClose();
}

void VS2_Promo_popup::OnClose() {
    PlayerPrefsCustom::SetInt("VS2_PromoFinal_Viewed", 1);
    PlayerPrefsCustom::Save();
    Show(bannerObject, true);
    GamepadGUIController::Close(*this);
    GetObject().Destroy();
}
