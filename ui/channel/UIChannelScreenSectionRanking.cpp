#include "ui/channel/UIChannelScreenSectionRanking.h"

#include "data/tables/Channel.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/channel/UIBoxRanking.h"

using namespace platform;

COMPONENT(UIChannelScreenSectionRanking, rankingContainer, ownPlace, ofAll, nextName, nextLead, famous)

void UIChannelScreenSectionRanking::FillData(DAO::Channel& channel) {
    const auto today = std::int64_t(Engine::Get()->current_day);
    if (std::exchange(_dayOfUpdatedBoxes, today) != today) Rank();
    rankingContainer->Show(int(places_.size()), [this](int index, SceneObject& row) {
        const Place& place = places_[std::size_t(index)];
        row.NeedComponent<UIBoxRanking>().Init(index + 1, *place.channel, place.before);
    });
    const auto own =
        std::ranges::find_if(places_, [&](const Place& place) { return place.channel == &channel; });
    if (own != places_.end()) ShowOwnPlace(int(own - places_.begin()));
    ShowFamous();
}

void UIChannelScreenSectionRanking::Rank() {
    places_.clear();
    for (DAO::Channel* channel : ChannelDAO::getRankingChannels()) {
        Place& place = places_.emplace_back(channel);
        if (const auto owner = VidstarDAO::GetVidstar(channel->Id_vidstar))
            place.before = int(std::exchange(owner->Last_ranking_calculed, std::ssize(places_)));
    }
}

void UIChannelScreenSectionRanking::ShowOwnPlace(int index) {
    rankingContainer->ScrollToRow(index);
    ownPlace->text = Join("# ", index + 1);
    ofAll->text = LocaleManager::getLiteral("ranking_of", "n", Join(places_.size()));
    Show(nextName, index > 0);
    nextLead->text = LocaleManager::getLiteral("ranking_first");
    if (index == 0) return;
    const DAO::Channel &own = *places_[std::size_t(index)].channel,
                       &next = *places_[std::size_t(index - 1)].channel;
    nextName->text = next.Name;
    nextLead->text = LocaleManager::getLiteral(
        "ranking_ahead", "n",
        LocaleManager::formatNumber(std::max<std::int64_t>(next.Subscribers - own.Subscribers, 0)));
}

void UIChannelScreenSectionRanking::ShowFamous() {
    const auto ids = ChannelDAO::GetFamousRivals();
    auto row = famous.begin();
    for (std::size_t index = 0; index < places_.size() && row != famous.end(); ++index) {
        const DAO::Channel& channel = *places_[index].channel;
        if (std::ranges::find(ids, channel.Id_vidstar) == ids.end()) continue;
        Show(*row, true);
        (*row++)->Init(int(index) + 1, channel);
    }
    // It may happen that no famous rival has a channel. Then hide their panel with its heading, too.
    famous.front()->GetObject().GetParent()->SetActive(row != famous.begin());
    for (; row != famous.end(); ++row) Show(*row, false);
}
