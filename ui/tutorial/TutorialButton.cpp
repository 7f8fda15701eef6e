#include "ui/tutorial/TutorialButton.h"

#include <algorithm>

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Widget.h"
#include "services/interface/Tutorial.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/tutorial/ObjectivePlaces.h"
#include "ui/widgets/AllowUnless.h"
#include "world/objects/FindThing.h"
#include "world/objects/TActionObject.h"

using namespace platform;

COMPONENT(TutorialButton, workingTutorials)
COMPONENT(TutorialSceneObjectHider)

static void GiveLock(TActionObject& thing) {
    TutorialButton& lock = thing.GetObject().AddComponent<TutorialButton>();
    for (const ObjectivePlace& place : ObjectivePlaces())
        if (std::ranges::any_of(place.things, [&](auto kind) { return HudRules::IsA(thing, kind); }))
            lock.workingTutorials.push_back(place.objective);
}

void TutorialButton::CheckAll() {
    if (!UIController::instance) return;
    if (Tutorial::IsRunning())  // new furniture and parcels need a lock, too
        for (TActionObject* thing : FindThings<TActionObject>())
            if (thing->canDoClick && !thing->GetObject().GetComponent<TutorialButton>()) GiveLock(*thing);
    for (const SceneObject* part : {&World::Get().GetScene(), &UIController::instance->GetObject()})
        for (TutorialButton* lock : part->FindComponents<TutorialButton>()) lock->Checkavailability();
}

void TutorialButton::Checkavailability() {
    const bool isUsable = !Tutorial::IsRunning() || std::ranges::any_of(workingTutorials, [](EObjective use) {
        return use == EObjective::End || Tutorial::IsActiveObjective(use);
    });
    if (std::exchange(isLocked_, !isUsable) == !isUsable) return;
    SceneObject& object = GetObject();
    if (auto* const widget = object.GetComponent<Widget>()) {
        if (isLocked_) usualTooltip_ = widget->tooltip;
        AllowUnless(*widget, RefuseIf(isLocked_, "refused_lesson"));
        if (!isLocked_) widget->tooltip = usualTooltip_;
    }
    if (auto* const thing = object.GetComponent<TActionObject>()) thing->canDoClick = isUsable;
    if (object.GetComponent<TutorialSceneObjectHider>()) object.SetActive(isUsable);
}
