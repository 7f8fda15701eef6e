// What brands write on the wall every day.
#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Company_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Socialmedia_publication_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/PostPlan.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using platform::Join;
using platform::Random;

namespace {

PostPlan BrandPlan(std::string_view key) {
    return PostPlan::Of("brand", key, {10, 10, 10});
}

const std::string& PlayersName() {
    return Engine::Get()->vidstar->name();
}

std::string ResultText(const DAO::Event& event, bool isGood) {
    return LocaleManager::getLiteral(
        Numbered(isGood ? "social_brand_event_result_good_" : "social_brand_event_result_bad_", 5), "name",
        PlayersName(), "event", EventDAO::GetName(event));
}

// Returns the first row with a launch date between these two days.
template <class Row>
const Row* Launched(const auto& store, float from, float to) {
    for (const Row* row : store.fill())
        if (row->Launch_date >= from && row->Launch_date <= to) return row;
    return nullptr;
}

// Lets brands post about something that has just come out, and about something that comes out in a week.
template <class Row, class Labels>
void TellOfLaunches(SocialNetworkDAO& wall, const auto& store, std::int64_t Row::* company,
                    std::string_view word, Labels&& labels) {
    const float today = Engine::Get()->current_day;
    const auto tell = [&](std::string_view key, float from, float to) {
        const PostPlan plan = BrandPlan(key);
        const Row* row = Launched<Row>(store, from, to);
        if (!row || plan.posts < 1) return;
        wall.CreateNewRowCompany(
            row->*company,
            LocaleManager::getLiteral(Numbered(Join(key, "_", word, "_"), plan.texts), labels(*row)),
            plan.weight, Socialmedia_Type::brand);
    };
    tell("social_brand_available_reminder", today - 1, today);
    tell("social_brand_available_release", today + 6, today + 7);
}

// Returns the next entries of the agenda without the past ones, which `GetNextTen` also lists.
std::vector<DAO::Agenda*> StillAhead(float from) {
    const auto engine = Engine::Get();
    std::vector<DAO::Agenda*> entries = engine->agendaDAO->GetNextTen(from);
    std::erase_if(entries, [&](const DAO::Agenda* entry) { return entry->Day <= engine->current_day; });
    return entries;
}

const DAO::Event_data* KindOf(const DAO::Event& event) {
    return DAOExcel::Event_data->getByid(event.Id_event);
}

// Whether the player has paid for this event but hasn't been there yet. False if the event was cancelled,
// and from a day after its date.
bool IsPlayerStillGoing(const DAO::Event& event) {
    return event.Payed && !event.Assisted && !event.Canceled && event.Day > Engine::Get()->current_day - 1;
}

// Returns the company that posts about an event. If the player gives a show without a company, one is
// chosen by the show's id.
std::int64_t CompanyAt(const DAO::Event& event) {
    if (event.Id_company > 0 || !EventDAO::IsPlayersShow(event)) return event.Id_company;
    std::vector<std::int64_t> guests;
    for (const DAO::Company_data* company : DAOExcel::Company_data->fill())
        if (company->Channel_type == int(Engine::GetChannelType())) guests.push_back(company->Id);
    return guests.empty() ? 0 : guests[std::size_t(event.Id) % guests.size()];
}

// Calls `tell` for each of the agenda's next events that is paid for or free.
template <class Tell>
void ForEachComingEvent(Tell&& tell) {
    const auto engine = Engine::Get();
    for (const DAO::Agenda* entry : StillAhead(engine->current_day))
        if (DAO::Event* event = engine->agendaDAO->EventOf(*entry);
            event && (event->Payed || event->Cost == 0))
            tell(*entry, *event);
}

constexpr int announced = -1;  // `Tweeted` of an event that was announced; 1: no more posts about it

}  // namespace

void SocialNetworkDAO::DaylyUpdate() {
    --days_to_refresh_destacados;
    // Work out the days until the networks' next posts from the date, so that a loaded game keeps the rhythm.
    const int rhythm = std::max(int(DAOExcel::Game_balance->socialmedia_hourly_time->Value), 0) + 1;
    const int dayOfRhythm = (int(engineRef.current_day) + rhythm - 1) % rhythm;
    days_to_refresh_networksPips = dayOfRhythm == 0 ? -1 : rhythm - dayOfRhythm - 1;
    const DAO::Channel* channel = ChannelDAO::getChannel();
    if (!channel) return;
    tweetBrand(ChannelType(channel->Type));
    tweetInfluencers(ChannelType(channel->Type));
    tweetInfluencers(ChannelType(channel->Type));
    tweetFans();
    if (days_to_refresh_networksPips < 0) tweetNetwork();
    tweetLore();
}

// ---- Brands.

bool SocialNetworkDAO::tweetBrand(ChannelType type) {
    switch (type) {
        case ChannelType::Gaming:
            return gamingTweetPublish();
        case ChannelType::Moda:
            return modaTweetPublish();
        case ChannelType::Cocina:
            return cookingTweetPublish();
        case ChannelType::Music:
            return musicTweetPublish();
        default:
            return false;
    }
}

