#include "simulation/stories/commissions/VideoCommission.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "services/utilities/AssetsLoader.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/market/MoralSystemDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/furnishing/shelves/GameShelf.h"

using DAO::DAOExcel;
using platform::Join;

namespace {

constexpr PlannedDay nextCommission{"next_commission"};
constexpr std::string_view shortVideoKey = "video_short_of_views";  // the last one of which the player heard
constexpr int daysOfSulking = 60;  // in this time, a disappointed friend asks only if no other friend can

// The network of the channel, if it wants videos from its members.
DAO::Link<const DAO::Network> AskingNetwork(ChannelType type) {
    const auto channel = ChannelDAO::getChannel(type);
    const auto network = channel ? NetworkDAO::GetNetwork(*channel) : nullptr;
    return network && network->Cond_encargos_month > 0 ? network : nullptr;
}

float DaysUntilNext(ChannelType type) {
    if (const auto network = AskingNetwork(type))
        return 31 / float(2 * network->Cond_encargos_month + 3) * MathFuncs::RandomRange(.8f, 1.2f);
    const auto least = float(DAOExcel::Game_balance->story_encargo_min_day_appear->Value),
               most = float(DAOExcel::Game_balance->story_encargo_max_day_appear->Value);
    const float fame = std::clamp(float(Engine::Get()->vidstar->mainLevel) / 30, 0.f, 1.f);
    return least + MathFuncs::RandomRange(0.f, fame * (most - least));
}

}  // namespace

// ---- Making a commission

void VideoCommission::OfferWhenDue(const Traits& traits, StoryEvent trigger, float currentDay) {
    using enum StoryEvent;
    if (!Loader::IsInHouse() || (trigger != VideoEnd && trigger != VideoPublish && trigger != DailyUpdate))
        return;
    if (!nextCommission.IsPlanned()) return nextCommission.Plan(currentDay + DaysUntilNext(traits.channel));
    const Game::Character player = PlayersBody();
    if (!player || !player->GetObject().IsActive() || !nextCommission.HasCome(currentDay)) return;
    nextCommission.Forget();
    StoryFactory& factory = *Engine::Get()->storyFactory;
    if (std::ssize(factory.activeStories) >= DAOExcel::Game_balance->story_max_accepted_encargos->Value)
        return;
    if (const DAO::Story_data* design =
            Extensions::PickRandom(factory.GetAllStoriesOfType({&traits.kind, 1})))
        factory.createStory(*design, -1, nullptr, false);
}

bool VideoCommission::HasTalent(Talent talent) {
    return Engine::Get()->talentController->talentTree->GetUnlockedValue(talent);
}

bool VideoCommission::IsNew(float launchDate) {
    return launchDate > Engine::Get()->current_day - 15;
}

VideoType VideoCommission::DrawVideoType(const DAO::Story_data& design, bool isThingNew) const {
    if (design.Param2 != 0) return VideoType(design.Param2);
    std::vector<std::int64_t> possible;
    for (const VideoKind& kind : videoKinds) {
        using enum VideoKind::Request;
        const bool isWanted = kind.request == Always || (kind.request == OfNewThing && isThingNew) ||
                              (kind.request == FromThirdHouse && Engine::Get()->current_house > 1);
        if (isWanted && kind.channel == traits_.channel && VideoRules::CanMake(kind))
            possible.push_back(int(kind.type));
    }
    return VideoType(Extensions::PickRandom(possible));
}

void VideoCommission::CreateStory(const DAO::Story_data& storyType, float duration,
                                  VidstarController* forcedVidstar, bool cheatMode) {
    const Engine& engine = *Engine::Get();
    GenerateFirstTime(storyType, duration);
    const auto network = forcedVidstar ? nullptr : AskingNetwork(traits_.channel);
    const bool isOffered = cheatMode || engine.narrativa->CanAccessEncargos();
    const bool isNew = data->Param1 < 1;  // false: the player takes it from the board
    if (isNew) {
        if (forcedVidstar) {
            data->Id_vidstar = forcedVidstar->GetID();
        } else if (!network && isOffered) {
            const DAO::Friend_data* asker = FriendData::GetRandomKnownOrders();
            if (!asker) {
                platform::LogInfo("Nobody knows the player well enough to ask for a video");
                return CancelStory();
            }
            data->Id_vidstar = asker->Vidstar;
        }
        if (!ChooseSubject(storyType, network)) return CancelStory();
        data->Creation_date = engine.current_day;
        data->Experience = std::int64_t(GetReward());
    }
    if (!FindSubject()) return CancelStory();
    data->Finish_date = Deadline(*data, duration < 0 ? storyType.Duration : duration, network);
    if (!isOffered) return;
    if (network) return PinToBoard(*network, isNew);
    // Outside the house, the person who asks is already there, and waits until the player speaks to them.
    if (isNew && Loader::IsInHouse()) PutToPlayer();
}

