#include "tests/whole_game/Chronicle.h"

#include <array>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Action_card_owned.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Cocina_utensilio_owned.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Instrument_owned.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Story.h"
#include "data/tables/Talent_tree_owned.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Video.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

// Counts lasting gains: levels, steps of the story, talents, and things that the player owns.
static std::size_t GainsSoFar() {
    using DAO::DAOExcel;
    const Narrativa& story = *Engine::Get()->narrativa;
    const std::vector<Paso> steps = story.GetSteps();
    return std::size_t(Engine::Get()->vidstar->GetLevel()) +
           std::size_t(std::ranges::count_if(steps, [&](Paso step) { return story.IsPasoCompleted(step); })) +
           DAOExcel::Talent_tree_owned->size() + DAOExcel::Action_card_owned->size() +
           DAOExcel::Technology_owned->size() + DAOExcel::Gaming_game_owned->size() +
           DAOExcel::Gaming_platforms_owned->size() + DAOExcel::Music_song_owned->size() +
           DAOExcel::Instrument_owned->size() + DAOExcel::Cocina_utensilio_owned->size() +
           DAOExcel::Cocina_receta_owned->size() + DAOExcel::Moda_shop_owned->size() +
           DAOExcel::Moda_set_owned->size() + DAOExcel::Cloth_owned->size() +
           DAOExcel::Decoration_owned->size();
}

static std::vector<const DAO::Video*> OwnVideos() {
    const auto channel = ChannelDAO::getChannel();
    std::vector<const DAO::Video*> own;
    for (const DAO::Video* video : DAO::DAOExcel::Video->fill())
        if (channel && video->Id_savegame == channel->Id_savegame && video->Id_channel == channel->Id)
            own.push_back(video);
    return own;
}

void Chronicle::Update() {
    NoteOuting();
    NoteDay();
    CheckVideos();
    NoteGains();
    NoteMusic();
    NoteIdleness();
}

void Chronicle::NoteOuting() {
    const bool isOut = !Loader::IsInHouse();
    if (isOut && !isOut_)
        LogInfo("OUT: ", NameOf(Loader::ActualScene), ", day ", Fixed(Engine::Get()->current_day, 2));
    isOut_ = isOut;
}

// Logs an error if a published video goes back to an earlier step, because it would be rendered or paid a
// second time, or if it loses views.
void Chronicle::CheckVideos() {
    using enum VideoMaker::EState;
    constexpr std::array steps{Rendering, Uploading, Comments, Published, Ended, Reward, Finish};
    const float today = Engine::Get()->current_day;
    if (today < std::exchange(checked_, today)) videos_.clear();  // an earlier save was loaded
    // Another video may get the id of a deleted one after the game is loaded.
    std::erase_if(videos_, [](const auto& one) { return !DAO::DAOExcel::Video->getByid(one.first); });
    for (const DAO::Video* video : OwnVideos()) {
        const auto step = std::ranges::find(steps, VideoMaker::EState(video->Status));
        if (step == steps.end()) continue;
        const std::pair now(step - steps.begin(), std::int64_t(video->Views));
        const std::pair before = std::exchange(videos_[video->Id], now);
        if (now < before)
            LogError("On day ", Fixed(today, 2), " the video \"", video->Title, "\" went back from ",
                     NameOf(steps[std::size_t(before.first)]), " with ", before.second, " views to ",
                     NameOf(*step), " with ", now.second);
    }
}

void Chronicle::NoteMusic() {
    const auto& songs = Engine::Get()->audioCore;
    heard_[songs && songs->IsPlaying()      ? songs->GetChartFile()
           : SoundManager::isMusicPlaying() ? SoundManager::currentMusic
                                            : "nothing"] += Time::RealDelta();
    const int hour = int(Time::RealNow() / 3600);
    if (hour == std::exchange(hour_, hour)) return;
    double all = 0;
    for (const auto& [piece, seconds] : heard_) all += seconds;
    std::string shares;
    for (const auto& [piece, seconds] : heard_)
        shares += Join(shares.empty() ? " " : ", ", piece, " ", Fixed(100 * seconds / all, 1), " %");
    LogInfo("MUSIC of ", hour, " hours:", shares);
}

void Chronicle::NoteIdleness() {
    constexpr float longest = 2 / 24.f;
    const Ref<Game> game = Game::instance;
    if (!game || game->loading || !Loader::IsInHouse()) return idle_.clear();
    for (const Game::Character& one : game->player) {
        if (!one) continue;
        const bool isIdle = one->IsActive() && one->currentOrder != EOrderActions::OA_None &&
                            one->currentStateEnum == EPlayerStates::PS_Idle;
        float& days = idle_[one->vidstarID];
        const float before = std::exchange(days, isIdle ? days + game->engine->delta_time : 0);
        if (before <= longest && days > longest)
            LogInfo("IDLE AT WORK: ", one->vidstar ? one->vidstar->name() : "", " with ",
                    NameOf(one->currentOrder), ", day ", int(game->engine->current_day));
    }
}

void Chronicle::NoteGains() {
    constexpr double longest = 15 * 60;
    const std::size_t gains = GainsSoFar();
    if (gains == gains_) return;
    if (gains_ > 0 && Time::RealNow() > gained_ + longest)
        LogInfo("QUIET: nothing new for ", int((Time::RealNow() - gained_) / 60), " minutes, until day ",
                int(Engine::Get()->current_day));
    gains_ = gains;
    gained_ = Time::RealNow();
}

void Chronicle::NoteDay() {
    const Engine& game = *Engine::Get();
    const auto channel = ChannelDAO::getChannel();
    if (!channel || int(game.current_day) == day_) return;
    day_ = int(game.current_day);
    for (const DAO::Video* video : OwnVideos()) {
        if (VideoMaker::EState(video->Status) != VideoMaker::EState::Finish ||
            !told_.insert(video->Id).second)
            continue;
        LogInfo("VIDEO of day ", int(video->Publish_date), ", ", NameOf(VideoType(video->Video_type)),
                video->Id_vidstar != channel->Id_vidstar ? " by a teammate"
                : video->Automatic                       ? " that filmed itself"
                                                         : "",
                ": score ", int(video->Absolute_score), " (", Fixed(video->Percent_score, 2), "), interest ",
                int(video->Interest), ", heat ", video->Starting_trending_1, ", kind ",
                int(video->Trending_video_type), ", ", video->Views, " views (", video->Views_organic,
                " strangers), ", video->Subscribers, " subs, $", int(VideoMaker::Earned(*video)));
    }
    std::int64_t rival = 0;
    for (const DAO::Channel* other : ChannelDAO::allChannels())
        if (other->Id != channel->Id) rival = std::max<std::int64_t>(rival, other->Subscribers);
    for (const Story* request : game.storyFactory->activeStories)
        LogInfo("REQUEST until day ", int(request->data->Finish_date), ": ",
                StoryFactory::TextsOf(*request->data).description);
    LogInfo("DAY ", day_, ": level ", game.vidstar->GetLevel(), ", ", channel->Subscribers, " subs, $",
            int(game.Money()), ", mood ", int(channel->Status), " (videos ", int(channel->ContentDesire),
            ", posts ", int(channel->PublicationDesire), ", outings ", int(channel->ExposureDesire),
            "), best rival ", rival, " subs");
}
