#include "simulation/stories/offers/StoryEventConcertPublico.h"

#include "data/DAOExcel.h"
#include "data/tables/Company.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/offers/EventOffer.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

static constexpr PlannedDay nextPublicConcert{"next_public_concert"};

void StoryEventConcertPublico::CheckCreateNewEvent(StoryEvent trigger, float) {
    if (trigger == StoryEvent::DailyUpdate && Loader::IsInHouse() &&
        Engine::Get()->narrativa->CanAccessPresentations() &&
        IsDue(nextPublicConcert, EStoryType::ConcertPublico))
        Create(EStoryType::ConcertPublico);
}

void StoryEventConcertPublico::CreateStory(const DAO::Story_data& storyType, float duration,
                                           VidstarController*, bool) {
    GenerateFirstTime(storyType, duration);
    if (data->Param2 < 1) {
        Describe(storyType);
        const auto song =
            MusicLibraryDAO::GenerateNewRandomSong(data->Creation_date, MusicLibraryDAO::Generes(), -1, -1);
        song->Save();
        const std::int64_t label = song->Id_company_discografica;
        const auto fromLabel = !InvitingNetwork() && CompanyDAO::getUnlockedCompanyById(label)
                                   ? CompanyDAO::GetVidstarControlerCompany(label)
                                   : nullptr;
        DAO::Concert_data& concert = NewConcert(fromLabel ? fromLabel->GetID() : DrawHost());
        concert.Song = song->Id;
        concert.Min_players = RankingOf(concert.Id_organizer) < maxRankingSmall ? 2 : 1;
        data->Param2 = concert.Id;
        if (CompanyDAO::getCompanyLevel(label) > 0) data->Experience *= 2;
    }
    Offer();
}

EventOffer::Words StoryEventConcertPublico::Invitation() const {
    return WordsOf("story_concert_publico_title", "_company_offer_talk_concert_publico",
                   Song() ? CompanyDAO::GetCompanyName(Song()->Id_company_discografica) : "");
}

void StoryEventConcertPublico::AcceptStory() {
    using enum EventDAO::EType;
    const bool isBand = DAOExcel::Concert_data->getByid(data->Param2)->Min_players > 1;
    BookWithHost(isBand ? Concierto2 : Concierto1, float(OwnEvening::FreeDay(daysAhead)), false);
}

void StoryEventConcertPublico::CancelStory() {
    EventOffer::CancelStory();
    OffendLabel();
}

void StoryEventConcertPublico::OnMissed() {
    if (Song() && !OffendLabel())
        Tell(Text(KeyFor("story_concert_publico_title")), Text(KeyFor("story_concert_publico_incomplete")));
}

bool StoryEventConcertPublico::OffendLabel() const {
    return Song() && CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RefuseEvent,
                                                  Song()->Id_company_discografica);
}

DAO::Link<DAO::Music_song> StoryEventConcertPublico::Song() const {
    const auto concert = data ? DAOExcel::Concert_data->getByid(data->Param2) : nullptr;
    return concert ? DAOExcel::Music_song->getByid(concert->Song) : nullptr;
}

std::int64_t StoryEventConcertPublico::HostId() const {
    return Song() ? DAOExcel::Concert_data->getByid(data->Param2)->Id_organizer : 0;
}

std::string StoryEventConcertPublico::Subject() const {
    return Song() ? Song()->Name : "";
}

std::string StoryEventConcertPublico::GetBrief() const {
    return Text("story_concierto_publico_brief");
}

std::string StoryEventConcertPublico::GetAgendaTitle() const {
    return Text("story_concert_publico_agenda");
}
