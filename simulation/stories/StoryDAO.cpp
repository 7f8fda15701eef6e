#include "simulation/stories/StoryDAO.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"

using DAO::DAOExcel;

namespace {

DAO::Story* Latest(const StoryDAO::Stories& rows, float DAO::Story::* date) {
    const auto latest = std::ranges::max_element(rows, {}, date);
    return latest == rows.end() ? nullptr : *latest;
}

}  // namespace

StoryDAO::Stories StoryDAO::GetStorys(std::int64_t type) {
    return DAOExcel::Story->FillData([type](const DAO::Story& row) {
        return row.Id_savegame == Engine::GetSavegame() && row.Type == type;
    });
}

DAO::Link<DAO::Story> StoryDAO::GetStory(std::int64_t type) {
    const Stories rows = GetStorys(type);
    return rows.empty() ? nullptr : rows.front();
}

DAO::Link<DAO::Story> StoryDAO::GetLastStory(std::int64_t type) {
    return Latest(GetStorys(type), &DAO::Story::Creation_date);
}

DAO::Link<DAO::Story> StoryDAO::GetLastEndingStory(EStoryType kind) {
    return Latest(GetStorys(GetStoryData(kind)->Id), &DAO::Story::Finish_date);
}

// ---- Kinds of stories

std::vector<const DAO::Story_data*> StoryDAO::GetStorydatas(EStoryType kind) {
    return DAOExcel::Story_data->FillData(
        [name = platform::NameOf(kind)](const DAO::Story_data& row) { return row.Name == name; });
}

DAO::Link<const DAO::Story_data> StoryDAO::GetStoryData(EStoryType kind) {
    const auto rows = GetStorydatas(kind);
    const auto lowest =
        std::ranges::min_element(rows, {}, [](const DAO::Story_data* row) { return std::int64_t(row->Id); });
    return lowest == rows.end() ? nullptr : *lowest;
}

std::optional<EStoryType> StoryDAO::KindOf(const DAO::Story& row) {
    const auto design = DAOExcel::Story_data->getByid(row.Type);
    return design ? platform::FromName<EStoryType>(design->Name) : std::nullopt;
}

bool StoryDAO::AsksForVideo(const DAO::Story& row) {
    using enum EStoryType;
    const auto kind = KindOf(row);
    return kind == MakeVideoGaming || kind == MakeVideoMusic || kind == MakeVideoCocina ||
           kind == MakeVideoModa;
}

bool StoryDAO::IsCommission(const DAO::Story& row) {
    const auto kind = KindOf(row);
    return AsksForVideo(row) || kind == EStoryType::MakeVideoOutside ||
           kind == EStoryType::MakeVideoCocinaOutside;
}

// ---- Commissions that the player handed on to the team

// True if the teammate's video for this request is on its way or online. It may gather views for days until
// a network is content, and the teammate can make another video meanwhile.
static bool IsSent(const DAO::Story& row) {
    using enum VideoMaker::EState;
    const Engine& engine = *Engine::Get();
    const Engine::Video video =
        engine.GetVideoInProgressByVidstarStory(row.Id_colaborator, engine.storyFactory->GetStory(row));
    return video && (VideoMaker::IsVideoPostProducing(video->status) || video->status == Published ||
                     video->status == Comments);
}

// The requests that the teammate still has to film or send, the most urgent one first.
static StoryDAO::Stories RequestsFor(std::int64_t collaboratorId) {
    StoryDAO::Stories open = DAOExcel::Story->FillData([&](const DAO::Story& row) {
        return row.Id_colaborator == collaboratorId && row.Complete == 0 &&
               row.Finish_date > Engine::Get()->current_day && StoryDAO::AsksForVideo(row) && !IsSent(row);
    });
    std::ranges::stable_sort(open, {}, &DAO::Story::Finish_date);
    return open;
}

DAO::Link<DAO::Story> StoryDAO::GetAssignedStory(std::int64_t collaboratorId) {
    const Stories open = RequestsFor(collaboratorId);
    return open.empty() ? nullptr : open.front();
}

void StoryDAO::RemoveAssignedStory(std::int64_t collaboratorId) {
    const Engine& engine = *Engine::Get();
    const Engine::Video film = engine.GetCurrentWorkingVideo(collaboratorId);
    for (const DAO::Story* row : RequestsFor(collaboratorId))
        if (Story* const story = engine.storyFactory->GetStory(*row);
            story && (!film || story->IsValidVideo(*film)))
            return story->AssignStory(0);
}
