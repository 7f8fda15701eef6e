// Which brands have something new for the player.
#pragma once
#include <cstdint>

#include "data/Link.h"

namespace DAO {
struct Moda_brand_news;
}  // namespace DAO

class ModaBrandNewsDAO {
public:
    static void CreateBrandNewsTableIfNeeded();
    static DAO::Link<DAO::Moda_brand_news> GetBrandNews(std::int64_t brand);
    static bool CheckIfThereAreNewsByBrandId(std::int64_t brand);
    static void AddNewsByBrandId(std::int64_t brand);
    static void VisitBrand(std::int64_t brand);
};
