// One thing that the player pursues, for the HUD and the journal. Which field counts, its type says.
#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/ui/Style.h"
#include "simulation/stories/Reward.h"
#include "simulation/stories/Story.h"
#include "ui/missions/BoxType.h"

namespace DAO {
struct Mission;
struct Mission_life_data;
struct Network;
struct Network_user;
}  // namespace DAO
enum class EObjetivo : int;

struct BoxMissionData {
    struct Progress {
        std::string text;  // "2/5"; empty if there is nothing to count
        float amount = 0;  // 1: all of it
    };
    struct Look {
        const char* icon;
        platform::Tone backing, fill;
    };

    BoxType type = BoxType::None;
    bool areLessons = false;  // of this week; else the exam
    EObjetivo narrativaObjective{};
    platform::Ref<Story> story;
    const DAO::Mission_life_data* lifeObjective = nullptr;
    DAO::Mission* mission = nullptr;
    const DAO::Network* net = nullptr;
    DAO::Network_user* member = nullptr;

    static std::vector<BoxMissionData> Current(BoxType type);  // all of that type that go on
    static std::vector<BoxMissionData> Completed();

    std::string GetTitle() const;
    Progress GetProgress() const;
    Reward GetReward() const;
    bool IsGone() const;  // a new day lets go of stories that are over; they are listed anew then
    static Look LookOf(BoxType type);

    bool operator==(const BoxMissionData&) const = default;
};
