/*
 * Builds Story objects from design rows and saved rows, and carries them from offer through
 * acceptance to their end. One table ties each kind to its channel type, its constructor and its
 * check for new offers, and NewStory is where objects come into being. Every object is owned by
 * made_, while activeStories and oldStories hold plain pointers into it, so those lists must be
 * cleaned before their objects are freed. CheckStories announces what has ended and then drops it,
 * and ForgetWhatIsOver frees the objects later, on the daily update. InitFactory has to run first,
 * because the channel type decides which rows can become objects.
 */
#include "simulation/stories/StoryFactory.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Network.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/commissions/StoryMakeVideoCocina.h"
#include "simulation/stories/commissions/StoryMakeVideoCocinaOutside.h"
#include "simulation/stories/commissions/StoryMakeVideoGaming.h"
#include "simulation/stories/commissions/StoryMakeVideoModaSet.h"
#include "simulation/stories/commissions/StoryMakeVideoMusic.h"
#include "simulation/stories/commissions/StoryMakeVideoOutside.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/stories/offers/StoryEventCinemaParty.h"
#include "simulation/stories/offers/StoryEventConcert.h"
#include "simulation/stories/offers/StoryEventConcertPublico.h"
#include "simulation/stories/offers/StoryEventConsolePresentation.h"
#include "simulation/stories/offers/StoryEventDesafioCocina.h"
#include "simulation/stories/offers/StoryEventModastudio.h"
#include "simulation/stories/offers/StoryEventPresentation.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using StoryEvent = Story::StoryEvent;
using Bus = EventMessagingManager;

namespace {

// Ties a design name to the code for that kind. The functions are plain pointers, so that the
// whole table can be a compile-time constant.
struct Kind {
    EStoryType name;
    std::optional<ChannelType> channel;  // none: every channel has it
    std::unique_ptr<Story> (*make)();
    void (*checkCreate)(StoryEvent trigger, float currentDay);
};

// Fills a table row from a story class. The class needs a default constructor and a static
// CheckCreateNewEvent. The lambdas capture nothing, which is what lets them turn into function
// pointers.
template <class Class>
constexpr Kind KindOf(EStoryType name, std::optional<ChannelType> channel) {
    return {name, channel, [] { return std::unique_ptr<Story>(new Class()); },
            [](StoryEvent trigger, float currentDay) { Class::CheckCreateNewEvent(trigger, currentDay); }};
}

// New offers are made in this order.
constexpr Kind kinds[] = {
    KindOf<StoryEventCinemaParty>(EStoryType::EventCinemaParty, std::nullopt),
    KindOf<StoryEventPresentation>(EStoryType::EventPresentation, ChannelType::Gaming),
    KindOf<StoryEventConsolePresentation>(EStoryType::EventConsolePresentation, ChannelType::Gaming),
    KindOf<StoryMakeVideoGaming>(EStoryType::MakeVideoGaming, ChannelType::Gaming),
    KindOf<StoryMakeVideoOutside>(EStoryType::MakeVideoOutside, ChannelType::Gaming),
    KindOf<StoryMakeVideoModaSet>(EStoryType::MakeVideoModa, ChannelType::Moda),
    KindOf<StoryEventModastudio>(EStoryType::EventModaStudio, ChannelType::Moda),
    KindOf<StoryMakeVideoCocina>(EStoryType::MakeVideoCocina, ChannelType::Cocina),
    KindOf<StoryMakeVideoCocinaOutside>(EStoryType::MakeVideoCocinaOutside, ChannelType::Cocina),
    KindOf<StoryEventDesafioCocina>(EStoryType::DesafioCocina, ChannelType::Cocina),
    KindOf<StoryMakeVideoMusic>(EStoryType::MakeVideoMusic, ChannelType::Music),
    KindOf<StoryEventConcert>(EStoryType::ConcertTelonero, ChannelType::Music),
    KindOf<StoryEventConcertPublico>(EStoryType::ConcertPublico, ChannelType::Music),
};

constexpr float daysKeptOverdue = 7;  // a video that was published in time may still gain views
// Measured from Creation_date, with the limit itself counted as too old: on day 20 an offer from
// day 13 goes, and one from day 13.5 stays.
constexpr float daysOnBoard = 7;

bool Suits(const Kind& kind, ChannelType channel) {
    return !kind.channel || kind.channel == channel;
}

// A save without a channel counts as being in no network.
bool IsInNetwork() {
    const auto channel = ChannelDAO::getChannel();
    return channel && NetworkDAO::GetNetwork(*channel);
}

// Looks only at the number in the row, so it still holds when that network no longer exists. A
// story without a row is from nobody.
bool IsFromNetwork(const Story& story) {
    return story.data && story.data->Network > 0;
}

}  // namespace

