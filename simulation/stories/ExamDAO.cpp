#include "simulation/stories/ExamDAO.h"

#include "data/tables/Exam.h"
#include "platform/core/Unbuilt.h"

DAO::Link<DAO::Exam> ExamDAO::nextExam;

void ExamDAO::Init() {
    UNBUILT;
}
void ExamDAO::Update(float currentDay) {
    UNBUILT;
}
void ExamDAO::ScheduleNewExam(Engine& engine, float currentDay) {
    UNBUILT;
}
void ExamDAO::ExamFinished(bool didGo) {
    UNBUILT;
}
DAO::Link<const DAO::Exam> ExamDAO::GetLastExamWithMark() {
    return UNBUILT;
}