void SocialNetworkDAO::createGamingTweet(const DAO::Agenda& entry, std::string_view textKey,
                                         std::int64_t weight) {
    if (entry.Type != int(AgendaDAORowType::release_game)) return;
    const auto id = platform::ToWhole(entry.Extra_data);
    const DAO::Event* event = id ? DAOExcel::Event->getByid(*id) : nullptr;
    if (event)
        CreateNewRowCompany(event->Id_company,
                            LocaleManager::getLiteral(textKey, "event", EventDAO::GetName(*event)), weight,
                            Socialmedia_Type::brand);
}

void SocialNetworkDAO::createTweet(DAO::Event& event, const std::string& text, std::int64_t weight) {
    if (event.Tweeted > 0) return;
    CreateNewRowCompany(CompanyAt(event), text, weight, Socialmedia_Type::brand);
    event.Tweeted = 1;
}

bool SocialNetworkDAO::gamingTweetPublish() {
    TellOfLaunches<DAO::Gaming_game>(
        *this, *DAOExcel::Gaming_game, &DAO::Gaming_game::Id_company, "gaming",
        [](const DAO::Gaming_game& game) {
            return LocaleManager::Labels{
                {"console_name", GamingGameLibraryDAO::getConsoleFullName(
                                     GamingPlatformDAO::GetConsoleEnumName(game.Id_platform))},
                {"game", game.Name},
                {"days", "7"}};
        });
    const std::int64_t alert = BrandPlan("social_brand_event_alert").weight,
                       fresh = BrandPlan("social_brand_event_new").weight;
    for (const DAO::Agenda* entry : StillAhead(engineRef.current_day))
        createGamingTweet(*entry, Numbered("social_brand_event_alert_gaming_", 5), alert);
    for (const DAO::Agenda* entry : StillAhead(engineRef.current_day - 7))
        createGamingTweet(*entry, Numbered("social_brand_event_new_", 5), fresh);
    const std::int64_t result = BrandPlan("social_brand_event_result_good").weight;
    for (DAO::Event* event : EventDAO::GetLastTenPastEvents())
        if (event->Assisted && event->Id_company)
            createTweet(*event, ResultText(*event, event->Dress_score >= 1), result);
        else if (!IsPlayerStillGoing(*event))
            createTweet(*event,
                        LocaleManager::getLiteral(Numbered("social_brand_event_new_gaming_", 5), "event",
                                                  EventDAO::GetName(*event)),
                        fresh);
    return true;
}

bool SocialNetworkDAO::musicTweetPublish() {
    TellOfLaunches<DAO::Music_song>(
        *this, *DAOExcel::Music_song, &DAO::Music_song::Id_company_discografica, "music",
        [](const DAO::Music_song& song) {
            return LocaleManager::Labels{
                {"song", song.Name},
                {"company_name", CompanyDAO::GetCompanyName(song.Id_company_discografica)},
                {"days", "7"}};
        });
    ForEachComingEvent([&](const DAO::Agenda&, DAO::Event& event) {
        if (event.Tweeted) return;
        createTweet(event,
                    LocaleManager::getLiteral(Numbered("social_brand_event_alert_music_", 5), "event",
                                              EventDAO::GetName(event)),
                    BrandPlan("social_brand_event_alert").weight);
        event.Tweeted = announced;
    });
    for (DAO::Event* event : EventDAO::GetLastTenPastEvents()) {
        if (!event->Assisted || !EventDAO::IsPlayersShow(*event))
            continue;  // brands tell how an evening went only if the player gave it
        createTweet(*event, ResultText(*event, OwnEvening::WentWell(*event)),
                    BrandPlan("social_brand_event_result_good").weight);
    }
    return true;
}

bool SocialNetworkDAO::cookingTweetPublish() {
    ForEachComingEvent([&](const DAO::Agenda& entry, const DAO::Event&) {
        createGamingTweet(entry, Numbered("social_brand_event_alert_cooking_", 5),
                          BrandPlan("social_brand_event_alert").weight);
    });
    for (DAO::Event* event : EventDAO::GetLastTenPastEvents()) {
        if (!event->Assisted || !EventDAO::IsPlayersShow(*event)) continue;
        if (!DesafioDAO::GetDesafioData(*event)) continue;
        createTweet(*event, ResultText(*event, OwnEvening::WentWell(*event)),
                    BrandPlan("social_brand_event_result_good").weight);
    }
    return true;
}

bool SocialNetworkDAO::modaTweetPublish() {
    ForEachComingEvent([&](const DAO::Agenda& entry, const DAO::Event&) {
        createGamingTweet(entry, Numbered("social_brand_event_alert_moda_", 5),
                          BrandPlan("social_brand_event_alert").weight);
    });
    for (DAO::Event* event : EventDAO::GetLastTenPastEvents()) {
        const DAO::Event_data* kind = KindOf(*event);
        if (!kind || event->Tweeted || !event->Assisted) continue;
        const std::int64_t weight = BrandPlan("social_brand_event_result_good").weight;
        if (kind->Type >= int(EventDAO::EType::Pasarela1) && kind->Type <= int(EventDAO::EType::Pasarela3)) {
            if (ModaCatwalkDAO::GetCatwalkData(*event))
                createTweet(*event, ResultText(*event, OwnEvening::WentWell(*event)), weight);
            else
                platform::LogWarning("No catwalk data can be found");
        } else if (kind->Type == int(EventDAO::EType::ModaStudio)) {
            createTweet(*event, ResultText(*event, event->Dress_score >= 1), weight);
        }
    }
    return true;
}
