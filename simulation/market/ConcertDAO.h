// Concerts: who plays what, how many come, and what it earns.
#pragma once
#include <array>
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"

namespace DAO {
struct Concert_data;
struct Event;
struct Instrument_data;
struct Music_song;
}  // namespace DAO
class VidstarController;
struct ConcertTakings;

class ConcertDAO {
public:
    ENUM_IN_CLASS(ConcertMark, int, F, E, D, C, B, A, S, SS)
    using Players = std::vector<platform::Ref<VidstarController>>;
    using Instruments = std::vector<const DAO::Instrument_data*>;
    using Ids = std::vector<std::int64_t>;  // -1 marks an empty place

    // By the hall: small, medium, large.
    static constexpr std::array<int, 3> concertMaxMembers{1, 2, 5}, concertSalaCapacity{50, 250, 2000},
        concertSalaPrice{300, 1500, 10000}, concertRecordPrice{50, 150, 250};
    static constexpr std::array<int, 5> concertDatesInDays{2, 4, 6, 8, 10};
    static constexpr std::size_t harborBowl = 2;  // the largest
    static constexpr std::size_t bandPlaces = 5;
    static constexpr std::int64_t byThePlayer = -1;     // as Id_organizer
    static constexpr float hallWasFree = -1;            // as Anticipated_price
    static constexpr std::int64_t firstHallEvent = 26;  // its row of Event_data
    static constexpr int createConcertFrequency = 7;    // days
    static constexpr std::array<int, 8> markMinScores{0,       3000000, 4000000, 5000000,
                                                      6000000, 7000000, 8000000, 9500000};

    static DAO::Link<DAO::Concert_data> GetConcertById(std::int64_t id);
    static DAO::Link<DAO::Concert_data> GetConcertData(const DAO::Event& event);
    static DAO::Link<DAO::Event> GetEvent(const DAO::Concert_data& concert);
    static std::size_t GetHall(const DAO::Event& event);
    static float GetHallCost(std::size_t hall, bool recorded);

    // ---- Making one. Both give the id of the new concert.
    static bool CanCreateConcert();
    static float GetTimeLeftNextConcert();    // days
    static float DayOfNext(float plannedOn);  // from when on another one can be planned
    static std::int64_t CreateConcertData(int minPlayers, std::int64_t song, int difficulty, bool recorded);
    static std::int64_t OrganizeConcert(int minPlayers, std::int64_t song, int difficulty, bool recorded);
    static void UpdateConcertData(DAO::Concert_data& concert, const Players& players,
                                  const Instruments& instruments, const DAO::Music_song* song);
    static void UpdateConcertData(DAO::Concert_data& concert, const Ids& players, const Ids& instruments,
                                  const DAO::Music_song* song);
    static void promoteConcert(DAO::Concert_data& concert);
    static float calculateMarketingPrice(const DAO::Concert_data& concert);
    static std::vector<float> GetConcertPrices();  // that a ticket can have

    // ---- The band.
    static Players GetConcertPlayers(const DAO::Concert_data& concert, bool mine = false);
    static Instruments GetConcertInstruments(const DAO::Concert_data& concert);
    static DAO::Link<DAO::Music_song> GetConcertSong(const DAO::Concert_data& concert);

    // ---- The result.
    static ConcertMark GetMarkOf(float points);
    static ConcertMark getConcertMark(const DAO::Concert_data* concert);
    static float GetShareOfSeatsTaken(const DAO::Concert_data& concert);
    static int GetAmountTicketsSold(const DAO::Concert_data& concert);  // at the door
    // With -1: those sold so far.
    static int GetAmountAnticipatedTicketsSold(const DAO::Concert_data& concert, int boxOfficeTickets);
    static float getTicketEarnings(const DAO::Concert_data& concert, int anticipated, int boxOffice);
    static float getMerchandisingEarnings(const DAO::Concert_data& concert, float ticketEarnings);
    static float getMoneySpent(const DAO::Concert_data& concert);
    static int getNewSubscriptors(const DAO::Concert_data& concert, int tickets);
    static ConcertTakings GetTakings(const DAO::Concert_data& concert);  // once it has its score
};
