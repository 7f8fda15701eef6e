// One thing that the player pursues. Which field counts, its type says.
#pragma once
#include <string>
#include <utility>

#include "ui/missions/BoxType.h"

namespace DAO {
struct Exam;
struct Mission;
struct Mission_data;
struct Mission_life_data;
struct Network;
struct Network_user;
}  // namespace DAO
class Story;
enum class EObjetivo : int;

struct BoxMissionData {
    BoxType type = BoxType::None;
    EObjetivo narrativaObjective{};
    Story* story = nullptr;
    std::pair<std::string, const DAO::Mission_life_data*> lifeObjective;
    DAO::Mission* mission = nullptr;
    const DAO::Mission_data* mData = nullptr;
    const DAO::Network* net = nullptr;
    DAO::Network_user* member = nullptr;
    DAO::Exam* nextExam = nullptr;
};
