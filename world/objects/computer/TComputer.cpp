#include "world/objects/computer/TComputer.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/animation/Animator.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/ObjectsLoaderComputer.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseScreens.h"
#include "world/objects/computer/OwnedCase.h"
#include "world/objects/computer/TComputer_AlertSign.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/people/UnexpectedIntruders.h"

COMPONENT_FROM(TComputer, TGenericConsole, canBreak, trStartRepair, trStartShot, endCameraCreativityTransform,
               creativityCamera, smoke1, smoke2, smoke3, animatorTaburete, cameraWebcamRT)

void TComputer::Start() {
    TGenericConsole::Start();
    hasUpdate = true;
    myObjectLoader = GetObject().GetComponent<ObjectsLoaderComputer>();
    myCollider = GetObject().GetComponent<platform::Collider>();
    literalName = "PC " + std::to_string(group + 1);
    if (animatorTaburete) animatorTaburete->GetObject().SetActive(false);
    Listen(Game::eventLoadingCompleted, [] { Ui::CloseMenus(); });
    workingAlertsign = GetObject().FindComponent<TComputer_AlertSign>();
    if (workingAlertsign) workingAlertsign->Init(*this);
    pc_repair_value = LocaleManager::getBalanceValue("pc_repair_notification");
    pc_dead_value = LocaleManager::getBalanceValue("pc_repair_dead");
}

bool TComputer::IsOnShownFloor() const {
    return !myObjectLoader || myObjectLoader->floor == Game::instance->currentActiveFloor;
}

void TComputer::MyUpdate() {
    if (!Game::instance || Game::instance->loading) return;
    if (IAmcomplete) UpdateBase();
}

// Even while the clock stands still, because one may buy a computer or change the floor then.
void TComputer::Update() {
    if (!Game::instance || Game::instance->loading) return;
    const bool isOnShownFloor = IsOnShownFloor(), clickable = IAmcomplete && isOnShownFloor;
    if (myCollider && myCollider->IsEnabled() != clickable) myCollider->SetEnabled(clickable);
    // No floor covers the sign, so it would hang among the things of the floor above.
    if (workingAlertsign) workingAlertsign->GetObject().SetActive(isOnShownFloor);
}

platform::Ref<CameraWebCamRealtimeRT> TComputer::GetCameraWebcamController() const {
    return cameraWebcamRT ? cameraWebcamRT : cameraWebRT;
}

template <class Kind>
static bool IsShown(const std::vector<platform::Ref<TComputerPart>>& parts) {
    return std::ranges::any_of(parts, [](const auto& part) {
        return dynamic_cast<Kind*>(part.Get()) && part->GetObject().IsActiveSelf();
    });
}

void TComputer::UpdateIsComplete() {
    parts.clear();
    for (TComputerPart* part : GetObject().FindComponents<TComputerPart>()) parts.push_back(part);
    IAmcomplete = IsShown<TMonitor>(parts) && IsShown<TMouse>(parts) && IsShown<TWebcam>(parts) &&
                  IsShown<TMicro>(parts) && IsShown<TKeyboard>(parts) && IsShown<TCase>(parts);
    if (IAmcomplete) {
        const OwnedCase found = OwnedCase::Find(group);
        if (!found.owned) return;
        computerCaseOwned = found.owned;
        computerPartItem = found.item;
        price = found.item->Price;
        InitHealthForDeprecated();
        overridingSmoke = false;
    }
    initialized = true;
}

void TComputer::OpenInfoMenu() {
    Ui::ShowScreen(PartsOfComputer{group});
}

bool TComputer::IsTechnicianHere() const {
    const UnexpectedIntruders& visitors = *Engine::Get()->unexpectedIntruders;
    return visitors.currentIntruder == UnexpectedIntruders::Technician && visitors.tObject == this;
}
bool TComputer::CheckOutline() const {
    return Engine::Get() && canDoClick && !IsTechnicianHere();
}

TComputer* ComputerAt(int group) {
    return FindThing<TComputer>([group](const TComputer& one) { return one.GetGroup() == group; });
}
