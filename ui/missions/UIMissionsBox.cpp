/*
 * Fills one row of a list and reports when the player selects it. Init sets the look, the texts
 * and the callback, and clears the collaborator's face until ShowCollaborator is given an id. A
 * click and the focus ring both end in that same callback.
 */
#include "ui/missions/UIMissionsBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/missions/BoxMissionData.h"
#include "ui/missions/BoxType.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIMissionsBox, row, collabImage)

void UIMissionsBox::Init(BoxType type, std::string title, std::string text, std::function<void()> selected) {
    const BoxMissionData::Look look = BoxMissionData::LookOf(type);
    row->icon = look.icon;
    row->iconBacking = look.backing;
    row->title = std::move(title);
    row->text = std::move(text);
    selected_ = std::move(selected);
    Listen(row->clicked, selected_);
    ShowCollaborator(0);
}

void UIMissionsBox::ShowCollaborator(std::int64_t vidstarId) {
    Show(collabImage, vidstarId != 0);
    if (vidstarId) ShowFace(*collabImage, VidstarDAO::GetVidstarController(vidstarId).Get());
}

void UIMissionsBox::Update() {
    // Without the isChosen test, a row that keeps the focus would call back again on each update.
    if (!row->isChosen && Focus::IsRingShown() && Focus::Get() == row.Get()) selected_();
}
