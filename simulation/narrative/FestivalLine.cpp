#include "simulation/narrative/FestivalLine.h"

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "simulation/narrative/Paso.h"
#include "simulation/narrative/StoryLine.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

// The name of a saved number: the id of the contest's event.
static constexpr std::string_view contest = "story_contest";
// The name of a saved number: the id of the rival, who stays the same even if the ranking changes.
static constexpr std::string_view challenger = "story_rival";

platform::Ref<VidstarController> FestivalLine::GetRival() {
    const auto rival = VidstarDAO::GetVidstarController(DAO::SavedNumber(challenger));
    return rival ? rival : VidstarDAO::GetRunnerUp();
}
std::string FestivalLine::NameOfRival() const {
    const auto rival = GetRival();
    return rival ? rival->name() : NameOfRunnerUp();
}

void FestivalLine::AwaitContest(Event booked) {
    DAO::SaveNumber(contest, booked->Id);
    if (const auto rival = GetRival()) DAO::SaveNumber(challenger, rival->GetID());
}

// A contest whose event no longer exists counts as over.
bool FestivalLine::IsContestOver(Cause& cause) const {
    const Event event = DAO::DAOExcel::Event->getByid(DAO::SavedNumber(contest));
    return !event || IsOver(event, cause);
}

bool FestivalLine::IsDue(Paso paso, Cause& cause) const {
    if (paso == Paso::Casa5_Festival) return IsDone(Paso::Casa5_NumeroUno);
    if (paso == Paso::Casa5_FestivalFin)
        return IsDone(Paso::Casa5_Festival) && IsInHouse(5) && IsContestOver(cause);
    return StoryLine::IsDue(paso, cause);
}

StoryLine::Lines FestivalLine::Challenge(Key title, std::string_view ending, const Labels& labels) const {
    const std::string key = platform::Join("narrativa_rank1_", IsFriendGrump() ? "hater_" : "amigo_", ending);
    return {Friend(title, key + "_1", labels), Friend(title, key + "_2", labels)};
}
