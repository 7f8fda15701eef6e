#include "simulation/shops/fashion/ModaBrandNewsDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_brand_news.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

static std::int64_t PlayersLevel() {
    const platform::Ref<Engine> engine = Engine::Get();
    return engine ? engine->vidstar->GetLevel() : 0;
}

void ModaBrandNewsDAO::CreateBrandNewsTableIfNeeded() {
    if (!DAOExcel::Moda_brand_news->fill().empty()) return;
    for (const DAO::Moda_brand* brand : DAOExcel::Moda_brand->fill()) {
        DAO::Moda_brand_news* row = DAOExcel::Moda_brand_news->New();
        row->Id = std::int64_t(brand->Id);
        row->Save();
    }
}
DAO::Link<DAO::Moda_brand_news> ModaBrandNewsDAO::GetBrandNews(std::int64_t brand) {
    return DAOExcel::Moda_brand_news->getByid(brand);
}
bool ModaBrandNewsDAO::CheckIfThereAreNewsByBrandId(std::int64_t brand) {
    const auto news = GetBrandNews(brand);
    return news && news->News == 1 && news->Visited == 0 && news->Level <= PlayersLevel();
}
void ModaBrandNewsDAO::AddNewsByBrandId(std::int64_t brand) {
    const auto news = GetBrandNews(brand);
    if (!news) return;
    news->News = 1;
    news->Visited = 0;
    news->Level = PlayersLevel();
}
void ModaBrandNewsDAO::VisitBrand(std::int64_t brand) {
    const auto news = GetBrandNews(brand);
    if (!news) return;
    news->News = 0;
    news->Visited = 1;
    news->Level = PlayersLevel();  // the player has now seen all garments up to this level
}
