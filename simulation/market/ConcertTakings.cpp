// How good a concert was, how many people came, and what it earns. See ConcertDAO.h.
#include "simulation/market/ConcertTakings.h"

#include <cmath>

#include "data/tables/Channel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Music_song.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/EveningPay.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Concert_data;

namespace {

constexpr float fairPrice = 12,  // at this price, half a hall pays its rent
    regulars = 12,               // people who come without being fans
    fansWhoCome = .0016f,        // the share of subscribers who come
    promotionBrings = 1.3f,      // times as many people
    soldAhead = .6f;             // the share of tickets that is sold before the day

constexpr std::array marketingPerLevel{5, 10, 20};                       // by hall
constexpr std::array merchandisingPercent{0, 2, 5, 10, 15, 22, 30, 45};  // by mark
constexpr std::array subscribersPerTicket{0, 1, 2, 4, 6, 9, 13, 20};     // by mark
constexpr int mostSubscribers = 100000;

std::size_t HallOf(const Concert_data& concert) {
    const auto event = ConcertDAO::GetEvent(concert);
    return event ? ConcertDAO::GetHall(*event) : 0;
}

// A factor for the audience, from 0.8 to 1.2: the better the instruments suit the song, the higher it is.
float InstrumentsFactor(const Concert_data& concert) {
    constexpr float best = 5;
    const auto song = ConcertDAO::GetConcertSong(concert);
    const ConcertDAO::Instruments instruments = ConcertDAO::GetConcertInstruments(concert);
    if (!song || instruments.empty()) return 1;
    float sum = 0;
    for (const auto* instrument : instruments)
        sum += float(InstrumentDAO::GetGenreAdecuation(*instrument, song->Id_genre));
    return .8f + .4f * sum / best / float(instruments.size());
}

int Audience(const Concert_data& concert) {
    const auto event = ConcertDAO::GetEvent(concert);
    if (!event) return 0;
    const std::size_t hall = ConcertDAO::GetHall(*event);
    const auto fans = float(concert.Init_subscribers > 0 ? concert.Init_subscribers
                                                         : ChannelDAO::getChannel()->Subscribers);
    const float price = std::min(1.8f, std::pow(fairPrice / std::max(1.f, float(event->Cost)), 1.3f));
    const float band =
        .7f + .3f * std::min(1.f, float(concert.Min_players) / float(ConcertDAO::concertMaxMembers[hall]));
    const float wanting = (regulars + fans * fansWhoCome) * price * band * InstrumentsFactor(concert) *
                          (concert.Marketing_type != 0 ? promotionBrings : 1);
    return int(std::min(wanting, float(ConcertDAO::concertSalaCapacity[hall])));
}

}  // namespace

// Finds the event of a concert. `Param1` is a concert's id only for events in concert halls.
DAO::Link<DAO::Event> ConcertDAO::GetEvent(const Concert_data& concert) {
    for (DAO::Event* event : EventDAO::GetAll())
        if (event->Param1 == std::int64_t(concert.Id) && event->Id_event >= firstHallEvent &&
            event->Id_event < firstHallEvent + std::ssize(concertSalaPrice))
            return event;
    return nullptr;
}

std::size_t ConcertDAO::GetHall(const DAO::Event& event) {
    return std::size_t(
        std::clamp<std::int64_t>(event.Id_event - firstHallEvent, 0, std::ssize(concertSalaPrice) - 1));
}

// ---- Marks.

ConcertDAO::ConcertMark ConcertDAO::GetMarkOf(float points) {
    const auto above = std::ranges::upper_bound(markMinScores, int(points));
    return ConcertMark(std::max<std::ptrdiff_t>(0, above - markMinScores.begin() - 1));
}
ConcertDAO::ConcertMark ConcertDAO::getConcertMark(const Concert_data* concert) {
    return concert ? GetMarkOf(concert->Score) : ConcertMark::C;
}

// ---- Tickets.

float ConcertDAO::GetShareOfSeatsTaken(const Concert_data& concert) {
    return float(Audience(concert)) / float(concertSalaCapacity[HallOf(concert)]);
}

int ConcertDAO::GetAmountTicketsSold(const Concert_data& concert) {
    const int audience = Audience(concert);
    return audience - int(float(audience) * soldAhead);
}

int ConcertDAO::GetAmountAnticipatedTicketsSold(const Concert_data& concert, int boxOfficeTickets) {
    if (boxOfficeTickets >= 0) return std::max(0, Audience(concert) - boxOfficeTickets);
    const auto event = GetEvent(concert);
    const float days = event ? event->Day - concert.Creation_date : 0;
    const float passed =
        days > 0 ? std::clamp((Engine::Get()->current_day - concert.Creation_date) / days, 0.f, 1.f) : 1;
    return int(float(Audience(concert)) * soldAhead * passed);
}

// ---- Money and subscribers.

float ConcertDAO::getTicketEarnings(const Concert_data& concert, int anticipated, int boxOffice) {
    const auto event = GetEvent(concert);
    return event ? float(event->Cost * (anticipated + boxOffice)) : 0;
}

float ConcertDAO::getMerchandisingEarnings(const Concert_data& concert, float ticketEarnings) {
    return std::trunc(ticketEarnings * float(merchandisingPercent[std::size_t(getConcertMark(&concert))]) /
                      100);
}

float ConcertDAO::calculateMarketingPrice(const Concert_data& concert) {
    return float(Engine::Get()->vidstar->GetLevel() * marketingPerLevel[HallOf(concert)]);
}

float ConcertDAO::GetHallCost(std::size_t hall, bool recorded) {
    return float(concertSalaPrice[hall] + (recorded ? concertRecordPrice[hall] : 0));
}

float ConcertDAO::getMoneySpent(const Concert_data& concert) {
    if (concert.Id_organizer != byThePlayer) return 0;
    const bool wasFree = concert.Anticipated_price == hallWasFree;
    return (wasFree ? 0 : GetHallCost(HallOf(concert), concert.Recorded == 1)) +
           (concert.Marketing_type != 0 ? calculateMarketingPrice(concert) : 0);
}

int ConcertDAO::getNewSubscriptors(const Concert_data& concert, int tickets) {
    const int each = subscribersPerTicket[std::size_t(getConcertMark(&concert))];
    return std::min(tickets * each * int(2 + concert.Difficulty) / 2, mostSubscribers);
}

// ---- All of it.

ConcertTakings ConcertDAO::GetTakings(const Concert_data& concert) {
    ConcertTakings takings{.atDoor = GetAmountTicketsSold(concert), .spent = getMoneySpent(concert)};
    takings.ahead = GetAmountAnticipatedTicketsSold(concert, takings.atDoor);
    takings.tickets = getTicketEarnings(concert, takings.ahead, takings.atDoor);
    takings.merchandising = getMerchandisingEarnings(concert, takings.tickets);
    takings.subscribers = getNewSubscriptors(concert, takings.atDoor + takings.ahead);
    return takings;
}

// `spent` isn't subtracted, because the hall was paid when it was booked.
EveningPay ConcertTakings::Pay() const {
    return {.money = std::trunc(tickets + merchandising), .subscribers = subscribers, .liftsMood = true};
}
