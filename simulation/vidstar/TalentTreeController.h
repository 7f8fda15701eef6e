// Loads the talents of the current channel, and raises them: `talentController` of Engine.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace DAO {
struct Talent_tree;
}
class Talent;
class TalentTree;
enum class ChannelType : int;

class TalentTreeController {
public:
    TalentTreeController();
    ~TalentTreeController();

    void loadTalents(ChannelType channelType);
    static std::vector<const DAO::Talent_tree*> getChannelTalents();  // those that cost points
    void OnLevelUp();
    static std::string GetTalentName(int talentId);  // as the player reads it
    // What it brings at that rank, as the player reads it.
    static std::string GetDescription(const Talent& talent, int rank);
    std::string getConditionsAsString(const Talent& talent) const;
    bool rankUp(int talentId, bool forced);                          // costs a talent point unless forced
    static std::vector<int> getIdConditions(std::string_view text);  // "12#13"

    std::unique_ptr<TalentTree> talentTree;  // empty before loadTalents
    std::vector<const DAO::Talent_tree*> talentsBD;
};
