#include "simulation/market/ConcertDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<DAO::Concert_data> ConcertDAO::GetConcertById(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<DAO::Concert_data> ConcertDAO::GetConcertData(const DAO::Event& event) {
    return UNBUILT;
}
bool ConcertDAO::CanCreateConcert() {
    return UNBUILT;
}
float ConcertDAO::GetTimeLeftNextConcert() {
    return UNBUILT;
}
std::int64_t ConcertDAO::CreateConcertData(const DAO::Event& event, int minPlayers, std::int64_t song,
                                           int difficulty, bool recorded) {
    return UNBUILT;
}
std::int64_t ConcertDAO::OrganizeConcert(const DAO::Event& event, int minPlayers, std::int64_t song,
                                         int difficulty, bool recorded) {
    return UNBUILT;
}
void ConcertDAO::UpdateConcertData(DAO::Concert_data& concert, const Players& players,
                                   const Instruments& instruments, const DAO::Music_song* song) {
    UNBUILT;
}
void ConcertDAO::UpdateConcertData(DAO::Concert_data& concert, const Ids& players, const Ids& instruments,
                                   const DAO::Music_song* song) {
    UNBUILT;
}
void ConcertDAO::promoteConcert(DAO::Concert_data& concert) {
    UNBUILT;
}
float ConcertDAO::calculateMarketingPrice(const DAO::Concert_data& concert) {
    return UNBUILT;
}
std::vector<float> ConcertDAO::GetConcertPrices() {
    return UNBUILT;
}
ConcertDAO::Players ConcertDAO::GetConcertPlayers(const DAO::Concert_data& concert, bool mine) {
    return UNBUILT;
}
ConcertDAO::Instruments ConcertDAO::GetConcertInstruments(const DAO::Concert_data& concert) {
    return UNBUILT;
}
DAO::Link<DAO::Music_song> ConcertDAO::GetConcertSong(const DAO::Concert_data& concert) {
    return UNBUILT;
}
ConcertDAO::ConcertMark ConcertDAO::getConcertMark() {
    return UNBUILT;
}
ConcertDAO::ConcertMark ConcertDAO::getConcertMark(const DAO::Concert_data* concert) {
    return UNBUILT;
}
std::array<int, 5> ConcertDAO::getHitsAmount() {
    return UNBUILT;
}
float ConcertDAO::getConcertScore() {
    return UNBUILT;
}
int ConcertDAO::getConcertMaxChain() {
    return UNBUILT;
}
int ConcertDAO::GetAmountTicketsSold(const DAO::Concert_data& concert) {
    return UNBUILT;
}
int ConcertDAO::GetAmountAnticipatedTicketsSold(const DAO::Concert_data& concert, int boxOfficeTickets) {
    return UNBUILT;
}
float ConcertDAO::getTicketEarnings(const DAO::Concert_data& concert, int anticipated, int boxOffice) {
    return UNBUILT;
}
float ConcertDAO::getMerchandisingEarnings(const DAO::Concert_data& concert, float ticketEarnings) {
    return UNBUILT;
}
float ConcertDAO::getMoneySpent(const DAO::Concert_data& concert) {
    return UNBUILT;
}
int ConcertDAO::getNewSubscriptors(int tickets) {
    return UNBUILT;
}
