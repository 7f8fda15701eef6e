// How far a game has come, in numbers.
#include "data/DAOExcel.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/online/AnalyticsTracker.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/vidstar/VidstarController.h"

void Engine::TrackGameState(const std::string& main_category, const std::string& main_label) {
    using enum EFriendRelation;
    const auto people = [](EFriendRelation kind) { return std::ssize(FriendData::FindFriends(kind)); };
    const std::pair<std::string_view, std::int64_t> values[] = {
        {"Money", std::int64_t(money_)},
        {"Personality_Points", personality_points},
        {"Subscribers", ChannelDAO::total_subscribers},
        {"MillionViews", ChannelDAO::total_views / 1000000},
        {"Ranking", VidstarDAO::GetRanking(*vidstar->data)},
        {"Time", std::int64_t(current_day)},
        {"NumVideos", ChannelDAO::GetTotalVideosDone()},
        {"NumVideosCollab", ChannelDAO::GetTotalVideosOfCollabsDone()},
        {"NumCollaborators", people(Colaborator)},
        {"NumDating", people(Dating)},
        {"NumEngaged", people(Engaged)},
        {"NumFriend", people(Friend)},
        {"NumHater", people(Hater)},
        {"NumMarried", people(Married)},
        {"NumMore_than_friends", people(More_than_friends)},
        {"NumSomeone", people(Someone)},
        {"NumGamesOwned", std::ssize(GamingGamesOwnedDAO::GetGamesOwned())},
        {"NumConsolesOwned", std::ssize(GamingPlatformDAO::GetPlatformsOwned())},
        {"NumSongsOwned", std::ssize(MusicSongsOwnedDAO::GetSongsOwned())},
        {"NumInstrumentsOwned", std::ssize(InstrumentDAO::GetOwnedInstruments())},
        {"NumDecorationOwned", std::ssize(DecorationDAO::GetOwned())},
        {"NumTechOwned", std::ssize(TechnologyDAO::GetAllOwneds())},
        {"NumClothOwned", std::int64_t(DAO::DAOExcel::Cloth_owned->size())},
        {"House", current_house},
        {"MainPCRenderPoints", TechnologyDAO::GetPCGroupOwned(0)},
    };
    for (const auto& [name, value] : values)
        AnalyticsTracker::AddTrackEvent(main_category, name, main_label, value);
    AnalyticsTracker::SendAllTrackEvents();
}
