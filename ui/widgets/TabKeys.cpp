/*
 * Walks from the chosen tab in steps of `by` and clicks the first one that is active, unlocked and
 * enabled.
 */
#include "ui/widgets/TabKeys.h"

#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Tabs.h"

using namespace platform;

// `by` is -1 or 1 for neighbours; 0 would never leave the loop on a tab that can't be chosen.
void StepTab(Tabs& tabs, int by) {
    const std::vector<Tab*> all = tabs.GetObject().FindComponents<Tab>();
    for (int i = tabs.chosen + by; i >= 0 && i < int(all.size()); i += by)
        if (all[i]->IsActive() && !all[i]->isLocked && !all[i]->IsDisabled()) return all[i]->Click();
}
