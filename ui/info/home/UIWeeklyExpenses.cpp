#include "ui/info/home/UIWeeklyExpenses.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIWeeklyExpenses)

void UIWeeklyExpenses::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIWeeklyExpenses::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIWeeklyExpenses::FillData() {
    UNBUILT;
}
void UIWeeklyExpenses::OnHUDOption(HUDOptions op) {
    UNBUILT;
}
void UIWeeklyExpenses::OnButtonClose() {
    UNBUILT;
}
