#include "ui/hud/UICarpetHint.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/Control.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "ui/hud/HudRules.h"
#include "ui/input/InputEventManager.h"
#include "world/objects/FindThing.h"
#include "world/objects/outside/TPoseFor.h"
#include "world/objects/ways/TEventExiter.h"

using namespace platform;

COMPONENT(UICarpetHint, panel, pose, doors, home, leave)

void UICarpetHint::Awake() {
    Listen(leave->clicked, [] {
        if (auto* const exit = FindThing<TEventExiter>()) exit->Leave();
    });
    Listen(InputEventManager::OnAlt1, [this] {
        if (leave->GetObject().IsActive() && !Ui::IsThereSomePopupOrScreenVisible()) leave->Click();
    });
}

void UICarpetHint::Update() {
    const bool isThere = HudRules::OpenGame() && Loader::Here().isRedCarpet;
    if (isThere && !star_) star_ = FindThing<TPoseFor>();
    panel->SetActive(isThere && star_);
    if (!panel->IsActiveSelf()) return;
    pose->SetActive(!star_->userPosed);
    const bool isBeforeFilm = Loader::Here().topic == SceneKind::Topic::Films;
    doors->SetActive(star_->userPosed && isBeforeFilm);
    home->SetActive(star_->userPosed && !isBeforeFilm);
    Show(leave, home->IsActiveSelf());
}