// ---- Loading

void StoryFactory::InitFactory(ChannelType type) {
    // Set this before LoadStories, because NewStory compares each kind with it. The two lists are
    // emptied before made_, so that they never point to freed stories.
    channelType = type;
    activeStories.clear();
    oldStories.clear();
    made_.clear();
    hasOldInited = false;
    // Delete open requests that people made at an event, because the player can accept them only there.
    DAOExcel::Story->DeleteData([](const DAO::Story& row) {
        // Three sorts of unanswered rows survive: those that were asked at home, which AskAgain
        // needs; those from a network, which stand on the board; and events, which aren't
        // commissions.
        return !row.Started && !row.Complete && !row.Asked && row.Network <= 0 && StoryDAO::IsCommission(row);
    });
    LoadStories();
}

// Makes a new object for each wanted row, in order of age. A row whose design is gone or belongs
// to another channel type is passed over but stays in the table. Nothing here looks for an object
// that already exists for the row, so callers must filter those out or clear their list first.
std::vector<Story*> StoryFactory::Rebuild(const std::function<bool(const DAO::Story&)>& wanted) {
    std::vector<Story*> stories;
    for (DAO::Story* row : DAO::InOrderOfAge(*DAOExcel::Story, wanted))
        if (Story* story = NewStory(DAOExcel::Story_data->getByid(row->Type))) {
            story->LoadStory(*row);
            stories.push_back(story);
        }
    return stories;
}

void StoryFactory::LoadStories() {
    // Without a scene hasInited keeps its value, so the stories don't count as loaded.
    if (!Game::instance) return;
    // On day 30, for example, accepted stories with a deadline of day 23 or later are loaded, and
    // older ones are left in the table.
    const float oldest = Engine::Get()->current_day - daysKeptOverdue;
    activeStories = Rebuild([oldest](const DAO::Story& row) {
        return row.Started == 1 && row.Complete == 0 && row.Finish_date >= oldest;
    });
    hasInited = true;
}

void StoryFactory::LoadOldStories() {
    oldStories = Rebuild([](const DAO::Story& row) { return row.Complete == 1; });
    hasOldInited = true;
}

// Frees the objects that nobody needs any more. oldStories is emptied first, because its stories
// are complete and are freed below; hasOldInited then makes the next reader load them again.
void StoryFactory::ForgetWhatIsOver() {
    oldStories.clear();
    hasOldInited = false;
    std::erase_if(made_, [this](const std::unique_ptr<Story>& story) {
        // An accepted story stays whatever its state. Of the others, only an open offer stays that
        // has a row, isn't active and comes from no network; a network offer can be built again
        // from its row.
        if (std::ranges::count(activeStories, story.get())) return false;
        return !story->data || story->active || story->data->Complete || IsFromNetwork(*story);
    });
}

// ---- Offers

Story* StoryFactory::NewStory(const DAO::Story_data* design) {
    if (!design) return nullptr;
    for (const Kind& kind : kinds)
        if (design->Name == platform::NameOf(kind.name) && Suits(kind, channelType))
            return made_.emplace_back(kind.make()).get();
    return nullptr;
}

