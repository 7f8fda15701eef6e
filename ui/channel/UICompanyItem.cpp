#include "ui/channel/UICompanyItem.h"

#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/CompanyDAO.h"
#include "ui/channel/UIChannelSectionCompanies.h"

using namespace platform;

COMPONENT(UICompanyItem, companyButton, companyIcon, companyName, companyRank)

void UICompanyItem::Awake() {
    Listen(companyButton->clicked, [this] { uiCompanies->SelectCompany(index); });
}

// With keys or gamepad, moving to a company selects it.
void UICompanyItem::Update() {
    if (Focus::IsRingShown() && companyButton->IsFocused() && !companyButton->isChosen)
        uiCompanies->SelectCompany(index);
}

void UICompanyItem::initialize(UIChannelSectionCompanies& companies, const DAO::Company_data& company,
                               int index) {
    uiCompanies = &companies;
    this->index = index;
    const bool isEnabled = CompanyDAO::getUnlockedCompanyById(company.Id)->Unlocked == 1;
    companyIcon->picture = CompanyDAO::GetCompanyImage(&company);
    companyIcon->grey = !isEnabled;
    companyName->text = CompanyDAO::GetCompanyName(&company);
    companyRank->text =
        isEnabled ? LocaleManager::Labelled(LocaleManager::getLiteral("rank"),
                                            ToText(std::int64_t(CompanyDAO::getCompanyLevel(company.Id))))
                  : LocaleManager::getLiteral("unknown");
    companyButton->interactable = isEnabled;
    companyButton->endGlyph = isEnabled ? "next" : "lock";
    companyButton->isChosen = index == companies.indexSelected;
}
