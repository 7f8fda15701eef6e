#include "simulation/shops/fashion/ModaBrandNewsDAO.h"

#include "platform/core/Unbuilt.h"

void ModaBrandNewsDAO::CreateBrandNewsTableIfNeeded() {
    // One row for each brand, with its Id.
    UNBUILT;
}
DAO::Link<DAO::Moda_brand_news> ModaBrandNewsDAO::GetBrandNews(std::int64_t brand) {
    return UNBUILT;
}
bool ModaBrandNewsDAO::CheckIfThereAreNewsByBrandId(std::int64_t brand) {
    // News, not Visited, and Level reached.
    return UNBUILT;
}
void ModaBrandNewsDAO::AddNewsByBrandId(std::int64_t brand) {
    // With the player's level.
    UNBUILT;
}
void ModaBrandNewsDAO::VisitBrand(std::int64_t brand) {
    UNBUILT;
}