Story* StoryFactory::createStory(const DAO::Story_data& story_type, float duration,
                                 VidstarController* forcedVidstar, bool cheatMode) {
    Story* const story = NewStory(&story_type);
    if (!story) return nullptr;
    // CreateStory may find nothing that suits and leave the story without a row. The caller then
    // gets null, and the empty object waits in made_ for ForgetWhatIsOver.
    story->CreateStory(story_type, duration, forcedVidstar, cheatMode);
    // The new offer may have put the board over its limit, so trim it before the screens are told
    // to refresh.
    CheckMaxNetworkStories();
    Bus::TriggerEvent(EventStoryRefresh());
    return story->data ? story : nullptr;
}

// Differs from createStory in that the row already exists. It is attached before CreateStory runs,
// so that the story starts from the offer that the player picked.
Story* StoryFactory::createNetworkStory(DAO::Story& row, float duration) {
    const auto design = DAOExcel::Story_data->getByid(row.Type);
    Story* const story = NewStory(design);
    // This also covers a missing design, for which NewStory gives null, so the design can be used
    // below.
    if (!story) return nullptr;
    story->data = &row;
    story->CreateStory(*design, duration, nullptr, false);
    return story;
}

// The story must have its row by now. Accepting twice does no harm to the list, and the refresh
// comes last, so that listeners already find the story in it.
void StoryFactory::AcceptStory(Story& story) {
    story.data->Started = 1;
    story.data->Save();
    if (!std::ranges::count(activeStories, &story)) activeStories.push_back(&story);
    Bus::TriggerEvent(EventStoryRefresh());
}

void StoryFactory::AskAgain() {
    // Compares addresses of rows, not ids. A row that already has an object in made_ is skipped,
    // or else the same question would be put twice.
    const auto isAskedHere = [this](const DAO::Story& row) {  // in this scene
        return std::ranges::any_of(made_, [&](const auto& story) { return story->data == &row; });
    };
    for (Story* offer : Rebuild([&](const DAO::Story& row) {
             return row.Asked && !row.Started && !row.Complete && !isAskedHere(row);
         })) {
        // Clear the flag before the question is put, so that the rebuilt offer starts out as not
        // active.
        offer->active = false;
        offer->PutToPlayer();
    }
}

void StoryFactory::CheckCreateStories(StoryEvent trigger) {
    // Clean up before the early returns, so that it also happens on days when no offer can be
    // made.
    if (trigger == StoryEvent::DailyUpdate) ForgetWhatIsOver();
    if (!Game::instance || Game::instance->loading) return;
    const Engine& engine = *Engine::Get();
    if (!engine.narrativa->CanAccessEncargos()) return;
    // Each class decides for itself whether the trigger and the day call for a new offer. Kinds of
    // other channel types aren't even asked.
    for (const Kind& kind : kinds)
        if (Suits(kind, channelType)) kind.checkCreate(trigger, engine.current_day);
}

// An empty `wanted` lets every design through, even one whose name is no EStoryType. With
// Can_repeat at 1 a design can always come; at 0 it can come only while the save has no row of
// that type; with another value it never comes.
std::vector<const DAO::Story_data*> StoryFactory::GetAllStoriesOfType(
    std::span<const EStoryType> wanted) const {
    return DAOExcel::Story_data->FillData([wanted](const DAO::Story_data& design) {
        const auto kind = platform::FromName<EStoryType>(design.Name);
        if (!wanted.empty() && !(kind && std::ranges::count(wanted, *kind))) return false;
        return design.Can_repeat == 1 || (design.Can_repeat == 0 && !DAOExcel::Story->getByType(design.Id));
    });
}

// ---- Checking and ending accepted stories

bool StoryFactory::HasEnded(Story& story, StoryEvent trigger, const Reference& reference) {
    if (trigger == StoryEvent::VideoHourlyUpdate && !dynamic_cast<VideoCommission*>(&story)) return false;
    return story.CheckCompleteStory(trigger, reference);
}

