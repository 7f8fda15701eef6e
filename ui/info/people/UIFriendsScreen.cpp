#include "ui/info/people/UIFriendsScreen.h"

#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/info/people/UIFriendElement.h"

using namespace platform;

COMPONENT_FROM(UIFriendsScreen, UIWindowScreen, content, popuplist_friend_channel, popuplist_friend_relation)

// Fills a filter. Its first entry shows everybody; the others are in the order of the enumeration.
template <class Kind>
static void Offer(DropDown& filter, std::string_view all, Kind last, std::string (*keyOf)(Kind)) {
    std::vector<std::string> entries{LocaleManager::getLiteral(all)};
    for (int kind = 0; kind <= int(last); ++kind)
        entries.push_back(LocaleManager::getLiteral(keyOf(Kind(kind))));
    filter.options = entries;
}

void UIFriendsScreen::Awake() {
    UIWindowScreen::Awake();
    Offer<ChannelType>(*popuplist_friend_channel, "friends_all_channels", ChannelType::Music,
                       [](ChannelType type) { return "channel_" + Lower(NameOf(type)); });
    Offer<EFriendRelation>(*popuplist_friend_relation, "friends_everybody", EFriendRelation::Married,
                           [](EFriendRelation relation) { return std::string(NameOf(relation)); });
    for (const Ref<DropDown>& filter : {popuplist_friend_channel, popuplist_friend_relation})
        Listen(filter->picked, [this](int) { FillData(); });
}

void UIFriendsScreen::OnButtonClose() {
    if (!UIController::instance->HideAndActiveLastScreen()) Out({});  // back to the phone
}

bool UIFriendsScreen::IsWanted(std::int64_t vidstar) const {
    const int type = popuplist_friend_channel->chosen - 1, relation = popuplist_friend_relation->chosen - 1;
    const auto channel = ChannelDAO::getVidstarChannel(vidstar);
    const DAO::Friend_data* row = FriendData::GetByVidstar(vidstar);
    return (type < 0 || (channel && channel->Type == type)) &&
           (relation < 0 || (row && row->Relation == relation));
}

void UIFriendsScreen::FillData() {
    ranking_.clear();
    for (const DAO::Vidstar* other : VidstarDAO::GetOtherVidstars()) ranking_.push_back(other->Id);
    ranking_.push_back(Engine::Get()->vidstar->GetID());
    std::erase_if(ranking_, [this](std::int64_t id) { return !IsWanted(id); });
    content->Show(int(ranking_.size()), [this](int index, SceneObject& row) {
        row.NeedComponent<UIFriendElement>().Fill(ranking_[std::size_t(index)], index + 1);
    });
}
