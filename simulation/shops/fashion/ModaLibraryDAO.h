// Fashion: outfits of this run, seasons, styles, and what goes with what.
#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Routine.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cloth_color;
struct Cloth_item;
struct Moda_adeq_color;
struct Moda_adeq_makeup;
struct Moda_adeq_style;
struct Moda_brand;
struct Moda_makeup_data;
struct Moda_seasons_data;
struct Moda_set;
struct Moda_shop_data;
}  // namespace DAO
class Engine;
enum class ModaSeason : int;
enum class ModaStyle : int;
enum class PuchaseState : int;

class ModaLibraryDAO {
public:
    using Set = DAO::Link<DAO::Moda_set>;
    using Sets = std::vector<DAO::Moda_set*>;
    using Clothes = std::vector<const DAO::Cloth_item*>;
    using Makeup = DAO::Link<const DAO::Moda_makeup_data>;
    using Makeups = std::vector<const DAO::Moda_makeup_data*>;
    using Product = DAO::Link<const DAO::Moda_shop_data>;
    using Products = std::vector<const DAO::Moda_shop_data*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static void Init();
    static void createLibrary(Engine& engine);  // what a new game begins with
    static DAO::Link<const DAO::Cloth_color> COLOR_NONE;
    static platform::Routine Update(float current_date);

    // ---- Outfits.
    static Set GetModaSetForId(std::int64_t id);
    static Sets GetOwnedSets(int start, int limit, std::int64_t style);
    static Sets GetOwnedSetsNotComposed(int limit, std::int64_t style);
    static Sets GetAllSetsCreatedByPlayer();
    static Clothes GetUsedClothsFromSet(const DAO::Moda_set* set);
    static int GetNumClothsFromSet(const DAO::Moda_set* set);
    static int GetModifiedClothsFromSet(const DAO::Moda_set* set);
    static DAO::Link<const DAO::Moda_brand> GetEndorsedBrandFromSet(const DAO::Moda_set* set, int& count);
    static Set GetModaSetByUniqueIdentifier(std::string_view identifier);
    static PuchaseState GetModaShopItemOwnedState(std::int64_t id);
    static void RemoveModaSet(std::int64_t id);
    static float GetCurrentTrending(const DAO::Moda_set& set);
    static int GetCurrentTrendingImage(const DAO::Moda_set& set, float day);
    static int GetNumStarsRating(std::int64_t rating);
    static Sprite GetSpecialModaImage(const DAO::Moda_set& set);
    static bool sendCompanyPresentModaSet(std::int64_t idCompany);

    // ---- Seasons.
    static DAO::Link<const DAO::Moda_seasons_data> GetSeasonData();
    static ModaSeason GetSeason();
    static ModaSeason getSeasonByString(std::string_view text);
    static std::string getSeasonName(ModaSeason season);
    static std::string GetSeasonInSentence(const DAO::Moda_seasons_data& month);
    static Sprite getSeasonIcon(ModaSeason season);

    // ---- Styles.
    static ModaStyle GetStyleByName(std::string_view text);
    static std::string GetStyleName(ModaStyle style);
    static Sprite GetStyleIcon(ModaStyle style);

    // ---- Makeup, and what stands behind.
    static Makeups GetAllMakeups();
    static Makeups GetUnlokedMakeups();
    static Makeup GetModaMakeupForId(std::int64_t id);
    static Makeup GetModaMakeupByName(std::string_view name);
    static Makeup GetMakeupIfOwned(std::int64_t id);
    static Sprite GetMakeupImage(const DAO::Moda_makeup_data& makeup);
    static Product GetAtrezzo(std::int64_t id);
    static Products GetAllAtrezzos();
    static Products GetAllAtrezzosByHouse();
    static Products GetOwnedAtrezzos();

    // ---- What goes with what. Each gives none if nobody has thought about it.
    static bool AreColorsFromSameFamily(std::string_view color1, std::string_view color2);
    static DAO::Link<const DAO::Moda_adeq_color> GetcolorAdequation(const DAO::Cloth_color& color1,
                                                                    const DAO::Cloth_color& color2);
    static DAO::Link<const DAO::Moda_adeq_style> GetStyleAdequation(ModaStyle style1, ModaStyle style2);
    static DAO::Link<const DAO::Moda_adeq_makeup> GetMakeupAdequation(std::int64_t makeup);
    static std::int64_t GetStyleAtrezzoAdecuation(ModaStyle style, std::string_view product);
    // At which place stands what was learnt; none if it was nothing new.
    static std::optional<std::size_t> AddMakeupHintByStyles(const DAO::Moda_makeup_data& makeup,
                                                            ModaStyle style1, ModaStyle style2);
    static bool CheckIfMakeUpHintsAreFullDiscovered(const DAO::Moda_makeup_data& makeup);
};
