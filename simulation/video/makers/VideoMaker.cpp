// A video's steps, and how it is kept in a save.
#include "simulation/video/makers/VideoMaker.h"

#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/Numbers.h"
#include "data/tables/Channel.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video.h"
#include "data/tables/Video_clip.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/online/Logros.h"
#include "services/online/Statistics.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/cards/AutomaticVideoCreator.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoOnScreen.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

platform::Event<VideoMaker&> VideoMaker::VideoStart, VideoMaker::VideoNextStep;

VideoMaker::VideoMaker() : data(DAO::DAOExcel::Video->New()) {
    data->Scene = int(Loader::ActualScene);
}
VideoMaker::VideoMaker(VideoType type, std::int64_t idChannel, std::int64_t idVidstar) : VideoMaker() {
    SetStatus(EState::None);
    videoType = type;
    vTypeDAO = GetVideoTypeDAO(type);
    channel = ChannelDAO::getChannel(idChannel);
    channelType = ChannelType(int(channel->Type));
    vidstar = VidstarDAO::GetVidstar(idVidstar);
    data->Id_channel = idChannel;
    data->Video_type = int(type);
    data->Channel_type = int(channelType);
    data->Id_vidstar = idVidstar;
    videoComments = std::make_unique<VideoComments>(data);
}
VideoMaker::~VideoMaker() = default;
VideoMaker& VideoMaker::operator=(VideoMaker&&) = default;

void VideoMaker::CreateVideo(float like_external, std::int64_t id_group_pc, int cam_res, int mic_fil,
                             int mic_rec, int croma) {
    const Engine& engine = *Engine::Get();
    DAO::Video& row = *data;
    row.Id_savegame = engine.savegameData->Id;
    row.Publish_asap = row.Views = row.Subscribers = row.Likes = row.Dislikes = 0;
    row.Money = row.Money_crowdfunding = row.Render_time = row.Upload_time = 0;
    row.Score_script = row.Score_acting = row.Score_audio = row.Score_video = row.Score_edition = 0;
    SetComputer(id_group_pc);
    channel = ChannelDAO::getChannel(row.Id_channel);
    row.Channel_type = int(channelType);
    row.Video_type = int(videoType);
    row.Like_ratio_external_factor = like_external;
    row.Cam_resolution = cam_res;
    row.Mic_filter = mic_fil;
    row.Mic_recording = mic_rec;
    row.Croma = croma;
    vidstar = VidstarDAO::GetVidstar(row.Id_vidstar);
    if (const auto maker = VidstarDAO::GetVidstarController(row.Id_vidstar))
        row.Look = VideoCaratulaGenerator::LookOf(*maker);
    VideoStart.Raise(*this);
    target_calc = {};
    // What was filmed on an evening out keeps the energy of that evening, however tired its star is at home.
    if (clips.empty()) row.Energy_points = GetCurrentEnergyVidstar(*engine.vidstar);
    row.Render_points = pc_data;
    network_cpm = ChannelDAO::GetCPM();
}

void VideoMaker::SetComputer(std::int64_t group) {
    data->Id_group_pc = group;
    pc_data = TechnologyDAO::GetPCGroupOwned(group);
}

// ---- Saving.

namespace {

std::string WithCommas(const std::vector<int>& numbers) {
    std::string text;
    for (const int number : numbers) text += platform::Join(text.empty() ? "" : ",", number);
    return text;
}
std::vector<int> NumbersIn(std::string_view text) {
    std::vector<int> numbers;
    for (const auto part : platform::Split(text, ','))
        if (!part.empty()) numbers.push_back(std::atoi(std::string(part).c_str()));
    return numbers;
}

// Reads two lists of numbers with a # between them.
std::pair<std::vector<int>, std::vector<int>> TwoListsIn(std::string_view text) {
    const std::size_t between = text.find('#');
    return {NumbersIn(text.substr(0, between)),
            NumbersIn(between == text.npos ? "" : text.substr(between + 1))};
}

}  // namespace

VideoMaker::Cut VideoMaker::GetCut() const {
    auto [shown, effects] = TwoListsIn(data->Cut);
    std::erase_if(shown, [this](int clip) { return clip < 0 || clip >= int(clips.size()); });
    return {std::move(shown), std::move(effects)};
}
void VideoMaker::SetCut(const Cut& cut) {
    data->Cut = WithCommas(cut.clips) + "#" + WithCommas(cut.effects);
}

void VideoMaker::Save() {
    SaveSpecific();
    if (collaborator) data->Id_interviewed = collaborator->GetID();
    if (status == EState::None || status == EState::Canceled) return;
    data->Id_savegame = Engine::savegame;
    data->Views_graf = views_graf ? views_graf->ToString() : "";
    data->Status = int(status);
    data->Progress_values = WithCommas(progress_values) + "#" + WithCommas(progress_values_subs);
    data->Promo_factor = promote;
    data->Save();
    if (videoComments) videoComments->Save();
    SaveClips();
}

bool VideoMaker::CanGoOn() const {
    return HasSubject() && !(status == EState::Recording && IsAboutStar(videoType));
}

