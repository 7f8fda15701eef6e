// The mood of the fans: they want videos, posts and appearances.
#include "characters/camera/CameraMove.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/ChannelQueries.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Moral_system_data.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelState.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/Events.h"
#include "world/furnishing/ObjectsLoaderComputer.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

using DAO::DAOExcel;

namespace {

// Posts count for the fans' mood only if the player owns the `Blackberry`, and appearances only if the
// player may visit fairs.
bool CanPost() {
    return TechnologyDAO::IsMobileOwned(TechnologyDAO::EMobiles::Blackberry);
}
bool CanAppear() {
    return Engine::Get()->narrativa->CanAccessFerias();
}

// Shows the player where to fulfil a wish of the fans: at the computer, on the wall or in the agenda.
void LeadTo(News::EType wish) {
    if (wish == News::EType::LOW_MORALE_CONTENT) {
        const auto computer = FindThing<TComputer>();
        if (!computer) return;
        if (computer->myObjectLoader) Game::instance->SetCurrentFloor(computer->myObjectLoader->floor);
        CameraMove::ShowThing(computer->GetObject());
        OutlineObject::PointOut(computer->GetObject());
    } else {
        Ui::OpenPhone(wish == News::EType::LOW_MORALE_PUBLISH ? PhonePage::Wall : PhonePage::Agenda);
    }
}

// Whether this wish of the fans is fulfilled. Also true while it can't be, because Mom has the monitor or
// there are no events.
bool IsServed(News::EType wish, float level, std::int64_t threshold) {
    return level >= float(threshold) ||
           (wish == News::EType::LOW_MORALE_CONTENT && TechnologyDAO::GetTechHasMom()) ||
           (wish == News::EType::LOW_MORALE_EXPOSURE && Engine::Get()->events->incomingEvents.empty());
}

// Tells the player what the fans miss, unless there is a notification about it already. The notification
// closes when the wish is fulfilled.
void WarnWhileLow(News::EType type, std::string_view what, std::int64_t threshold, float DAO::Channel::* wish,
                  DAO::Channel& channel) {
    if (IsServed(type, channel.*wish, threshold) || Ui::IsTold(type)) return;
    News news(type);
    news.title = LocaleManager::getLiteral(platform::Join("_notification_moral_title_", what));
    news.des = LocaleManager::getLiteral(platform::Join("_notification_moral_desc_", what));
    news.waitTime = 0;
    news.on_top = true;
    news.callback = [type](ShownNews&) { LeadTo(type); };
    news.UpdateCallback = [id = std::int64_t(channel.Id), type, wish, threshold](ShownNews& box) {
        const DAO::Channel* now = ChannelDAO::getChannel(id);
        if (!now || IsServed(type, now->*wish, threshold)) box.HideNotification(2);
    };
    Ui::Tell(news);
}

}  // namespace

void LoadMoodLosses() {
    ChannelState& state = ChannelState::Get();
    const DAO::Channel* channel = ChannelDAO::getChannel();
    const std::int64_t subscribers = channel ? channel->Subscribers : 0;
    state.moralContent = MoralSystemDAO::GetMoralDecreaseRange(MoralSystemDAO::Type::content, subscribers);
    state.moralPublication =
        MoralSystemDAO::GetMoralDecreaseRange(MoralSystemDAO::Type::publication, subscribers);
    state.moralExpose = MoralSystemDAO::GetMoralDecreaseRange(MoralSystemDAO::Type::expose, subscribers);
}

void ChannelDAO::updateHourStatus(std::int64_t, std::int64_t, float delta_time) {
    const DAO::Link<DAO::Channel> channel = getChannel();
    if (!channel || !PlayersBody()) return;
    ChannelState& state = ChannelState::Get();
    if (!state.moralContent) LoadMoodLosses();
    const float hours = delta_time * 100;
    const auto loss = [&](const DAO::Moral_system_data* row, bool counts) {
        return row && row->Duration > 0 && counts ? -hours / row->Duration : 0;
    };
    UpdateMoral(*channel, loss(state.moralContent, true), loss(state.moralPublication, CanPost()),
                loss(state.moralExpose, Loader::IsInHouse() && CanAppear()), 0);
}

