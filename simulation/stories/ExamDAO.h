// The exams at school, as long as the player lives in the first house.
#pragma once
#include <cstdint>
#include <string>

#include "data/Link.h"

namespace DAO {
struct Exam;
}
class Engine;

class ExamDAO {
public:
    static constexpr float MostHoursAWeek = 20;
    static constexpr float HoursOfALesson = 5;         // read at home
    static constexpr float HoursReadADay = 24 * 0.5f;  // because half of the time at the books counts
    static constexpr int worstPassed = 5, goodMark = 8;
    static constexpr int lessonsAWeek = 3;      // that Mom expects
    static constexpr int mostLessonsAWeek = 5;  // that school gives

    static constexpr int PayFor(int mark) {  // what Mom gives for it
        return mark >= goodMark ? 50 : mark >= worstPassed ? 25 : 0;
    }

    static DAO::Link<DAO::Exam> nextExam;              // not yet sat
    static DAO::Link<DAO::Exam> examPendingToCorrect;  // sat but not yet marked
    static DAO::Link<DAO::Exam> lastExamDone;          // marked, and the mother hasn't said a word yet

    static void Init();
    static void Update(float currentDay);
    static void SyncNextExam();
    static void SyncLastExamDone();
    static void ScheduleNewExam(Engine& engine, float currentDay);
    static void ExamFinished(bool didGo);
    static bool IsDue(float currentDay);  // it is time to set out
    static bool CanStudy(float currentDay);
    static float GetMark(const DAO::Exam& exam, bool isPreview);  // 0 to 10
    static float DaysToReadLesson();                              // at home: what is left of the one begun
    static int SessionsToPass();                                  // on a bad day, too
    static float PayAtFarewell();                                 // by Mom, when one moves out now
    static void LeaveSchool();                                    // one does
    static std::string LessonsSoFar(const DAO::Exam& exam);       // "6/8": of those
    static bool IsWeekFull();                                     // school has room again from Friday on
    static bool HasJustPassed();                                  // within a week
    static bool IsExamNextWeek(float currentDay);

    static std::int64_t GetNumberOfExamsFailed();
    static DAO::Link<const DAO::Exam> GetLastExamWithMark();
    static DAO::Link<DAO::Exam> GetLastExamDone();
    static DAO::Link<DAO::Exam> GetLastExam();

private:
    static void LeaveTimeToStudy(float currentDay);
    static void SendToExam(float currentDay);
    static void MarkExam(float currentDay);
};
