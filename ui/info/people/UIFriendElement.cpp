#include "ui/info/people/UIFriendElement.h"

#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/phone/ByPhone.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIFriendElement, goButtonChat, imageFace, textNum, textName, textRol, textLevel, textRelation,
          friendBar)

void UIFriendElement::Awake() {
    Listen(goButtonChat->clicked, [this] { OnButtonChatPressed(); });
}

void UIFriendElement::Fill(std::int64_t vidstarId, int pos) {
    id = vidstarId;
    VidstarController* player = Engine::Get()->vidstar.get();
    const bool isOwn = id == player->GetID();
    VidstarController* vidstar = isOwn ? player : VidstarDAO::GetVidstarController(id).Get();
    const auto channel = ChannelDAO::getVidstarChannel(id);
    textNum->text = Join(pos);
    textName->text = vidstar->name();
    textRol->text =
        channel ? LocaleManager::getLiteral("channel_" + Lower(NameOf(ChannelType(channel->Type)))) : "";
    Show(textRol, bool(channel));  // without a channel, only the name is shown
    textLevel->text = Join(vidstar->mainLevel);
    ShowFace(*imageFace, vidstar);

    const DAO::Friend_data* row = FriendData::GetByVidstar(id);
    const EFriendRelation relation = row ? EFriendRelation(row->Relation) : EFriendRelation::Unknown;
    textRelation->text = LocaleManager::getLiteral(NameOf(relation));
    textRelation->icon = Join("relation_", NameOf(relation));
    friendBar->value = relation == EFriendRelation::Unknown ? 0 : FriendData::GetPercent(*row) / 100;
    for (Widget* ofOthers :
         std::initializer_list<Widget*>{textRelation.Get(), friendBar.Get(), goButtonChat.Get()})
        ofOthers->GetObject().SetActive(!isOwn);
    if (!isOwn) ByPhone::OfferChat(*goButtonChat, ByPhone::WhyNotChat(*vidstar));
}

void UIFriendElement::OnButtonChatPressed() {
    Ui::HideAllScreens();
    ByPhone::Chat(*VidstarDAO::GetVidstarController(id));
}
