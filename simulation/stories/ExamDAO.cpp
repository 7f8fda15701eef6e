#include "simulation/stories/ExamDAO.h"

#include "data/tables/Exam.h"
#include "platform/core/Unbuilt.h"

DAO::Link<DAO::Exam> ExamDAO::nextExam;
DAO::Link<DAO::Exam> ExamDAO::examPendingToCorrect;
DAO::Link<DAO::Exam> ExamDAO::lastExamDone;

void ExamDAO::Init() {
    UNBUILT;
}
void ExamDAO::Update(float currentDay) {
    UNBUILT;
}
void ExamDAO::SyncNextExam() {
    UNBUILT;
}
void ExamDAO::SyncLastExamDone() {
    UNBUILT;
}
void ExamDAO::ScheduleNewExam(Engine& engine, float currentDay) {
    UNBUILT;
}
void ExamDAO::ExamFinished(bool didGo) {
    UNBUILT;
}
bool ExamDAO::CanStudy(float currentDay) {
    return nextExam && !nextExam->Done && currentDay < nextExam->Day;
}
float ExamDAO::GetMark(const DAO::Exam& exam, bool isPreview) {
    return UNBUILT;
}
bool ExamDAO::IsExamIn7Days(float currentDay) {
    return UNBUILT;
}
bool ExamDAO::IsExamNextWeek(float currentDay) {
    return UNBUILT;
}
std::int64_t ExamDAO::GetNumberOfExamsFailed() {
    return UNBUILT;
}
DAO::Link<const DAO::Exam> ExamDAO::GetLastExamWithMark() {
    return UNBUILT;
}
DAO::Link<DAO::Exam> ExamDAO::GetLastExamDone() {
    return UNBUILT;
}
DAO::Link<DAO::Exam> ExamDAO::GetLastExam() {
    return UNBUILT;
}
std::vector<DAO::Exam*> ExamDAO::GetLastExams(int limit) {
    return UNBUILT;
}
void ExamDAO::AddWeekHours(float hours) {
    UNBUILT;
}
void ExamDAO::AddTimesMonth(int count) {
    UNBUILT;
}
void ExamDAO::ResetWeekHours() {
    UNBUILT;
}
void ExamDAO::ResetTimesMonth() {
    UNBUILT;
}
