#include "simulation/stories/offers/HostedOffer.h"

#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Network.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using platform::Join;

DAO::Link<const DAO::Network> HostedOffer::InvitingNetwork() {
    const auto network = PlayersNetwork();
    return network && network->Cond_events_month > 0 ? network : nullptr;
}

std::int64_t HostedOffer::DrawHost() {
    const auto star = VidstarDAO::GetRandomOtherProfessionalVidstar(IsAtHomeHere);
    return star ? std::int64_t(star->Id) : 0;
}

int HostedOffer::RankingOf(std::int64_t vidstarId) {
    const auto host = VidstarDAO::GetVidstar(vidstarId);
    return host ? VidstarDAO::GetRanking(*host) : 0;
}

DAO::Concert_data& HostedOffer::NewConcert(std::int64_t hostId) {
    DAO::Concert_data& concert = *DAO::DAOExcel::Concert_data->New();
    concert.Id_organizer = hostId;
    concert.Creation_date = Engine::Get()->current_day;
    concert.Instruments = concert.Players = "x_x_x_x_x";
    concert.Save();
    return concert;
}

void HostedOffer::Describe(const DAO::Story_data& storyType) {
    data->Creation_date = Engine::Get()->current_day;
    if (storyType.Param1 >= 1)
        data->Param1 = (ChannelDAO::total_subscribers - storyType.Condition1_min_val) / storyType.Param1;
    data->Experience = std::int64_t(GetReward());
}

// Announces a new offer. An offer that the player takes from the board was announced before.
void HostedOffer::Offer() {
    if (Network()) return;
    const auto network = InvitingNetwork();
    network ? PinToBoard(*network) : PutToPlayer();
}

EventOffer::Words HostedOffer::WordsOf(std::string_view titleKey, std::string_view textKey,
                                       std::string sender) const {
    return {Text(KeyFor(titleKey)),
            Text(KeyFor(textKey), Network() ? NetworkDAO::GetNetworkName(Network()) : std::move(sender))};
}

void HostedOffer::BookWithHost(EventDAO::EType place, float day, bool takesPart) {
    const auto company = CompanyDAO::GetCompanyByRepresentant(HostId());
    Book(place, day, data->Param2, takesPart, company ? std::int64_t(company->Id) : 0);
    evt->Name = GetAgendaTitle();
    Enter(AgendaDAORowType::evento, evt->Id);
}

bool HostedOffer::ThankFor(std::string_view stem, bool isGlad) {
    if (!HostId()) return false;
    Thank(Text(KeyFor(Join(stem, "_title"))),
          Text(KeyFor(Join(stem, isGlad ? "_complete_good" : "_complete_bad"))));
    return true;
}

std::string HostedOffer::HostName() const {
    const auto host = VidstarDAO::GetVidstar(HostId());
    return host ? host->Name : "";
}

std::string HostedOffer::Text(std::string_view key, std::string sender) const {
    return LocaleManager::getLiteral(key, {{"name", Engine::Get()->vidstar->name()},
                                           {"vidstar_name", HostName()},
                                           {"company_name", std::move(sender)},
                                           {"event_name", Subject()},
                                           {"fecha_evento", DateOfEvent()}});
}
