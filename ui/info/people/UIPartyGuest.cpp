#include "ui/info/people/UIPartyGuest.h"

#include "data/tables/Friend_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/people/UIPartyScreen.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIPartyGuest, imageFace, textName, textRelation)

void UIPartyGuest::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] {
        if (GetObject().NeedComponent<ListRow>().interactable) screen_->Choose(vidstar_);
    });
}

void UIPartyGuest::Fill(UIPartyScreen& screen, std::int64_t vidstar, bool isChosen, bool isInvited,
                        bool isFull) {
    const bool isOther = std::exchange(vidstar_, vidstar) != vidstar;
    screen_ = &screen;
    VidstarController* const guest = VidstarDAO::GetVidstarController(vidstar).Get();
    if (isOther) ShowFace(*imageFace, guest);
    textName->text = guest->name();
    const DAO::Friend_data& row = *FriendData::GetByVidstar(vidstar);
    textRelation->text = LocaleManager::getLiteral(
        isInvited ? "party_guest_invited"
                  : FriendData::SFriendRelationDescriptions.at(std::size_t(row.Relation)));

    ListRow& tile = GetObject().NeedComponent<ListRow>();
    tile.isChosen = isChosen;
    tile.endGlyph = isInvited ? "lock" : isChosen ? "check" : "plus";
    tile.showAs = isInvited ? ControlState::Normal : ControlState::Own;  // not grey, though it stays chosen
    tile.onlyExplains = isInvited;
    AllowUnless(
        tile, isInvited ? Refusal{"party_guest_comes"} : RefuseIf(isFull && !isChosen, "party_guests_full"));
}
