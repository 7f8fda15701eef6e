// The companies of this kind of channel, and how they get on with the player.
#pragma once
#include <string>
#include <vector>

#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

namespace platform {
class Button;
class Image;
class Label;
class Portrait;
class ProgressBar;
class VirtualList;
class Widget;
}  // namespace platform
namespace DAO {
struct Company_data;
}

class UIChannelSectionCompanies : public UIChannelScreenSection {
public:
    void Awake() override;
    void FillData(DAO::Channel& channel) override;
    void SelectCompany(int index);  // of CompanyDAO::Companies; -1: none
    void OnClickCollectReward();

    std::string companyNameToOpen;  // at the next fill
    int indexSelected = -1;

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> listContent;
    platform::Ref<platform::SceneObject> boxProfile, boxEmptyProfile;
    platform::Ref<platform::Label> companyName, companyType, representanteName, rank, nextRank;
    platform::Ref<platform::Image> companyIcon, companyTypeIcon;
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<platform::ProgressBar> sliderValue;
    std::vector<platform::Ref<platform::Widget>> Textos;  // what ranks 1 to 4 bring
    std::vector<platform::Ref<platform::Label>> goodTexts, badTexts;
    platform::Ref<platform::SceneObject> minds;
    platform::Ref<platform::Button> collectReward;

private:
    void FillProfile();
    void FillRank();
    void FillActions();

    DAO::Link<const DAO::Company_data> companyDataSelected;
};
