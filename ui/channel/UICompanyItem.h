// One company in the list.
#pragma once
#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Company_data;
}
class UIChannelSectionCompanies;

class UICompanyItem : public platform::Component {
public:
    void initialize(UIChannelSectionCompanies& companies, const DAO::Company_data& company, int index,
                    bool enabled);
    void onClickCompany();
    void OnClickPAD();
    void setNotSelected();

    DAO::Link<const DAO::Company_data> company;

    void Update() override;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
