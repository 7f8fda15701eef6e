/*
 * Runs a cooking tool as a cycle of states driven by elapsed time: IDDLE, COOKING, OVERCOOKING,
 * BURNED, and back to IDDLE when the dish is taken out. PlaceMainForCooking starts the cycle,
 * Update counts down and moves it on, and RetrieveMain or ResetMain ends it. The caller asks
 * CanCook before putting food in and RetrieveMainCooking before taking it out, as the methods that
 * do the work don't check the state. The view is told at each change and shows the matching food,
 * effects and progress.
 */
#include "minigames/restaurant/kitchen/CookingToolController.h"

#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/kitchen/MainDishController.h"

CookingToolController::CookingToolController(std::unique_ptr<CookingToolModel> model, CookingToolView& view,
                                             Node place,
                                             std::function<void(CookingToolController&)> toolClicked)
    : BaseController(std::move(model), view, place) {
    // The counters start at 0 in the class; without this the first dish would be done on its first
    // Update.
    ResetTimes();
    view.Init(
        m_model->Model3D, place, [this, toolClicked = std::move(toolClicked)] { toolClicked(*this); },
        [this] { OnOver(); });
}

void CookingToolController::ResetTimes() {
    m_currentCookingTime = m_model->CookingTime;
    m_currentOverCookingTime = m_model->OvercookTime;
}

void CookingToolController::Update(float dt) {
    using enum CookingToolState;
    switch (m_toolState) {
        case IDDLE:
            return;
        case COOKING:
            m_currentCookingTime -= dt;
            // The fraction left, not the fraction done: 2 of 5 seconds left gives 0.4. It can fall
            // slightly below 0 on the last step.
            m_view->SetProgress(m_currentCookingTime / m_model->CookingTime, false);
            if (m_currentCookingTime > 0) return;
            // Time beyond the end is dropped. With 0.1 seconds left and a dt of 0.3, overcooking
            // still starts with its full OvercookTime.
            m_toolState = OVERCOOKING;
            m_view->PutIn(&MainDishController::SpawnMainCooked, *m_mainDishCooking);
            return m_view->OverCooking();
        case OVERCOOKING:
            m_currentOverCookingTime -= dt;
            m_view->SetProgress(m_currentOverCookingTime / m_model->OvercookTime, true);
            if (m_currentOverCookingTime > 0) return;
            m_toolState = BURNED;
            m_view->PutIn(&MainDishController::SpawnMainBurned, *m_mainDishCooking);
            m_view->Burned();
            // Both counters are used up by now. The burned dish stays in the tool until ResetMain.
            return ResetTimes();
        case BURNED:
            return m_view->Burned();
    }
}

bool CookingToolController::CanCook(int main) const {
    return m_toolState == CookingToolState::IDDLE &&
           std::ranges::find(m_model->MainCookables, main) != m_model->MainCookables.end();
}

// Doesn't reset the counters: it relies on the constructor or the last ResetMain having done so.
void CookingToolController::PlaceMainForCooking(std::shared_ptr<MainDishController> mainDish) {
    m_mainDishCooking = std::move(mainDish);
    m_toolState = CookingToolState::COOKING;
    m_view->PutIn(&MainDishController::SpawnMain, *m_mainDishCooking);
    m_view->Cooking();
}

// Only looks: the dish stays in place. Burned food counts as ready too, so that it can be cleared
// away; isOvercooked tells the two apart.
int CookingToolController::RetrieveMainCooking() const {
    const bool isReady =
        m_toolState == CookingToolState::OVERCOOKING || m_toolState == CookingToolState::BURNED;
    return isReady ? m_mainDishCooking->GetId() : -1;
}

int CookingToolController::RetrieveMain() {
    // The id is read first because ResetMain lets go of the dish. There must be one: the pointer
    // is null while the tool is IDDLE.
    const int main = m_mainDishCooking->GetId();
    ResetMain();
    return main;
}

void CookingToolController::ResetMain() {
    m_view->NotCooking();
    m_mainDishCooking.reset();
    m_toolState = CookingToolState::IDDLE;
    ResetTimes();
}

void CookingToolController::OnOver() {
    const bool canTakeOut = RetrieveMainCooking() >= 0 && DesafioCocina::Instance->areHandsFree();
    // Two reasons to light up: there is food to take with free hands, or the selected main can go
    // in. CanCook needs an IDDLE tool, so both never hold at once.
    m_view->SetOutline(canTakeOut || CanCook(DesafioCocina::m_mainSelected));
}
