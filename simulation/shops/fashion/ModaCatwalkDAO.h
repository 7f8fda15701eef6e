// Shows on the catwalk: what one can arrange, what it costs, and what it brings.
#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Cloth_color;
struct Company_data;
struct Event;
struct Moda_brand;
struct Moda_catwalk_data;
struct Moda_minigame_shows;
}  // namespace DAO
enum class ModaStyle : int;

class ModaCatwalkDAO {
public:
    ENUM_IN_CLASS(EDifficulty, int, EASY, NORMAL, HARD)
    using Row = DAO::Link<DAO::Moda_catwalk_data>;
    static constexpr std::array<int, 5> DatesInDays{2, 4, 6, 8, 10};
    static constexpr std::array<int, 3> CatwalkRecordVideoPrices{50, 150, 250};
    static constexpr int CatwalkFrequency = 7;  // days
    static constexpr int Catwalk_EventData_Id = 32, NumberOfAvailableBrands = 3;

    static bool CanCreateCatwalk();
    static float GetTimeLeftNextCatwalk();
    static bool CanCreateShow(int show);
    static bool CanRecordVideo();
    static int RecordVideoPrice(int show);
    static bool IsKnownBrand(std::int64_t brand);
    static std::vector<std::int64_t> GetAvailableBrands(int seed);

    static std::int64_t CreateCatwalkData(DAO::Event& event, std::string_view show, std::int64_t brand,
                                          bool organizedByBrand, int models, bool recordVideo,
                                          EDifficulty difficulty, std::int64_t scoreToBeat);
    static void UpdateCatwalkData(DAO::Moda_catwalk_data& catwalk, std::string_view show, std::int64_t brand,
                                  int models, bool recordVideo, EDifficulty difficulty);
    static Row GetCatwalkById(std::int64_t id);
    static Row GetCatwalkData(const DAO::Event& event);
    using Show = DAO::Link<const DAO::Moda_minigame_shows>;
    static Show GetShow(const DAO::Moda_catwalk_data& catwalk);
    static DAO::Link<const DAO::Moda_brand> GetBrand(const DAO::Moda_catwalk_data& catwalk);
    static DAO::Link<const DAO::Company_data> GetCompany(const DAO::Moda_catwalk_data& catwalk);
    static std::vector<const DAO::Cloth_color*> GetAvailableColors();
    static std::vector<ModaStyle> GetAvailableStyles(const DAO::Moda_catwalk_data& catwalk);

    // ---- Shows by name and by the number of models.
    static std::vector<std::string> GetAllShowDifferentKeys();
    static Show FindShow(std::string_view show, EDifficulty difficulty);
    static std::string GetShowNameLiteral(std::string_view show);
    static std::pair<int, int> GetModelsRange(std::string_view show);
    static EDifficulty GetDifficulty(std::string_view show, int models);
    static EDifficulty Parse(std::string_view text);
    static std::int64_t GetPreviewTime(std::string_view show, EDifficulty difficulty);  // seconds
    static std::int64_t GetCatwalkPrice(std::string_view show, EDifficulty difficulty);

    // ---- The result, in per cent of the best one.
    static std::size_t GetRank(std::int64_t score);  // 0 for an S, 1 for an A ... 6 for an F
    static int GetScorePercentage(const DAO::Moda_catwalk_data* catwalk);
    static int GetCommentResult(std::int64_t score);
    static int GetInterestResult(std::int64_t score);
    static std::int64_t GetRewardCash(const DAO::Moda_minigame_shows& show, std::int64_t score);
    static std::int64_t GetRewardSubs(const DAO::Moda_minigame_shows& show, std::int64_t score);
};