// Call this before Drop, because the brief and the result are read from the story while it still
// has its row.
void StoryFactory::AnnounceEnd(Story& story) {
    if (!story.data) return;
    Bus::TriggerEvent(EventStoryEnded(story.data->Id));
    Ui::ShowMissionComplete(story.GetBrief(), story.IsSuccess(), {}, "_mission_completed");
}

// Takes ended stories off the active list. The objects themselves live on in made_, so OnDropped
// can still be called after the removal.
void StoryFactory::Drop(const std::vector<Story*>& ended) {
    for (Story* story : ended) {
        // Do this before the row is deleted, because the row says which video is meant.
        if (const auto* const request = dynamic_cast<VideoCommission*>(story)) request->DropWaitingVideo();
        // Only an incomplete row is deleted. A completed one stays in the table, where
        // LoadOldStories finds it.
        if (story->data && story->data->Complete == 0) story->data->Delete();
        std::erase(activeStories, story);
        story->OnDropped();
    }
    if (ended.empty()) return;
    // The finished stories may have grown, so they must be read again. When nothing has ended,
    // neither this nor the refresh is needed.
    hasOldInited = false;
    Bus::TriggerEvent(EventStoryRefresh());
}

// Stories normally end only while the player is at home. `force` ends those of a network anywhere,
// whether or not they are fulfilled, but at home their own check still runs first. Dropping waits
// until the loop is over, so that all the announcements come before the first row is deleted.
void StoryFactory::CheckStories(StoryEvent trigger, const Reference& reference, bool force) {
    const bool isAtHome = Loader::IsInHouse();
    std::vector<Story*> ended;
    for (Story* story : std::vector(activeStories))  // a copy, because the end of a story may add another one
        if ((isAtHome && HasEnded(*story, trigger, reference)) || (force && IsFromNetwork(*story))) {
            AnnounceEnd(*story);
            ended.push_back(story);
        }
    Drop(ended);
}

// Knows accepted stories only: for an open offer or a finished story the answer is null. Ids are
// compared, so a copy of the row would do as well.
Story* StoryFactory::GetStory(const DAO::Story& row) const {
    for (Story* story : activeStories)
        if (story->data && story->data->Id == row.Id) return story;
    return nullptr;
}

std::vector<VideoCommission*> StoryFactory::GetActiveStoiesyWithEntity(std::int64_t id) const {
    std::vector<VideoCommission*> found;
    for (Story* story : activeStories)
        if (auto* request = dynamic_cast<VideoCommission*>(story);
            request && request->data && request->data->Param1 == id && request->data->Complete == 0 &&
            !request->FindPublished() && !request->IsToPublish())
            found.push_back(request);
    return found;
}

void StoryFactory::RemoveCollaboratorFromStories(std::int64_t vidstarId) {
    // Goes through the table and not just activeStories, because offers and finished stories can
    // name the vidstar too. An accepted story is told through AssignStory; the others have just
    // their row changed.
    for (DAO::Story* row : DAOExcel::Story->fill()) {
        if (row->Id_colaborator != vidstarId) continue;
        if (Story* const story = GetStory(*row))
            story->AssignStory(0);
        else
            row->Id_colaborator = 0;  // the request is over
    }
}

// ---- The board of the video network

StoryFactory::Rows StoryFactory::GetPendingNetworkStories() const {
    if (!IsInNetwork()) return {};
    return DAO::InOrderOfAge(*DAOExcel::Story, [](const DAO::Story& row) {
        return !row.Started && !row.Complete && row.Network > 0 &&
               StoryDAO::KindOf(row) != EStoryType::EventCinemaParty;
    });
}

int StoryFactory::GetPendingNetworkStoriesCount() const {
    return int(GetPendingNetworkStories().size());
}

