#include "simulation/stories/offers/EventOffer.h"

#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Ref;

static constexpr float daysOfAMonth = 31;

// ---- When an offer comes.

bool EventOffer::IsDue(const PlannedDay& next, EStoryType kind, float extra) {
    constexpr float soonest = .8f, latest = 1.2f;  // of the usual time between two
    const auto network = PlayersNetwork();
    const float usual =
        float(DAO::DAOExcel::Game_balance->story_eventos_num_extra_events_network_month->Value);
    const float aMonth = network ? (extra < 0 ? usual : extra) + float(network->Cond_events_month) : extra;
    const float between = daysOfAMonth / std::max(aMonth, 1.f);
    // Plan anew for a player who has joined a network since then, because it soon asks for such events.
    if (!next.IsPlanned() || next.Day() > Engine::Get()->current_day + between * latest) {
        const auto last = StoryDAO::GetLastStory(StoryDAO::GetStoryData(kind)->Id);
        next.Plan((last ? last->Creation_date : 0) +
                  between * platform::Random::Shared().Range(soonest, latest));
    }
    if (!next.HasCome(Engine::Get()->current_day)) return false;
    next.Forget();
    return true;
}

void EventOffer::Create(EStoryType kind) {
    Engine::Get()->storyFactory->createStory(*StoryDAO::GetStoryData(kind), -1, nullptr, false);
}

DAO::Link<const DAO::Network> EventOffer::PlayersNetwork() {
    const DAO::Channel* channel = ChannelDAO::getChannel();
    return channel ? NetworkDAO::GetNetwork(*channel) : nullptr;
}

// ---- Offering, and the answer.

void EventOffer::Ask() {
    const auto [title, text] = Invitation();
    Ui::Say({.title = title,
             .text = text,
             .picture = Sender(),
             .no = LocaleManager::getLiteral("no_history"),
             .answered = [offer = Ref(this)](bool agreed) {
                 if (offer) offer->OpenBriefOrCancel(agreed);
             }});
}

void EventOffer::PinToBoard(const DAO::Network& network) {
    data->Network = network.Id;
    data->Save();
    const auto [title, text] = Invitation();
    EventMessagingManager::TriggerEvent(EventNetworkStory(this, title, text, Sender()));
}

void EventOffer::CancelStory() {
    if (!data) return;
    data->Complete = 1;
    data->Save();
}

void EventOffer::Book(EventDAO::EType type, float day, std::int64_t reference, bool isGame,
                      std::int64_t company, std::string_view friends) {
    Story::AcceptStory();
    evt = Engine::Get()->storyFactory->CreateReferenceEvent(type, day, friends, reference, isGame, company);
    const DAO::Event_data& kind = *EventDAO::GetEventData(evt->Id_event);
    EventDAO::SetDrescodeValues(*evt, kind.Drescode_number, kind.Drescode_color_quality, kind.Drescode_style);
    data->Finish_date = evt->Day;
    data->Param3 = evt->Id;
    data->Save();
}

void EventOffer::Enter(AgendaDAORowType line, std::int64_t extra) {
    Engine& engine = *Engine::Get();
    evt->Save();
    engine.agendaDAO->InsertNewRow(evt->Day, int(engine.current_day), GetAgendaTitle(), line,
                                   std::to_string(extra));
    engine.storyFactory->AcceptStory(*this);
}

void EventOffer::LoadStory(DAO::Story& row) {
    Story::LoadStory(row);
    evt = EventDAO::GetEvent(row.Param3);
}

// ---- After the event.

bool EventOffer::CheckCompleteStory(StoryEvent trigger, const Reference&) {
    if ((trigger != StoryEvent::HourlyUpdate && trigger != StoryEvent::EnterHouse) || !Loader::IsInHouse())
        return false;
    if (!evt || !data || _finished) return true;
    const auto event = EventDAO::GetEvent(evt->Id);
    // An event that the player left halfway will begin again.
    if (event && Engine::Get()->eventController->LeftHalfway() == event) return false;
    const bool wasThere = event && event->Assisted == 1;
    const bool isTooLate = Engine::Get()->current_day > data->Finish_date + MAX_WAIT_TO_FINISH_EVENT &&
                           !(event && Engine::Get()->events->IsToCome(*event));
    if (!wasThere && event && !event->Canceled && !isTooLate) return false;

    _finished = true;
    _success = wasThere && OnAttended();
    data->Complete = 1;
    data->Save();
    if (wasThere) return true;
    OnMissed();
    return true;
}

// Calls off the event if the offer ended without it: it was missed, or the player has left the network that
// made the offer. Otherwise the star would still go.
void EventOffer::OnDropped() {
    const auto event = evt ? EventDAO::GetEvent(evt->Id) : nullptr;
    if (!event || event->Assisted) return;
    const Game::Character me = PlayersBody();
    if (me && me->is_action_in_queue(EOrderActions::OA_GoParty) &&
        Engine::Get()->eventController->GetEvent() == event)
        me->CancelAllButWaiting();
    if (!event->Canceled) Engine::Get()->events->PlayerCancelledEvent(event->Id);
}

bool EventOffer::AwaitsThanks() const {
    return !_finished && evt && evt->Assisted == 1;
}

// Both rewards are 0 if the player came to a photo studio in the wrong clothes.
bool EventOffer::EndedWell() const {
    return Story::EndedWell() && evt && evt->Assisted == 1 && (data->Experience > 0 || data->Money > 0);
}

void EventOffer::Thank(std::string title, std::string text) {
    if (const auto member =
            Network() ? NetworkDAO::GetNetworkChannel(ChannelDAO::getChannel()->Id) : nullptr) {
        ++member->Month_events;
        member->Save();
        EventMessagingManager::TriggerEvent(EventUpdateNewNetwork());
        if (NetworkDAO::WishesEvents(*member))
            LocaleManager::AddSentence(text, LocaleManager::getLiteral("thanks_month"));
    }
    if (data->Experience > 0)
        LocaleManager::AddSentence(
            text, LocaleManager::getLiteral("thanks_experience", "n", ShortNumber(double(data->Experience))));
    Tell(std::move(title), std::move(text));
    // Give the experience at once, because the player may leave before reading the thanks.
    Engine::Get()->vidstar->AddMainExp(float(data->Experience));
}

void EventOffer::Tell(std::string title, std::string text) {
    Ui::Say({.title = std::move(title), .text = std::move(text), .picture = Sender()});
}

// ---- What the texts need.

std::string EventOffer::GetAgendaTitle() const {
    return evt ? EventDAO::GetName(*evt) : "";
}

DAO::Link<const DAO::Network> EventOffer::Network() const {
    return data && data->Network > 0 ? NetworkDAO::GetNetwork(data->Network) : nullptr;
}

std::string EventOffer::KeyFor(std::string_view key) const {
    return platform::Join(key, Network() ? "_network" : "");
}

std::string EventOffer::DateOfEvent() const {
    return evt ? Clock::DateAndTime(evt->Day) : LocaleManager::getLiteral("event_in_the_past");
}

std::shared_ptr<platform::Picture> EventOffer::Sender() const {
    return Network() ? NetworkDAO::GetNetworkSprite(Network())
                     : AssetsLoader::Instance().GetImage("GUI/Histories", "imagen_encargo").sprite;
}
