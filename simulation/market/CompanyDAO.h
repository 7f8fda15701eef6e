// The companies that sponsor the channel, and how well they like the player.
#pragma once
#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Company;
struct Company_data;
}  // namespace DAO
class VidstarController;

class CompanyDAO {
public:
    ENUM_IN_CLASS(CompanyType, int, Artist = 1, Record = 2, Instruments = 3, Consoles = 4, Games = 5,
                  Mobiles = 6, Utensilios = 7, Recetas = 8, Ingredientes = 9, Ropa = 10)
    ENUM_IN_CLASS(CompanyAction, int, None, RecordVideo, InterviewNPC, AcceptOrder, AssistToEvent,
                  RefuseOrder, RefuseEvent, CompetencyAcceptOrder, CompetencyRefuseOrder,
                  CompetencyAssistToEvent, MinigameModa, CompetencyMinigameModa)
    using DesignRows = std::vector<const DAO::Company_data*>;
    using Rows = std::vector<DAO::Company*>;

    static constexpr std::array<int, 4> affinityLevels{10, 30, 60, 100};
    static constexpr int maxAffinity = 149, levelOfPresents = 3;
    static const std::array<std::string_view, 12> companyActionLiterals;  // text keys
    static std::array<int, 12> companyActionRewards;                      // affinity for each action

    static void Init();
    static platform::Routine Update(float current_date);

    // ---- The companies of the current kind of channel.
    static const DesignRows& Companies();
    static DAO::Link<const DAO::Company_data> GetCompanyById(std::int64_t id);
    static DesignRows GetRecords();  // the record labels
    static DAO::Link<const DAO::Company_data> GetRandomRecord();
    static std::string GetCompanyName(const DAO::Company_data* company);
    static std::string GetCompanyName(std::int64_t id);
    static std::shared_ptr<platform::Picture> GetCompanyImage(const DAO::Company_data* company);
    static std::shared_ptr<platform::Picture> GetCompanyImage(std::int64_t id);
    static std::shared_ptr<platform::Picture> GetCompanyTypeImage(const DAO::Company_data& company);
    static std::int64_t getCompanyCompetency(std::int64_t id);  // the rival company; 0 or less: none

    // ---- What the player has to do with them.
    static const Rows& UnlockedCompanies();
    static DAO::Link<DAO::Company> getUnlockedCompanyById(std::int64_t id);
    static Rows GetUnlockedCompaniesWithCompetencies();
    static Rows GetUnlockedCompaniesWithoutCompetencies();
    static DAO::Link<DAO::Company> GetRandomUnlockedCompany();
    static bool isCompanyUnlocked();  // any
    static void UnlockCompany(std::int64_t id);
    static int getCompanyLevel(std::int64_t id);                          // 0 to 4
    static bool SetCompanyAction(CompanyAction action, std::int64_t id);  // true if the level changed
    static int GetCompanyActionEffect(CompanyAction action, std::int64_t id);
    static bool HearsOf(CompanyType trade, CompanyAction action);  // only that counts, and its page tells it

    // ---- Who speaks for them.
    static void createCompanyNPC(std::int64_t id);
    static platform::Ref<VidstarController> GetVidstarControlerCompany(std::int64_t id);
    static DAO::Link<const DAO::Company_data> GetCompanyByRepresentant(std::int64_t vidstarId);

    static void PrepareCompanyPresents(float current_date);
    static void CollectCompanyPresent(std::int64_t id);
};
