#include "ui/info/home/UIInfoHouse.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Exam.h"
#include "data/tables/Savegame.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/Moving.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "ui/framework/UIController.h"
#include "ui/info/home/UIInfoHouseBox.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

COMPONENT_FROM(UIInfoHouse, UIWindowScreen, spriteHomes, housesBox, move_button, leftButton, rightButton,
               notYet, PADImageLeft, PADImageRight)

static constexpr int housesOnPage = 3, lastHouse = 5;

static bool IsWalkingOut() {
    return HouseRules::GetPlayer().QueueContainsAction(EOrderActions::OA_Move);
}

// Returns whether the move is paid, but the player is still in the old house.
static bool IsBetweenHouses() {
    return Loader::HouseChangePending && Loader::Here().house == Engine::Get()->current_house - 1;
}

// Returns whether the player must still answer the friend who asks to come along to the new house.
static bool IsFriendToBeAsked() {
    return Engine::Get()->narrativa->IsPasoStarted(Paso::Casa2_Cambiar);
}

// Returns the question before a move. It also tells the player what will change, such as the bills.
static std::string AskToMove() {
    const Engine& engine = *Engine::Get();
    const float bills = engine.weeklyexpenses->GetMonthlyExpensesIn(engine.current_house + 1),
                left = std::floor(engine.Money() - Moving::Price()), fromMom = ExamDAO::PayAtFarewell();
    const auto money = LocaleManager::Dollars;
    std::string text =
        LocaleManager::getLiteral("_confirm_move_house") + "\n\n" +
        LocaleManager::getLiteral("houses_bills",
                                  {{"money", money(bills)},
                                   {"date", LocaleManager::formatDate(WeeklyExpenses::DayOfNextBill())},
                                   {"left", money(left)}});
    if (left + fromMom < bills)
        LocaleManager::AddSentence(
            text, LocaleManager::getLiteral(engine.savegameData->Unpayed > 0 ? "houses_bills_last"
                                                                             : "houses_bills_short"));
    if (Game::instance->IsPartyOn()) text += "\n\n" + LocaleManager::getLiteral("houses_guests");
    // One paragraph for all that ends with school, because the question is long already.
    std::string school;
    if (engine.current_house == 0 && ExamDAO::CanStudy(engine.current_day))
        school = LocaleManager::getLiteral("houses_no_exam", "date",
                                           LocaleManager::formatDate(ExamDAO::nextExam->Day));
    if (fromMom > 0)
        LocaleManager::AddSentence(school,
                                   LocaleManager::getLiteral("houses_mom_pays", "money", money(fromMom)));
    if (!MissionDAO::GetIdMissionFromObjectiveString(MissionDAO::MIS_GO_SCHOOL).empty())
        LocaleManager::AddSentence(
            school, LocaleManager::getLiteral("houses_goal_goes", "goal",
                                              LocaleManager::getLiteral("mis_go_school_title")));
    return school.empty() ? text : text + "\n\n" + school;
}

void UIInfoHouse::Awake() {
    UIWindowScreen::Awake();
    Listen(leftButton->clicked, [this] { LeftButton(); });
    Listen(rightButton->clicked, [this] { RightButton(); });
    Listen(move_button->clicked, [this] { OnMoveButton(); });
}

void UIInfoHouse::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenToKey(InputEventManager::OnTabLeft, [this] { LeftButton(); });
    ListenToKey(InputEventManager::OnTabRight, [this] { RightButton(); });
    ListenToKey(InputEventManager::OnAlt1, [this] {
        if (move_button->IsActive() && move_button->interactable) OnMoveButton();
    });
    ListenWhileEnabled(Message<EventMoneyChange>(), [this](const auto&) { ShowMoveButton(); });
}

void UIInfoHouse::OnButtonClose() {
    if (!UIController::instance->HideAndActiveLastScreen()) Out({});
}

void UIInfoHouse::FillData() {
    currentHouse = Engine::Get()->current_house;
    for (int i = 0; i <= lastHouse; ++i)
        housesBox[std::size_t(i)]->Init(i < currentHouse, i == currentHouse, i, spriteHomes[std::size_t(i)]);
    ShowMoveButton();
    SetHomePageToYourActualhome();
    BeginAt(move_button->IsActive() && move_button->interactable ? *move_button : *closeButton);
}

void UIInfoHouse::ShowMoveButton() {
    const Engine& engine = *Engine::Get();
    const bool isAllowed = currentHouse < lastHouse && engine.narrativa->CanAccessChangeHouse(currentHouse);
    const float price = IsBetweenHouses() ? 0 : Moving::Price();
    const bool isNextOpen = isAllowed || IsBetweenHouses();
    Show(move_button, !IsWalkingOut() && !IsFriendToBeAsked() && isNextOpen);
    Show(notYet, !isNextOpen && currentHouse < lastHouse);
    if (currentHouse < lastHouse) {
        const UIInfoHouseBox& next = *housesBox[std::size_t(currentHouse) + 1];
        for (const Ref<SceneObject>& whatIsMissing : {next.blockedGo, next.requerimentsBox})
            Show(whatIsMissing, !isAllowed);  // after paying for a move, this is the house after the next
    }
    AllowUnless(*move_button, !Loader::IsInHouse()
                                  ? RefuseIf(true, "refused_move_out")
                                  : RefuseIf(!CanPay(price), "refused_money",
                                             LocaleManager::formatMoney(Engine::Get()->Money(), 0)));
    const int next = std::min(IsBetweenHouses() ? currentHouse : currentHouse + 1, lastHouse);
    // Name the house, because it may be on the other page.
    move_button->text =
        LocaleManager::getLiteral(price > 0 ? "houses_move_for" : "houses_move",
                                  {{"house", LocaleManager::getLiteral(Join("_title_casa_", next))},
                                   {"money", LocaleManager::formatMoney(price, 0)}});
}

void UIInfoHouse::SetHomePageToYourActualhome() {
    ShowPage(currentHouse >= housesOnPage);
}

void UIInfoHouse::ShowPage(bool second) {
    rightSide = second;
    for (int i = 0; i <= lastHouse; ++i) Show(housesBox[std::size_t(i)], (i >= housesOnPage) == second);
    Show(leftButton, second);
    Show(PADImageLeft, second);
    Show(rightButton, !second);
    Show(PADImageRight, !second);
}

void UIInfoHouse::OnMoveButton() {
    if (IsBetweenHouses()) {
        PlayerStateManager& player = HouseRules::GetPlayer();
        if (!IsWalkingOut())
            player.EnqueueAction(OrderQueue(EOrderActions::OA_Move, player, FindThing<TDoor>()));
        return Out({});
    }
    Ui::ShowConfirmPopup(AskToMove(), LocaleManager::getLiteral("_button_confirm"),
                         LocaleManager::getLiteral("_button_cancel"),
                         [self = Ref<UIInfoHouse>(this)](bool accepted) {
                             if (accepted && self) self->Move();
                         });
}

void UIInfoHouse::Move() {
    if (!Moving::Begin()) return;
    Show(move_button, false);
    Out({});
}
