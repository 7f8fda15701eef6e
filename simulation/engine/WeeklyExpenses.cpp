#include "simulation/engine/WeeklyExpenses.h"

#include "platform/core/Unbuilt.h"

float WeeklyExpenses::GetMonthlyExpenses() const {
    return UNBUILT;
}
float WeeklyExpenses::GetMonthlyExpensesLite() {
    return UNBUILT;
}
void WeeklyExpenses::UpdateDay(int day, int house) {
    UNBUILT;
}
float WeeklyExpenses::UpdateMonth(int month, int house) {
    return UNBUILT;
}
