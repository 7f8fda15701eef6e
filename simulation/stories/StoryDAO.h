// Questions to the stories of this save and to their design rows.
#pragma once
#include <cstdint>
#include <optional>
#include <vector>

#include "data/Link.h"
#include "simulation/stories/EStoryType.h"

namespace DAO {
struct Story;
struct Story_data;
}  // namespace DAO

class StoryDAO {
public:
    using EStoryType = ::EStoryType;
    using Stories = std::vector<DAO::Story*>;

    // `type` is the id of a row of Story_data.
    static DAO::Link<DAO::Story> GetStory(std::int64_t type);
    static DAO::Link<DAO::Story> GetLastStory(std::int64_t type);      // made last
    static DAO::Link<DAO::Story> GetLastEndingStory(EStoryType kind);  // with the latest deadline
    static Stories GetStorys(std::int64_t type);

    static std::vector<const DAO::Story_data*> GetStorydatas(EStoryType kind);
    static DAO::Link<const DAO::Story_data> GetStoryData(EStoryType kind);  // the one with the lowest id

    static std::optional<EStoryType> KindOf(const DAO::Story& row);  // none without a design row
    static bool AsksForVideo(const DAO::Story& row);                 // about a game, song, recipe or outfit
    static bool IsCommission(const DAO::Story& row);  // that, or a video away from home: not an event

    // The open commission that somebody of the team was given by the player, and still has to film or send.
    static DAO::Link<DAO::Story> GetAssignedStory(std::int64_t collaboratorId);
    // Takes back the one that they are filming, or else the most urgent one.
    static void RemoveAssignedStory(std::int64_t collaboratorId);
};
