// The calendar's rows: parties, fairs, concerts and everything else that one goes to. Only events of this
// save count.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Event;
struct Event_data;
}  // namespace DAO

namespace platform {
class Picture;
}

class EventDAO {
public:
    ENUM_IN_CLASS(EType, int, Disco, Cine, Feria1, Feria2, Feria3, Presentacion, Yate, JugarCasa, FiestaCasa,
                  Boda, Premio, Concierto1, Concierto2, Concierto3, Restaurante1, Restaurante2, Restaurante3,
                  Pasarela1, Pasarela2, Pasarela3, ModaStudio)
    static constexpr bool IsFair(EType type) { return type >= EType::Feria1 && type <= EType::Feria3; }
    static constexpr bool IsConcert(EType type) {
        return type >= EType::Concierto1 && type <= EType::Concierto3;
    }
    static constexpr bool IsRestaurant(EType type) {
        return type >= EType::Restaurante1 && type <= EType::Restaurante3;
    }
    static constexpr bool IsCatwalk(EType type) {
        return type >= EType::Pasarela1 && type <= EType::Pasarela3;
    }
    static constexpr bool IsShow(EType type) {  // that somebody gives before guests
        return IsConcert(type) || IsRestaurant(type) || IsCatwalk(type);
    }

    static constexpr bool IsAtHome(EType type) {
        return type == EType::JugarCasa || type == EType::FiestaCasa;
    }

    using Events = std::vector<DAO::Event*>;
    using Event = DAO::Link<DAO::Event>;
    using Datas = std::vector<const DAO::Event_data*>;

    static Events GetAll();  // of all saves
    static Event GetEvent(std::int64_t id);
    static Event GetNext();  // today's too
    static Event GetEventByDay(int day);
    static Event GetEventByParam1(std::int64_t param1);
    static Events GetNoAssistedIncomingEvents();  // soonest first, with those that one can still go to
    static Events GetAllIncomingEvents();
    static Events GetLastTenPastEvents();  // latest first
    static Events GetPastEventsByDataId(std::int64_t dataId, int limit);

    static Datas GetAllEventDatas();
    static DAO::Link<const DAO::Event_data> GetEventData(std::int64_t id);
    static DAO::Link<const DAO::Event_data> GetInvitation(EType type);  // the kind that friends ask one to
    static EType GetType(const DAO::Event& event);
    // A day after it began; but what is paid waits longer for who was out, or had closed the game there.
    static bool IsTooLate(const DAO::Event& event);
    static bool IsPlayersShow(const DAO::Event& event);  // at a concert one may also just listen
    static Datas GetEventsDataByType(EType type);        // that the player's level allows
    // When such an event begins on that day: discos at night, fairs in the morning. Too late today: tomorrow.
    static float AtItsHour(const DAO::Event_data& kind, float day);
    static float AtItsHour(EType type, float day);

    static Events GetEventsByType(EType type);  // to come, latest first
    static Events GetAllEventsByType(EType type);
    static Events GetPastPasarelasCreatedByMe(float fromDate);

    // ---- New events at their hour of that day, already saved; none if the calendar has no such kind.
    static Event CreatePresentation(std::int64_t id, float day, int whatToPresent, std::int64_t companyId);
    static Event CreateCinema(float day);
    static Event CreateDisco(float day);
    static Event CreateConcert(EType type, float day, bool withConcertData, std::int64_t companyId);
    static Event CreateDesafioCocina(EType type, float day, std::int64_t companyId);
    static Event CreateModaCatwalk(EType type, float day, std::int64_t companyId);
    static Event CreateModaStudio(EType type, float day, std::int64_t companyId,
                                  std::int64_t modaEventDataId);
    static Event AddWeddingEvent(std::int64_t vidstarId);  // none if one is booked already
    static Event CreateEvent(const DAO::Event_data& eventData, float day, std::string_view name,
                             std::int64_t cost);

    static std::string DrawName(const DAO::Event_data& kind);  // one of its names, as the player reads it
    static std::string GetName(const DAO::Event& event);
    static std::string GetDuration(const DAO::Event& event);  // as the player reads it
    static std::shared_ptr<platform::Picture> GetPicture(const DAO::Event& event);
    static void SetHasPayed(std::int64_t eventId);
    static void SetDrescodeValues(DAO::Event& event, std::int64_t number, std::int64_t colorQuality,
                                  std::int64_t styleId);  // doesn't save
    static bool AsksForColor(const DAO::Event& event);
};
