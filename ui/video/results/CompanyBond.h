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
    float LevelAfter() const;
    void Grow();  // the video is published

    // Affinity as a level from 0 to 4.
    static float CalculateCompanyLevelFrom1to4(float affinity);
    static int CapCompanyIncrement(int affinity,
                                   int increment);  // videos lead to the last level and no further

    DAO::Link<const DAO::Company_data> companyData;
    DAO::Link<DAO::Company> company;

private:
    int Gain() const;
};