void StoryFactory::CheckMaxNetworkStories() {
    // Outside a network there is no board to trim, so all its open offers go. Accepted ones stay,
    // because nothing is forced.
    if (!IsInNetwork()) return RemovePendingNetworkStories(false);
    std::int64_t roomForCommissions = DAOExcel::Game_balance->boardquest_order_max->Value,
                 roomForEvents = DAOExcel::Game_balance->boardquest_event_max->Value;
    const float stale = Engine::Get()->current_day - daysOnBoard;
    Rows newestFirst = GetPendingNetworkStories();
    // Rows that come later in the loop are the ones that lose their place, so the newest must come
    // first.
    std::ranges::reverse(newestFirst);
    for (DAO::Story* row : newestFirst) {
        std::int64_t& room = StoryDAO::IsCommission(*row) ? roomForCommissions : roomForEvents;
        // With room for 3, the counter goes 2, 1, 0 and the fourth row brings it to -1 and is
        // deleted. Commissions and events are counted apart, so many of one sort can't push out
        // the other.
        if (--room < 0 || row->Creation_date <= stale) row->Delete();
    }
}

// The order matters: first end the accepted stories, then take old ones off the list while their
// rows can still be read, and only then delete the rows. Rows of stories that are still active are
// kept, which without `force` lets the player finish what was accepted.
void StoryFactory::RemovePendingNetworkStories(bool force) {
    CheckStories(StoryEvent::GameStart, {}, force);
    std::erase_if(oldStories, [](const Story* story) { return IsFromNetwork(*story); });
    DAOExcel::Story->DeleteData([this](const DAO::Story& row) { return row.Network > 0 && !GetStory(row); });
    if (force) Bus::TriggerEvent(EventStoryRefresh());  // the board is empty now
}

// ---- The events that offers lead to

DAO::Link<DAO::Event> StoryFactory::CreateReferenceEvent(EventDAO::EType type, float day,
                                                         std::string_view friendsString, std::int64_t refId,
                                                         bool isGame, std::int64_t companyId) {
    using EType = EventDAO::EType;
    DAO::Link<DAO::Event> event;
    // For the creators that don't take refId: notes on the event what it is about. It does nothing
    // if no event was made.
    const auto refer = [&](bool isPlayed) {
        if (!event) return;
        event->Param1 = refId;
        event->Is_game = isPlayed;
    };
    bool isPaid = true;
    switch (type) {
        case EType::Disco:
            event = EventDAO::CreateDisco(day);
            break;
        case EType::Cine:
            event = EventDAO::CreateCinema(day);
            break;
        case EType::Presentacion:
            event = EventDAO::CreatePresentation(refId, day, isGame, companyId);
            break;
        case EType::Concierto1:
        case EType::Concierto2:
        case EType::Concierto3:
            event = EventDAO::CreateConcert(type, day, false, companyId);
            refer(isGame);
            break;
        case EType::Restaurante1:
        case EType::Restaurante2:
        case EType::Restaurante3:
            event = EventDAO::CreateDesafioCocina(type, day, companyId);
            // A challenge is always marked as played, whatever the caller passed in isGame, and is
            // the one sort of event that is booked as not paid.
            refer(true);
            isPaid = false;
            break;
        case EType::Pasarela1:
            event = EventDAO::CreateModaCatwalk(type, day, companyId);
            refer(isGame);
            break;
        case EType::ModaStudio:
            event = EventDAO::CreateModaStudio(type, day, companyId, refId);
            break;
        default:
            platform::LogError("No offer leads to an event of the kind ", platform::NameOf(type));
    }
    // Null reaches the caller if the kind is unknown or the creator made no event. Nothing has
    // been booked by then.
    if (!event) return nullptr;
    // Begin at once, because the friend wants to go out now.
    if (type == EType::Disco || type == EType::Cine) event->Day = day + .01f;
    event->Friends_ids = friendsString;
    Engine::Get()->events->AddIncomingEvent(event);
    event->Payed = isPaid;
    // Save last, so that the friends, the day and the payment are all written.
    event->Save();
    return event;
}
