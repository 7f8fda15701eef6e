// What one can learn, and who is learning what: `courses` of Engine.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "simulation/market/CourseType.h"

namespace DAO {
struct Course;
struct Course_state;
}  // namespace DAO

class Courses {
public:
    using CourseType = ::CourseType;
    using States = std::vector<DAO::Course_state*>;

    void ReUpdate();  // reads the states anew

    DAO::Link<const DAO::Course> GetCourse(int type) const;
    DAO::Link<const DAO::Course> GetRandomCourse() const;
    static std::string GetLocalizedName(int type);
    static std::string_view GetCourseIcon(int type);  // a name of assets/ui/emoji.txt
    static std::string GetLevelName(int stars);

    // ---- Learning. Only one course at a time.
    void StartCourse(const DAO::Course& course, std::int64_t vidstarId);
    bool Update(float days, float performance, std::int64_t vidstarId);  // true when the course is complete
    void CompleteCourse(std::int64_t vidstarId);
    DAO::Link<DAO::Course_state> GetActualCourseState(std::int64_t vidstarId) const;
    float GetActualProgress(std::int64_t vidstarId) const;  // 0 to 1
    bool IsCourseActive(std::int64_t vidstarId) const;
    bool GetIsCourseActive(std::int64_t vidstarId) const { return IsCourseActive(vidstarId); }
    bool GetIsCoursePending(std::int64_t vidstarId) const;  // learned to the end; the result waits

    // ---- What somebody has learned.
    DAO::Link<DAO::Course_state> GetCourseState(int type, std::int64_t vidstarId) const;
    bool HasCourse(int type, std::int64_t vidstarId) const;
    int GetBestRecetaCourseCompleted(std::int64_t vidstarId) const;   // 0 without any
    int GetBestModaSetCourseCompleted(std::int64_t vidstarId) const;  // 0 without any

    // What somebody can learn next, also what asks for a higher level.
    std::vector<const DAO::Course*> GetOffer(std::int64_t vidstarId) const;

    std::vector<const DAO::Course*> coursesDAO;  // all that exist
    States course_statesDAO;                     // of everybody
    std::int64_t vidstarCourse = 0;              // whom the course screen is for; 0: the selected Vidstar
};
