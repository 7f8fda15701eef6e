// The calendar's rows: parties, fairs, concerts and everything else that one goes to.
#pragma once
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Event;
struct Event_data;
}  // namespace DAO

class EventDAO {
public:
    ENUM_IN_CLASS(EType, int, Disco, Cine, Feria1, Feria2, Feria3, Presentacion, Yate, JugarCasa, FiestaCasa,
                  Boda, Premio, Concierto1, Concierto2, Concierto3, Restaurante1, Restaurante2, Restaurante3,
                  Pasarela1, Pasarela2, Pasarela3, ModaStudio)
    using Events = std::vector<DAO::Event*>;

    static DAO::Link<const DAO::Event_data> GetEventData(std::int64_t id);
    static Events GetLastTenPastEvents();  // latest first
    static Events GetAllEventsByType(EType type);
    static DAO::Link<DAO::Event> AddWeddingEvent(std::int64_t vidstarId);  // none if one is booked already
};
