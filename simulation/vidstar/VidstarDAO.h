// Everybody who makes videos: finds a Vidstar by id, ranks them, picks some by chance.
#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Vidstar;
}
class VidstarController;
struct DataLevelUpItem;

class VidstarDAO {
public:
    ENUM_IN_CLASS(Perks, int, Undefined, Superstar, Ricachon, Enrollado, Lumbreras, Juerguista, Romantico)
    ENUM_IN_CLASS(Profesionality, int, None, Professional, CompanyRepresentant)
    using Registry = std::map<std::int64_t, std::unique_ptr<VidstarController>>;

    static const Registry& Vidstars();  // without the player; built at the first question
    static void Reset();                // everybody is read anew: another game begins
    static void AddNewcomers();         // those whose row came after the registry was built

    // The player's too; none if nobody has the id.
    static DAO::Link<DAO::Vidstar> GetVidstar(std::int64_t id);
    static platform::Ref<VidstarController> GetVidstarController(std::int64_t id);
    static DAO::Link<DAO::Vidstar> GetVidstarPlayer();  // from the table

    static std::vector<DAO::Vidstar*> GetOtherVidstars();

    // Rank 1 has the most subscribers.
    static platform::Ref<VidstarController> GetVidstarAtRanking(int position);
    static platform::Ref<VidstarController> GetRunnerUp();  // while that is the player: the first
    static int GetRanking(const DAO::Vidstar& vidstar);     // 0 without a channel
    static int GetReverseRanking(const DAO::Vidstar& vidstar);
    static std::vector<DAO::Vidstar*> GetBestVidstarsList();  // by experience
    static std::vector<DAO::Vidstar*> GetBestVidstarsList(int fromPos, int length);

    static std::vector<DAO::Vidstar*> GetRandomVidstarsNotControlled(int count);
    static std::vector<DAO::Vidstar*> getRandomVidstarsNotControlledNotIn(
        const std::vector<DAO::Vidstar*>& excluded);
    static DAO::Link<DAO::Vidstar> GetRandomOtherVidstar(std::int64_t excludedId);
    static DAO::Link<DAO::Vidstar> GetRandomOtherProfessionalVidstar(
        const std::function<bool(std::int64_t id)>& isExcluded);

    static std::string GetPerkName(Perks perk);

    static void SaveVidstar(DAO::Vidstar& vidstar);
    static std::vector<DAO::Vidstar*> InsertMultipleVidstars(const std::vector<DAO::Vidstar*>& vidstars);

    static std::vector<DataLevelUpItem> GetItemsForLevel(int level);  // what a new level brings

private:
    static std::unique_ptr<Registry> _vidstars;
};
