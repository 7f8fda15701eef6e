#include "ui/info/people/UIEventFriendBox.h"

#include "data/tables/Friend_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/people/UIEventScreen.h"
#include "ui/widgets/Faces.h"

COMPONENT(UIEventFriendBox, imageFace, textName, relationText, friendBar, add)

void UIEventFriendBox::Awake() {
    Listen(add->clicked, [this] { uievent->buttonAddFriendClicked(id); });
}

void UIEventFriendBox::Fill(const DAO::Friend_data& row) {
    id = row.Vidstar;
    textName->text = FriendData::GetName(row);
    relationText->text =
        LocaleManager::getLiteral(FriendData::SFriendRelationDescriptions.at(std::size_t(row.Relation)));
    friendBar->value = row.Relation >= int(EFriendRelation::Someone) ? FriendData::GetPercent(row) / 100 : 0;
    ShowFace(*imageFace, VidstarDAO::GetVidstarController(id).Get());
}
