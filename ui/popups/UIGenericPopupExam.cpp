/*
 * Fills a screen with the forecast for the next exam: the expected mark on a slider, and the study
 * counts for the week and the month.
 */
#include "ui/popups/UIGenericPopupExam.h"

#include "data/tables/Exam.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Slider.h"
#include "simulation/stories/ExamDAO.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

COMPONENT_FROM(UIGenericPopupExam, UIWindowScreen, slider, labelWeek, labelMonth, buttonClose)

void UIGenericPopupExam::OnButtonClose() {
    Out({});
}

void UIGenericPopupExam::OnEnable() {
    ListenWhileEnabled(buttonClose->clicked, [this] { OnButtonClose(); });
}

// Without a next exam the screen closes at once. Marks lose their decimals and become a fraction:
// 6.7 gives .6, with a range from .5 to .7; at 10 the upper end is clamped to 1.
void UIGenericPopupExam::FillData() {
    const DAO::Link<DAO::Exam> exam = ExamDAO::nextExam;
    if (!exam) return Out({});
    actualvalue = std::trunc(ExamDAO::GetMark(*exam, true)) / 10;
    valuemin = std::clamp(actualvalue - .1f, 0.f, 1.f);
    valuemax = std::clamp(actualvalue + .1f, 0.f, 1.f);
    slider->value = actualvalue;
    labelWeek->text = platform::ToText(exam->Times_study_week);
    labelMonth->text = platform::ToText(exam->Times_study_month);
}
