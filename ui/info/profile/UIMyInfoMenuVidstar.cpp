/*
 * Keeps one row for each member of the team and marks the one whose profile is shown. Fill reuses
 * the rows that exist and passes each a callback with its member; SetActiveLastAdded then finds
 * the row by that member, so it has to come after Fill.
 */
#include "ui/info/profile/UIMyInfoMenuVidstar.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/ListRow.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/profile/UIMyInfoMenuVidstarItem.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIMyInfoMenuVidstar, originalItem)

void UIMyInfoMenuVidstar::Fill(const Members& members, std::function<void(VidstarController&)> selected) {
    // A reference to the live list, which grows with each Instantiate; on a copy the loop below
    // would never end.
    const auto& items = GetObject().GetChildren();
    while (items.size() < members.size()) World::Get().Instantiate(originalItem, &GetObject());
    for (std::size_t i = 0; i < items.size(); ++i) {
        // Surplus rows are switched off, not destroyed: with five rows and three members the last
        // two wait for a larger team.
        items[i]->SetActive(i < members.size());
        if (i < members.size())
            items[i]->NeedComponent<UIMyInfoMenuVidstarItem>().Fill(
                *members[i], [selected, member = members[i]] { selected(*member); });
    }
}

void UIMyInfoMenuVidstar::SetActiveLastAdded(const VidstarController& shown) {
    for (const UIMyInfoMenuVidstarItem* item : GetObject().FindComponents<UIMyInfoMenuVidstarItem>(false)) {
        ListRow& row = item->GetObject().NeedComponent<ListRow>();
        row.isChosen = item->vidstar.Get() == &shown;
        // Gamepad navigation starts from the person who is shown.
        if (row.isChosen) GamepadGUIController::instance->SetFirstItem(&row);
    }
}
