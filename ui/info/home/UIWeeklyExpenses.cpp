#include "ui/info/home/UIWeeklyExpenses.h"

#include "data/tables/Savegame.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/HouseData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/info/home/InfoColab.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/ShowPurse.h"

using namespace platform;

COMPONENT_FROM(UIWeeklyExpenses, UIWindowScreen, spriteHomes, houseName, housePrice, salaryTotals,
               totalExpenses, due, houseImage, money, infoColabs)

static constexpr int firstHouseWithTeam = 2;  // each later house has one more place for a teammate

void UIWeeklyExpenses::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenWhileEnabled(InputEventManager::OnHUDOption, [this](HUDOptions op) { OnHUDOption(op); });
    Ui::Withdraw(News::EType::MONEY);  // the player sees here what the bill was for
}

void UIWeeklyExpenses::FillData() {
    const Engine& engine = *Engine::Get();
    const auto house = std::size_t(engine.current_house);
    const float rent = float(HouseData::alquiler.at(house)), salaries = FillTeam();
    ShowPurse(*money);
    houseName->text = LocaleManager::getLiteral(Join("_title_casa_", engine.current_house));
    if (house < spriteHomes.size()) houseImage->picture = Picture::Load(spriteHomes[house]);
    housePrice->text = LocaleManager::formatMoney(rent, 0);
    salaryTotals->text = LocaleManager::formatMoney(salaries, 0);
    totalExpenses->text = LocaleManager::formatMoney(rent + salaries, 0);
    const bool hasBills = rent + salaries > 0, isInDebt = engine.Money() < 0;
    Show(due, hasBills || isInDebt);
    if (hasBills)
        due->text = LocaleManager::getLiteral(
            engine.savegameData->Unpayed > 0 ? "expenses_owed" : "expenses_due", "date",
            LocaleManager::formatDate(WeeklyExpenses::DayOfNextBill()), "money", totalExpenses->text);
    else
        due->text = LocaleManager::getLiteral("expenses_debt", "date",
                                              LocaleManager::formatDate(WeeklyExpenses::DayDebtEndsGame()));
}

float UIWeeklyExpenses::FillTeam() {
    const Engine& engine = *Engine::Get();
    float salaries = 0;
    std::size_t place = 0;
    for (const auto& teammate : engine.collaborators->collaborators) {
        if (!teammate || teammate->GetID() == engine.vidstar->GetID()) continue;
        const float salary = engine.collaborators->GetCollaboratorSalary(teammate->GetID());
        salaries += salary;
        if (place < infoColabs.size()) infoColabs[place++]->ShowTeammate(*teammate, salary);
    }
    for (; place < infoColabs.size(); ++place) infoColabs[place]->ShowFree(firstHouseWithTeam + int(place));
    return salaries;
}

void UIWeeklyExpenses::OnHUDOption(HUDOptions op) {
    if (op == HUDOptions::Money) OnButtonClose();
}

void UIWeeklyExpenses::OnButtonClose() {
    Out({});
    const Ref<UIGame> hud = UIController::instance->uiGame;
    if (hud) hud->ReturnToMenu();
}
