// How the evening went, and what it earned.
#pragma once
#include <functional>

#include "platform/core/Event.h"
#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Cocina_desafio_data;
struct Event;
}  // namespace DAO

class UIDesafioCocinaResult : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InitializeData();
    void initializeGeneralValues();
    void initializeStep1Values();
    void initializeStep2Values();
    void onClickNextStep();
    void ButtonClose() { Out({}); }

    DAO::Cocina_desafio_data* desafio = nullptr;
    DAO::Event* eventt = nullptr;
    int restaurantNum = 0;

private:
    platform::Subscription cancel_;
};