void VideoCommission::Ask() {
    BringHome(*VidstarDAO::GetVidstar(data->Id_vidstar), [this](bool agreed) { OpenBriefOrCancel(agreed); });
}

float VideoCommission::Deadline(const DAO::Story& row, float duration, bool forNetwork) {
    const float now = Engine::Get()->current_day, tomorrow = std::floor(now) + 1;
    const float days = duration + (forNetwork ? 5 : 0);
    const VideoKind& kind = KindOf(VideoType(row.Param2));
    return kind.isFilmedLive ? now + days + 60  // a hall has to be booked first
                             : tomorrow + days + float(kind.daysMore);
}

// For an offer on the network's board, the days since it appeared there are added.
float VideoCommission::DaysGiven(const DAO::Story& offer) {
    if (offer.Network <= 0) return offer.Finish_date - offer.Creation_date;
    const float duration = DAOExcel::Story_data->getByid(offer.Type)->Duration;
    return Deadline(offer, duration, AskingNetwork(Engine::GetChannelType())) - offer.Creation_date;
}

void VideoCommission::PinToBoard(const DAO::Network& network, bool isNew) {
    data->Network = network.Id;
    if (data->Min_views == 0) data->Min_views = ViewsToAskOf(Engine::Get()->vidstar->GetID());
    if (!isNew) return;
    EventMessagingManager::TriggerEvent(EventNetworkStory(
        this, Text(Join(traits_.stem, "1_title_network")),
        Text(Join("_company_offer_talk_video_", traits_.offer, "_network", IsOwned() ? "_no_send" : "")),
        NetworkDAO::GetNetworkSprite(&network)));
}

// The average views of the maker's last five videos, but at least 1000. Without videos, `leastViews` counts.
std::int64_t VideoCommission::ViewsToAskOf(std::int64_t maker) const {
    constexpr int everything = std::numeric_limits<int>::max();
    constexpr std::size_t lately = 5;
    constexpr std::int64_t fewest = 1000;
    ChannelDAO::Videos videos =
        ChannelDAO::GetLastVideos(ChannelDAO::getChannel(traits_.channel)->Id, everything);
    std::erase_if(videos, [&](const DAO::Video* video) { return video->Id_vidstar != maker; });
    if (videos.empty()) return traits_.leastViews;
    videos.resize(std::min(videos.size(), lately));
    std::int64_t views = 0;
    for (const DAO::Video* video : videos) views += video->Views;
    return std::max(fewest, views / std::int64_t(videos.size()));
}

// A network asks a teammate for no more views than usual. What was agreed with the player still counts for
// the player's own videos, and for everybody's when the request comes back. Otherwise, a request that was
// handed over would be paid for any video.
void VideoCommission::AssignStory(std::int64_t collaboratorId) {
    std::int64_t& agreed = data->Agreed_views;
    if (GetNetwork() && collaboratorId) {
        if (agreed < 0) agreed = data->Min_views;
        data->Min_views = std::min(agreed, ViewsToAskOf(collaboratorId));
    } else if (agreed >= 0 && !FindPublished()) {
        data->Min_views = std::exchange(agreed, -1);
    }
    Story::AssignStory(collaboratorId);
}

std::int64_t VideoCommission::ViewsNeededBy(const DAO::Video& video) const {
    const bool isPlayers = video.Id_vidstar == Engine::Get()->vidstar->GetID();
    return isPlayers && data->Agreed_views >= 0 ? data->Agreed_views : data->Min_views;
}

void VideoCommission::LoadStory(DAO::Story& row) {
    Story::LoadStory(row);
    FindSubject();
    // Saves from before version 1.4 don't hold what was agreed, so ask the player for as much as usual.
    if (GetNetwork() && row.Id_colaborator && row.Agreed_views < 0)
        row.Agreed_views = std::max(row.Min_views, ViewsToAskOf(Engine::Get()->vidstar->GetID()));
}

// ---- The player's answer

void VideoCommission::ShowFriendPopup(Answer callback) {
    if (!data) return callback(false);
    Ui::Say({.title = Text("narrativa_encargo_1_title"),
             .text = Text(OfferKey(IsOwned())),
             .face = VidstarDAO::GetVidstarController(data->Id_vidstar).Get(),
             .yes = Text("request_hear_more"),
             .no = Text("request_not_now"),
             .answered = std::move(callback)});
}

