// Which videos a channel has made, and which hints about videos the player has noted.
#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Video_adecuantion_hint.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelState.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

namespace {

constexpr int Rendering = 3, Published = 6, Comments = 10;  // values of VideoMaker::EState
bool IsDone(const DAO::Video& video) {
    return video.Status >= Rendering && video.Status <= Comments;
}

int OldestFirst(const DAO::Video& a, const DAO::Video& b) {
    return a.Id < b.Id ? -1 : a.Id > b.Id;
}
int NewestVideoFirst(const DAO::Video& a, const DAO::Video& b) {
    return OldestFirst(b, a);
}

template <class Test>
std::int64_t Count(Test&& test) {
    std::int64_t count = 0;
    for (const DAO::Video* video : DAOExcel::Video->fill()) count += test(*video);
    return count;
}

}  // namespace

ChannelDAO::Videos ChannelDAO::GetVideosDone(std::int64_t id_channel, std::int64_t id_entity,
                                             VideoType type) {
    return DAOExcel::Video->FillData([&](const DAO::Video& video) {
        return video.Id_savegame == Engine::savegame && video.Id_channel == id_channel &&
               video.Extra_id == id_entity && video.Video_type == int(type) && IsDone(video);
    });
}

int ChannelDAO::GetNumberVideosDone(std::int64_t id_channel, std::int64_t id_entity, VideoType type) {
    return int(GetVideosDone(id_channel, id_entity, type).size());
}

int ChannelDAO::GetNumberVideosDonePerEntity(std::int64_t id_channel, std::int64_t id_entity) {
    return int(Count([&](const DAO::Video& video) {
        return video.Id_savegame == Engine::savegame && video.Id_channel == id_channel &&
               video.Extra_id == id_entity && IsDone(video);
    }));
}

std::int64_t ChannelDAO::GetNumberVideosByType(VideoType type) {
    return Count([&](const DAO::Video& video) { return video.Video_type == int(type) && IsDone(video); });
}

std::int64_t ChannelDAO::GetNumberVideosSameInterviewed(VideoType type, std::int64_t id_interviewed) {
    return Count([&](const DAO::Video& video) {
        return video.Video_type == int(type) && video.Id_interviewed == id_interviewed && IsDone(video);
    });
}

std::int64_t ChannelDAO::GetNumberVideosByTypeLastDays(VideoType type, std::int64_t days) {
    const float since = Engine::Get()->current_day - float(days);
    return Count([&](const DAO::Video& video) {
        return video.Video_type == int(type) && video.Publish_date >= since && IsDone(video);
    });
}

std::int64_t ChannelDAO::GetNumberVideosSameExtraID(std::int64_t id_entity, VideoType type,
                                                    std::int64_t extra_id, std::string_view num_extra_id) {
    const auto column = num_extra_id == "2"   ? &DAO::Video::Extra_id2
                        : num_extra_id == "3" ? &DAO::Video::Extra_id3
                                              : nullptr;
    if (!column) return 0;
    return Count([&](const DAO::Video& video) {
        return video.Video_type == int(type) && video.Extra_id == id_entity && video.*column == extra_id &&
               IsDone(video);
    });
}

std::int64_t ChannelDAO::GetNumberVideosSameExtraIDs(std::int64_t id_entity, VideoType type,
                                                     std::int64_t extra_id2, std::int64_t extra_id3) {
    return Count([&](const DAO::Video& video) {
        return video.Video_type == int(type) && video.Extra_id == id_entity && video.Extra_id2 == extra_id2 &&
               video.Extra_id3 == extra_id3 && IsDone(video);
    });
}

ChannelDAO::Videos ChannelDAO::GetFirstItemVideos(std::int64_t itemID, std::int64_t channelId, int num) {
    return DAOExcel::Video->FillData(
        [&](const DAO::Video& video) {
            return video.Id_savegame == Engine::savegame && video.Extra_id == itemID &&
                   video.Id_channel == channelId && IsDone(video);
        },
        OldestFirst, num);
}

ChannelDAO::Videos ChannelDAO::GetLastVideos(std::int64_t channelId, int num) {
    return DAOExcel::Video->FillData(
        [&](const DAO::Video& video) {
            return video.Id_savegame == Engine::savegame && video.Id_channel == channelId &&
                   video.Status >= Published && video.Status <= Comments;
        },
        NewestVideoFirst, num);
}

DAO::Link<DAO::Video> ChannelDAO::GetLastRecordedVideo(std::int64_t channelId) {
    DAO::Video* last = nullptr;
    for (DAO::Video* video : DAOExcel::Video->fill())
        if (video->Id_savegame == Engine::savegame && video->Id_channel == channelId && IsDone(*video) &&
            (!last || video->Id > last->Id))
            last = video;
    return last;
}

int ChannelDAO::GetTotalVideosDone() {
    return int(Count(IsDone));
}

ChannelDAO::Videos ChannelDAO::GetCollaboratedVideos(std::int64_t id_channel) {
    const std::int64_t player = Engine::Get()->vidstar->GetID();
    return DAOExcel::Video->FillData([&](const DAO::Video& video) {
        return video.Id_channel == id_channel && video.Id_vidstar != player && IsDone(video);
    });
}

float ChannelDAO::GetIncomeLastMonth() {
    const float since = Engine::Get()->current_day - 30;
    float income = 0;
    for (const DAO::Video* video : DAOExcel::Video->fill())
        if (video->Id_savegame == Engine::savegame && video->Publish_date >= since)
            income += VideoMaker::Earned(*video);
    return income;
}

// ---- Hints that the player has noted. Each belongs to a type of channel.

const std::vector<DAO::Video_adecuantion_hint*>& ChannelDAO::VideoAdecuationHints() {
    auto& hints = ChannelState::Get().hints;
    if (!hints) hints = DAOExcel::Video_adecuantion_hint->fillById_channel(int(Engine::GetChannelType()));
    return *hints;
}

bool ChannelDAO::existsHint(std::int64_t itemType, std::int64_t info, int hintType) {
    return std::ranges::any_of(VideoAdecuationHints(), [&](const DAO::Video_adecuantion_hint* hint) {
        return hint->Item_type == itemType && hint->Info == info && hint->Hint_type == hintType;
    });
}

void ChannelDAO::addHint(std::int64_t itemType, std::int64_t info, int hintType) {
    if (existsHint(itemType, info, hintType)) return;
    DAO::Video_adecuantion_hint& hint = *DAOExcel::Video_adecuantion_hint->New();
    hint.Info = info;
    hint.Item_type = itemType;
    hint.Hint_type = hintType;
    hint.Id_channel = int(Engine::GetChannelType());
    hint.Save();
    ChannelState::Get().hints.reset();
}
