// The company whose game or song a video shows, and how much closer the video brings it.
#pragma once
#include "data/Link.h"

namespace DAO {
struct Company;
struct Company_data;
}  // namespace DAO
class VideoMaker;

class CompanyBond {
public:
    CompanyBond() = default;
    explicit CompanyBond(const VideoMaker& video);
    explicit operator bool() const { return bool(company); }  // only of a company that knows the player

    float LevelNow() const;
    float LevelAfter() const;  // once the video is published, which is when its maker credits the company

    // Affinity as a level from 0 to 4.
    static float CalculateCompanyLevelFrom1to4(float affinity);

    DAO::Link<const DAO::Company_data> companyData;
    DAO::Link<DAO::Company> company;
};
