#include "simulation/channel/Strikes.h"

#include "data/DAOExcel.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "services/interface/Ui.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

using Status = VideoMaker::StrikeResolutionStatus;
constexpr float deletableDays = .5f;

const DAO::Network* NetworkOf(const DAO::Video& video) {
    const auto member = NetworkDAO::GetNetworkChannel(video.Id_channel);
    return member ? NetworkDAO::GetNetwork(member->Id_network) : nullptr;
}

void CountOneLess() {
    ChannelDAO::num_strikes = std::max(ChannelDAO::num_strikes - 1, 0);
    Ui::Withdraw(News::EType::VIDEO_STRIKE);
    Ui::RefreshAlerts();
}

void Resolve(DAO::Video& video) {
    video.Strike_fixed = int(Status::Resolved);
    video.Save();
    CountOneLess();
}

}  // namespace

bool Strikes::IsOpen(const DAO::Video& video) {
    return video.Strike >= 1 && video.Strike_fixed < int(Status::Resolved);
}

bool Strikes::CanAppeal(const DAO::Video& video) {
    return IsOpen(video) && video.Strike_fixed != int(Status::NetworkTried) && NetworkOf(video);
}

bool Strikes::CanDelete(const DAO::Video& video) {
    return IsOpen(video) && video.Video_age < deletableDays;
}

bool Strikes::ForbidPublishing(std::int64_t channel, std::int64_t vidstar) {
    constexpr std::size_t tooMany = 3;
    const bool isTeamsFirst = vidstar != 0 && vidstar != Engine::Get()->vidstar->GetID() &&
                              ChannelDAO::GetCollaboratedVideos(channel).empty();
    return !isTeamsFirst && ChannelDAO::GetStrikedVideos(channel).size() >= tooMany;
}

bool Strikes::Pay(DAO::Video& video) {
    const float fine = float(NetworkDAO::CalcularMulta(&video));
    if (!IsOpen(video) || (fine > 0 && !Engine::Get()->SpendMoney(fine))) return false;
    Resolve(video);
    return true;
}

bool Strikes::Appeal(DAO::Video& video) {
    if (!CanAppeal(video)) return false;
    if (MathFuncs::CheckProbability(int(NetworkOf(video)->Strike_protection))) {
        Resolve(video);
        return true;
    }
    video.Strike_fixed = int(Status::NetworkTried);
    video.Save();
    return false;
}

bool Strikes::Delete(DAO::Video& video) {
    if (!CanDelete(video)) return false;
    Engine& engine = *Engine::Get();
    if (const Engine::Video online = engine.GetVideoInProgressByID(video.Id))
        engine.CancelVideo(online);
    else
        VideoMaker::DeleteVideoFromDatabase(video.Id);
    CountOneLess();
    return true;
}
