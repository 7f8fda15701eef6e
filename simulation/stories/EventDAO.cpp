#include "simulation/stories/EventDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Event_data.h"
#include "platform/core/Unbuilt.h"

EventDAO::Events EventDAO::GetAll() {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetEvent(std::int64_t id) {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetNext() {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetIntraDayNext() {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetLast() {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetEventByDay(int day) {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetEventByParam1(std::int64_t param1) {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetNoAssistedIncomingEvents() {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetAllIncomingEvents() {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetLastTenPastEvents() {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetPastEventsByDataId(std::int64_t dataId, int limit) {
    return UNBUILT;
}
EventDAO::Datas EventDAO::GetAllEventDatas() {
    return UNBUILT;
}
DAO::Link<const DAO::Event_data> EventDAO::GetEventData(std::int64_t id) {
    return DAO::DAOExcel::Event_data->getByid(id);
}
EventDAO::Datas EventDAO::GetEventsDataByType(EType type) {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetEventsByType(EType type) {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetAllEventsByType(EType type) {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetPastEventsByType(EType type) {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetLastEventByType(EType type) {
    return UNBUILT;
}
EventDAO::Event EventDAO::GetLastEventByTypeAndPlatform(EType type, std::int64_t id) {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetPastPasarelasCreatedByMe(float fromDate) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreatePresentation(std::int64_t id, float day, int whatToPresent,
                                             std::int64_t companyId) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateCinema(float day) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateDisco(float day) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateConcert(EType type, float day, bool withConcertData, std::int64_t companyId) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateDesafioCocina(EType type, float day, std::int64_t companyId) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateModaCatwalk(EType type, float day, std::int64_t companyId) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateModaStudio(EType type, float day, std::int64_t companyId,
                                           std::int64_t modaEventDataId) {
    return UNBUILT;
}
EventDAO::Event EventDAO::AddWeddingEvent(std::int64_t vidstarId) {
    return UNBUILT;
}
EventDAO::Event EventDAO::CreateEvent(const DAO::Event_data& eventData, float day, std::string_view name,
                                      std::int64_t cost) {
    return UNBUILT;
}
void EventDAO::SetHasPayed(std::int64_t eventId) {
    UNBUILT;
}
void EventDAO::SetDrescodeValues(DAO::Event& event, std::int64_t number, std::int64_t colorQuality,
                                 std::int64_t styleId) {
    UNBUILT;
}