void VideoCommission::RecalculateStoryDates_OnAccept() {
    const float now = Engine::Get()->current_day;
    data->Finish_date = now + (data->Finish_date - data->Creation_date);
    data->Creation_date = now;
}

void VideoCommission::AcceptStory() {
    Story::AcceptStory();
    if (!data) return;
    RecalculateStoryDates_OnAccept();
    if (!FindSubject()) return;
    if (!IsOwned()) LendWithNotice();
    Engine::Get()->storyFactory->AcceptStory(*this);
    CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::AcceptOrder, Company());
}

void VideoCommission::Decline() {
    if (data && FindSubject())
        CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RefuseOrder, Company());
    CancelStory();
}

void VideoCommission::LendWithNotice() {
    const Engine& engine = *Engine::Get();
    const float arrival = engine.current_day + DeliverySystem::GetDeliveryTime();
    Lend(arrival);
    engine.agendaDAO->InsertNewRow(arrival, int(engine.current_day), "agenda_delivery",
                                   AgendaDAORowType::delivery, Join(traits_.delivery, "_", data->Param1));
    if (engine.gamesShelf && engine.gamesShelf->GetObject().IsActive()) engine.gamesShelf->InitShelves();
    const bool isFromFriend = data->Network < 1 || traits_.channel == ChannelType::Moda;
    const std::string note = Join("history_", traits_.parcel, "_coming", isFromFriend ? "_friend" : "");
    std::string words = Text(note + "_des");
    if (isFromFriend) LocaleManager::AddSentence(words, Text(AnyKey(note + "_joke_", 1, 3)));
    Ui::Say(
        {.title = Text(note + "_title"),
         .text = std::move(words),
         .picture = AssetsLoader::Instance().GetImage("MiniHistorias/icons_historias", "TimbreCasa").sprite});
}

bool VideoCommission::Allows(std::int64_t id) const {
    return data->Param3 == id;
}

// ---- How a commission ends

DAO::Link<const DAO::Network> VideoCommission::GetNetwork() const {
    return data->Network > 0 ? NetworkDAO::GetNetwork(data->Network) : nullptr;
}

static bool IsOnline(const VideoMaker& video) {
    return video.status == VideoMaker::EState::Comments || video.status == VideoMaker::EState::Published;
}

bool VideoCommission::CheckCompleteStory(StoryEvent trigger, const Reference& reference) {
    if (!Loader::IsInHouse()) return false;
    if (!data || _finished) return true;
    if (const auto* const told = std::get_if<const VideoMaker*>(&reference)) {
        const VideoMaker* const video = *told;
        if (!video || !video->data || !IsValidVideo(*video)) return false;
        const bool isOnline = IsOnline(*video), isNetworks = GetNetwork();
        // A network only asks for enough views, so a video that has just ended can count, too. For a friend,
        // the video has to be online.
        if (isNetworks ? video->data->Views >= ViewsNeededBy(*video->data) : isOnline)
            Complete(*video->data);
        else if (isNetworks && !isOnline)
            TellShortfall(*video->data);
    } else if (trigger == StoryEvent::HourlyUpdate && data->Finish_date < Engine::Get()->current_day &&
               !FindPublished()) {
        Fail();
    }
    return _finished;
}

bool VideoCommission::AwaitsThanks() const {
    return !_finished && std::ranges::any_of(Engine::Get()->videoMaker, [this](const auto& video) {
        return video && (IsOnline(*video) || video->AwaitsReward()) && IsValidVideo(*video) &&
               video->data->Views >= ViewsNeededBy(*video->data);
    });
}

// Finds a video for this request that is rendering, uploading or online.
const VideoMaker* VideoCommission::FindPublished() const {
    for (const auto& video : Engine::Get()->videoMaker)
        if (video && IsValidVideo(*video) &&
            (VideoMaker::IsVideoPostProducing(video->status) || IsOnline(*video)))
            return video.get();
    return nullptr;
}

// Until a teammate is back from vacation, nobody can publish what they have finished.
static bool CanBePublished(const VideoMaker& video) {
    return video.status == VideoMaker::EState::Pending &&
           !Engine::Get()->collaborators->IsOnVacation(video.data->Id_vidstar);
}

bool VideoCommission::IsToPublish() const {
    return data && !data->Complete && !FindPublished() &&
           std::ranges::any_of(Engine::Get()->videoMaker, [this](const auto& video) {
               return video && CanBePublished(*video) && IsValidVideo(*video);
           });
}

