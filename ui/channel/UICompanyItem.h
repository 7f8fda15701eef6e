// One company in the list.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class ListRow;
}  // namespace platform
namespace DAO {
struct Company_data;
}
class UIChannelSectionCompanies;

class UICompanyItem : public platform::Component {
public:
    void Awake() override;
    void Update() override;
    void initialize(UIChannelSectionCompanies& companies, const DAO::Company_data& company, int index);

    // ---- Set by its template.
    platform::Ref<platform::ListRow> companyButton;
    platform::Ref<platform::Image> companyIcon;
    platform::Ref<platform::Label> companyName, companyRank;

private:
    platform::Ref<UIChannelSectionCompanies> uiCompanies;
    int index = 0;
};