// Stores the clips until the video is edited, and deletes them afterwards.
void VideoMaker::SaveClips() const {
    const std::int64_t video = data->Id;
    DAO::DAOExcel::Video_clip->DeleteData(
        [=](const DAO::Video_clip& clip) { return clip.Id_video == video; });
    if (status <= EState::Editing)
        for (const auto& clip : clips) clip->Save(video);
    else
        data->Cut.clear();
}
void VideoMaker::LoadClips() {
    ResetClips();
    const auto isItsOwn = [video = data->Id](const DAO::Video_clip& clip) { return clip.Id_video == video; };
    for (const DAO::Video_clip* clip : DAO::InOrderOfAge(*DAO::DAOExcel::Video_clip, isItsOwn))
        addClip(std::make_shared<ClipData>(*clip));
}

void VideoMaker::Load(DAO::Video* row, float current_date) {
    data = row;
    channel = ChannelDAO::getChannel(row->Id_channel);
    channelType = ChannelType(int(row->Channel_type));
    videoType = VideoType(int(row->Video_type));
    vTypeDAO = GetVideoTypeDAO(videoType);
    videoComments = std::make_unique<VideoComments>(row);
    if (row->Id_interviewed > 0) collaborator = VidstarDAO::GetVidstarController(row->Id_interviewed);
    views_graf = row->Views_graf.empty()
                     ? nullptr
                     : std::make_unique<JumpingSharkGrafData>(JumpingSharkGrafData::Parse(row->Views_graf));
    LoadSpecific();
    // Remove the strike of a video that isn't online yet, because only published videos can have one.
    if (row->Publish_date == 0) row->Strike = 0;
    status = EState(int(row->Status));
    loadTrending(current_date);
    loadAudience();
    isPromobable = (row->Promo_factor == 0 || row->Promo_factor == 1) && row->Money_spent == 0;
    promote = std::max(1.f, row->Promo_factor);

    std::tie(progress_values, progress_values_subs) = TwoListsIn(row->Progress_values);

    pc_data = TechnologyDAO::GetPCGroupOwned(row->Id_group_pc);
    vidstar = VidstarDAO::GetVidstar(row->Id_vidstar);
    network_cpm = ChannelDAO::GetCPM();
    videoComments->LoadComments();
    LoadClips();
    // Filming a vlog or an interview can't go on after loading: use the clips that exist.
    if (status == EState::Recording && IsAboutStar(videoType) && !clips.empty()) status = EState::Thinking;
    if (AwaitsReward()) GoOnWithoutBox();
}

// ---- Steps.

static void CountForGoals(const VideoKind& kind) {
    for (const std::string_view goal : {kind.goal, kind.secondGoal})
        if (!goal.empty()) Engine::Get()->missions->SetProgressByObjective(goal, 1);
}

void VideoMaker::NextStep() {
    if (!VidstarDAO::GetVidstarController(data->Id_vidstar)) return;
    const VideoKind& kind = KindOf(videoType);
    switch (status) {
        case EState::None:
            if (kind.isAboutStar)
                BeginRecording();
            else
                status = EState::Thinking;
            break;
        case EState::Thinking:
            if (kind.isAboutStar || kind.isFilmedLive)
                status = EState::Editing;
            else
                BeginRecording();
            break;
        case EState::Recording:
            status = kind.isAboutStar ? EState::Thinking : EState::Editing;
            break;
        case EState::Editing:
        case EState::Pending:
            BeginPending();
            break;
        case EState::Uploading:
            status = EState::Comments;
            CountForGoals(kind);
            Engine::Get()->storyFactory->CheckStories(Story::StoryEvent::VideoEnd, this, false);
            Engine::Get()->narrativa->OnVideoPublishEvent();
            break;
        case EState::Comments:
            status = EState::Published;
            Statistics::UpdateStats(Statistic::NumVideos, 1);
            Logros::Unlock(LogroID::ACH_VIDEO);
            if (kind.earnsTeamAward) Logros::Unlock(LogroID::ACH_COLAB);
            break;
        case EState::Ended:
            return BeginReward();
        case EState::Reward:
            return RewardAndEndUploading();  // pays for the video and finishes it
        case EState::Finish:
            Save();
            break;
        case EState::WaitingNeeds:
            status = EState::Thinking;
            break;
        case EState::Rendering:
        case EState::Published:
        case EState::Canceled:
            break;
    }
    FireEvent_VideoNextStep();
}

void VideoMaker::FireEvent_VideoNextStep() {
    EventMessagingManager::TriggerEvent(EventVideoStateChanged(this));
    VideoNextStep.Raise(*this);
}

void VideoMaker::SetStatus(EState next) {
    status = next;
    platform::LogInfo("cambiando status:", platform::NameOf(status));
}

void VideoMaker::BeginRecording() {
    status = EState::Recording;
    Tutorial::CompleteObjective(EObjective::Bombillas);
    VideoOnScreen::BeginRecording();
}

void VideoMaker::BeginPending() {
    const platform::Ref<Engine> engine = Engine::Get();
    if (data->Automatic >= 1) {
        if (status == EState::Editing) autoVideoCreator = std::make_unique<AutomaticVideoCreator>(*this);
        if (data->Id_vidstar != engine->vidstar->GetID())
            Tutorial::StartPostTutorial(PostTutorial::ColaboradorVideoEnd);
    }
    startPublish();
    if (data->Interest > 0) VidstarDAO::GetVidstarController(data->Id_vidstar)->AddVideoSkills(*this);
    relatedComputer = ComputerAt(int(data->Id_group_pc));
    data->Rendered_time = data->Uploaded_time = 0;
}

void VideoMaker::startPublish() {
    SetStatus(EState::Pending);
    Engine::Get()->storyFactory->CheckCreateStories(Story::StoryEvent::VideoPublish);
}
