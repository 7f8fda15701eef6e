// Plans a fashion show.
#pragma once
#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Moda_catwalk_data;
}  // namespace DAO

class UIModaCreateCatwalk : public UIWindowScreen {
public:
    DAO::Moda_catwalk_data* m_predefinedData = nullptr;  // one that is given; none: a new one
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InitializeData();
    void SetPredefinedCatwalk(DAO::Moda_catwalk_data* showData) { m_predefinedData = showData; }
    void OnClickR();
    void OnClickL();
    void OnDateDropdown();
    void OnBrandToggle();
    void OnModelsDropdown();
    void OnRecordVideo() {}
    void OnCreateCatwalk();
    void OnButtonClose() override;
};
