#include "ui/video/results/CompanyBond.h"

#include <algorithm>

#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Music_song.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoMakerMusic.h"

CompanyBond::CompanyBond(const VideoMaker& video) {
    if (const auto* const gaming = dynamic_cast<const VideoMakerGaming*>(&video); gaming && gaming->game)
        companyData = CompanyDAO::GetCompanyById(gaming->game->Id_company);
    if (const auto* const music = dynamic_cast<const VideoMakerMusic*>(&video); music && music->song)
        companyData = CompanyDAO::GetCompanyById(music->song->Id_company_discografica);
    if (companyData) company = CompanyDAO::getUnlockedCompanyById(companyData->Id);
    if (company && company->Unlocked != 1) company = nullptr;
}

float CompanyBond::CalculateCompanyLevelFrom1to4(float affinity) {
    float level = 0, from = 0;
    for (const int next : CompanyDAO::affinityLevels) {
        if (affinity < float(next)) return level + (affinity - from) / (float(next) - from);
        ++level, from = float(next);
    }
    return level;
}

float CompanyBond::LevelNow() const {
    return CalculateCompanyLevelFrom1to4(float(company->Affinity));
}

float CompanyBond::LevelAfter() const {
    const int gain =
        CompanyDAO::GetCompanyActionEffect(CompanyDAO::CompanyAction::RecordVideo, company->Id_company);
    return CalculateCompanyLevelFrom1to4(float(company->Affinity + gain));
}
