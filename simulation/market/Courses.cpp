#include "simulation/market/Courses.h"

#include "platform/core/Unbuilt.h"

void Courses::ReUpdate() {
    UNBUILT;
}
DAO::Link<const DAO::Course> Courses::GetCourse(int type) const {
    return UNBUILT;
}
DAO::Link<const DAO::Course> Courses::GetRandomCourse() const {
    return UNBUILT;
}
std::string Courses::GetLocalizedName(int type) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> Courses::GetCourseIcon(int type) {
    return UNBUILT;
}
void Courses::StartCourse(const DAO::Course& course, std::int64_t vidstarId) {
    UNBUILT;
}
bool Courses::Update(float days, float performance, std::int64_t vidstarId) {
    return UNBUILT;
}
void Courses::CompleteCourse(std::int64_t vidstarId) {
    UNBUILT;
}
DAO::Link<DAO::Course_state> Courses::GetActualCourseState(std::int64_t vidstarId) const {
    return UNBUILT;
}
float Courses::GetActualProgress(std::int64_t vidstarId) const {
    return UNBUILT;
}
bool Courses::IsCourseActive(std::int64_t vidstarId) const {
    return UNBUILT;
}
bool Courses::GetIsCoursePending(std::int64_t vidstarId) const {
    return UNBUILT;
}
Courses::States Courses::GetCourseStatesForVidstar(std::int64_t vidstarId) const {
    return UNBUILT;
}
DAO::Link<DAO::Course_state> Courses::GetCourseState(int type, std::int64_t vidstarId) const {
    return UNBUILT;
}
bool Courses::HasCourse(int type, std::int64_t vidstarId) const {
    return UNBUILT;
}
int Courses::GetBestRecetaCourseCompleted(std::int64_t vidstarId) const {
    return UNBUILT;
}
int Courses::GetBestModaSetCourseCompleted(std::int64_t vidstarId) const {
    return UNBUILT;
}
bool Courses::AreAllCoursesCompleted(std::int64_t vidstarId) const {
    return UNBUILT;
}