void ChannelDAO::UpdateMoral(DAO::Channel& channel, float contentDelta, float publicationDelta,
                             float exposureDelta, int fx) {
    updateGlobalStatus(channel, contentDelta, publicationDelta, exposureDelta);
    if (const Game::Character body = PlayersBody())
        EventMessagingManager::TriggerEvent(EventChangeChannelStatus(
            contentDelta, publicationDelta, exposureDelta, body->GetObject().GetPosition(),
            channel.ContentDesire, channel.PublicationDesire, channel.ExposureDesire, fx != 0));
}

void ChannelDAO::UpdateMoral(DAO::Channel& channel, MoralSystemDAO::Action action, float multiplier) {
    const Game::Character body = PlayersBody();
    UpdateMoral(channel, action, body ? body->GetObject().GetPosition() : platform::vec3(0), multiplier);
}

void ChannelDAO::UpdateMoral(DAO::Channel& channel, MoralSystemDAO::Action action, platform::vec3 position,
                             float multiplier) {
    const auto gain = [&](MoralSystemDAO::Type type) {
        const auto row = MoralSystemDAO::GetMoralAction(type, action, channel.Subscribers);
        return row ? float(row->Add) : 0;
    };
    const float content = gain(MoralSystemDAO::Type::content),
                publication = gain(MoralSystemDAO::Type::publication),
                expose = gain(MoralSystemDAO::Type::expose);
    updateGlobalStatus(channel, content * multiplier, publication * multiplier, expose * multiplier);
    if (PlayersBody())
        EventMessagingManager::TriggerEvent(
            EventChangeChannelStatus(content, publication, expose, position, channel.ContentDesire,
                                     channel.PublicationDesire, channel.ExposureDesire, true));
}

void ChannelDAO::updateGlobalStatus(DAO::Channel& channel, float modcvalue, float modpvalue,
                                    float modevalue) {
    const auto add = [](float& wish, float more) { wish = std::clamp(wish + more, 0.0f, 100.0f); };
    add(channel.ExposureDesire, modevalue);
    add(channel.ContentDesire, modcvalue);
    add(channel.PublicationDesire, modpvalue);

    const auto& balance = *DAOExcel::Game_balance;
    const bool posts = CanPost(), appears = CanAppear();
    const float content = float(balance.moral_system_content_weight->Value);
    const float publication = posts ? float(balance.moral_system_publication_weight->Value) : 0;
    const float expose = appears ? float(balance.moral_system_expose_weight->Value) : 0;
    const float total = content + publication + expose;
    if (total > 0)
        channel.Status = content / total * channel.ContentDesire +
                         publication / total * channel.PublicationDesire +
                         expose / total * channel.ExposureDesire;

    DAO::NoteMood(channel, float(balance.moral_trendeing_low_value->Value),
                  float(balance.moral_trendeing_high_value->Value), Engine::Get()->current_day);

    using EType = News::EType;
    WarnWhileLow(EType::LOW_MORALE_CONTENT, "content", balance.low_content->Value,
                 &DAO::Channel::ContentDesire, channel);
    WarnWhileLow(EType::LOW_MORALE_EXPOSURE, "exposure", balance.low_events->Value,
                 &DAO::Channel::ExposureDesire, channel);
    if (posts)
        WarnWhileLow(EType::LOW_MORALE_PUBLISH, "publication", balance.low_publication->Value,
                     &DAO::Channel::PublicationDesire, channel);
    updateChannelsStats();
}

std::string ChannelDAO::GetStatusString(const DAO::Channel*) {
    return total_subscribers ? getStatus(std::clamp(int(average_status / 100 * 5), 0, 4)) : "";
}

std::string ChannelDAO::getStatus(int status) {
    return status < 0 || status > 4 ? ""
                                    : LocaleManager::getLiteral(platform::Join("_fans_state_", status + 1));
}

std::string ChannelDAO::GetStatusStringModifier(float status) {
    return LocaleManager::getLiteral(status > 0    ? "_fans_state_2"
                                     : status == 0 ? "_fans_state_3"
                                                   : "_fans_state_4");
}
