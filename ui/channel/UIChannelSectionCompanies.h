// The companies of this kind of channel, and how they get on with the player.
#pragma once
#include <string>

#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

namespace DAO {
struct Company;
struct Company_data;
}  // namespace DAO

class UIChannelSectionCompanies : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel, bool findInfraction) override;
    void SelectCompany(int index, const DAO::Company_data& company);
    void OnClickCollectReward();

    bool wantToOpenSpecificCompany = false;
    std::string companyNameToOpen;
    DAO::Link<const DAO::Company_data> companyDataSelected;
    DAO::Link<DAO::Company> companyAffinity;
    int indexSelected = -1;
};