static void Pay(std::int64_t money, std::int64_t experience) {
    Engine& engine = *Engine::Get();
    engine.AddMoney(float(money));
    engine.vidstar->AddMainExp(float(experience));
}

void VideoCommission::Complete(DAO::Video& video) {
    const Engine& engine = *Engine::Get();
    _finished = _success = true;
    data->Complete = 1;
    video.Like_ratio_external_factor = GetExternalRatio();
    if (engine.narrativa->CanAccessEncargos()) {
        const auto channel = ChannelDAO::getChannel(traits_.channel);
        const auto member = GetNetwork() ? NetworkDAO::GetNetworkChannel(channel->Id) : nullptr;
        if (member) {
            ++member->Month_encargos;
            ChannelDAO::UpdateMoral(*channel, MoralSystemDAO::Action::encargo, 1);
        }
        if (member || !GetNetwork()) {
            TellOutcome(true);
            // Pay at once, because the player may leave before reading the thanks.
            Pay(data->Money, data->Experience);
        }
    }
    engine.narrativa->OnFinEncargoEvent(true, data->Id_vidstar);
}

void VideoCommission::DropWaitingVideo() const {
    if (!data) return;
    Engine& engine = *Engine::Get();
    const auto video = engine.GetVideoInProgressByVidstarStory(data->Id_colaborator, this);
    if (video && video->status == VideoMaker::EState::WaitingNeeds) engine.CancelVideo(video);
}

void VideoCommission::Fail() {
    const Engine& engine = *Engine::Get();
    if (engine.narrativa->CanAccessEncargos()) {
        if (DAO::Friend_data* asker = GetNetwork() ? nullptr : FriendData::GetByVidstar(data->Id_vidstar))
            asker->Orders_failed += daysOfSulking;
        TellOutcome(false);
    }
    _finished = true;
    engine.narrativa->OnFinEncargoEvent(false, data->Id_vidstar);
}

void VideoCommission::TellOutcome(bool wasDelivered) const {
    if (const auto network = GetNetwork())
        return Ui::Say({.title = Text(Join(traits_.stem, "1_title_network")),
                        .text = Text(Join(traits_.stem, GetSimpleRandom(data, traits_.networkVariants),
                                          wasDelivered ? "_complete_network" : "_incomplete_network")),
                        .picture = NetworkDAO::GetNetworkSprite(network)});
    Ui::Say({.title = Text(FriendTitleKey()),
             .text = Text(Join(wasDelivered ? "narrativa_encargo_good_" : "narrativa_encargo_bad_",
                               GetSimpleRandom(data, 5))),
             .face = VidstarDAO::GetVidstarController(data->Id_vidstar).Get()});
}

// Tells the player that the video has ended with too few views, unless the deadline is over. A video is
// looked at again whenever the star comes home, until the player has seen its result, but this is said only
// once.
void VideoCommission::TellShortfall(const DAO::Video& video) const {
    const float left = data->Finish_date - Engine::Get()->current_day;
    if (left <= 0 || DAO::SavedNumber(shortVideoKey) == video.Id) return;
    DAO::SaveNumber(shortVideoKey, video.Id);
    Ui::Say({.title = Text(Join(traits_.stem, "1_title_network")),
             .text = LocaleManager::getLiteral(
                 "request_short_of_views",
                 {{"views", ShortProgress(double(video.Views), double(ViewsNeededBy(video)))},
                  {"video", video.Title},
                  {"time", LocaleManager::formatTimeLeft(left)}}),
             .picture = NetworkDAO::GetNetworkSprite(GetNetwork())});
}

// ---- Texts

LocaleManager::Labels VideoCommission::GetLabels() const {
    const std::string& player = Engine::Get()->vidstar->name();
    const std::string type = VideoMaker::GetVideoTypeName(VideoType(data->Param2));
    const std::string company = NetworkDAO::GetNetworkName(GetNetwork());
    LocaleManager::Labels labels = SubjectLabels();
    labels.insert(labels.end(), {{"name", player},
                                 {"player_name", player},
                                 {"videotype", type},
                                 {"video_type", type},
                                 {"company_name", company},
                                 {"companyName", company},
                                 {"fechafin", LocaleManager::formatDate(data->Finish_date)}});
    return labels;
}

std::string VideoCommission::GetBrief() const {
    return Text(Join(traits_.stem, GetNetwork() ? "1_brief_network" : "1_brief_friend"));
}

std::string VideoCommission::GetAgendaTitle() const {
    return Text(Join(traits_.stem, "_agenda"));
}
