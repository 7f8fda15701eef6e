// Whether a small story fits the place, the channel and what has been told before.
#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Mini_historia_response.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Video.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using Historia = MiniHistorias::Historia;

namespace {

bool IsCorrectEscenario(std::string_view name) {
    using Where = MiniHistorias::Escenario;
    switch (platform::FromName<Where>(name).value_or(Where::Cualquiera)) {
        case Where::Cualquiera:
            return true;
        case Where::CasaCualquiera:
            return Loader::IsInHouse();
        case Where::FeriaCualquiera:
            return Loader::Here().isFair;
        case Where::FiestaEnCasa:
            return Loader::IsInHouse() && Game::instance->IsPartyOn();
        default:
            return name == platform::NameOf(Loader::ActualScene);
    }
}

// `answer` is 1 for yes, -1 for no, 0 for either.
bool WasAnswered(std::int64_t id, std::int64_t answer) {
    return std::ranges::any_of(
        DAOExcel::Mini_historia_response->fill(), [=](const DAO::Mini_historia_response* row) {
            return row->Id_minihistoria == id && (answer == 0 || row->Response == answer);
        });
}

std::optional<std::int64_t> ValueOf(MiniHistorias::ConditionVar what, const DAO::Video* video) {
    using enum MiniHistorias::ConditionVar;
    constexpr std::int64_t mostComments = 5;  // on a video
    const DAO::Channel& channel = *ChannelDAO::getChannel();
    if (what == TotalSubscribers) return channel.Subscribers;
    if (what == TotalViews) return channel.Views;
    if (what == StatusSuscribers) return std::int64_t(channel.Status);
    if (what == TotalCash) return std::int64_t(Engine::Get()->Money());
    if (what == PlayerLevel) return Engine::Get()->vidstar->mainLevel;
    if (!video) return std::nullopt;
    if (what == LastVideoSubs) return video->Subscribers;
    if (what == LastVideosViews) return video->Views;
    if (what == LastVideoLikes) return video->Num_likes_comments;
    if (what == LastVideoDislikes) return mostComments - video->Num_likes_comments;
    return std::int64_t(video->Money);
}

}  // namespace

bool MiniHistorias::MeetsCondition(const Historia& history, const DAO::Video* video) {
    const auto what = platform::FromName<ConditionVar>(history.Var_name);
    if (!what) return false;
    if (what == ConditionVar::None) return true;
    const std::optional<std::int64_t> value = ValueOf(*what, video);
    return value && *value >= std::max<std::int64_t>(history.Var_min, 0) &&
           (history.Var_max < 1 || *value <= history.Var_max);
}

bool MiniHistorias::CanBeTold(const Historia& history) {
    const bool isRepeated = history.Repetible == 1
                                ? DAO::SavedNumber(LastToldAt(history.Keypoint)) == history.Id
                                : WasAnswered(history.Id, 0);
    return (history.Channel_type == -1 || history.Channel_type == int(Engine::GetChannelType())) &&
           IsCorrectEscenario(history.Escenario) && !isRepeated &&
           (history.Parent == 0 || WasAnswered(history.Parent, history.Parent_answer));
}
