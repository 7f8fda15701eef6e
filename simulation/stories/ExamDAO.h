// The exams at school, as long as the player lives in the first house.
#pragma once
#include "data/Link.h"

namespace DAO {
struct Exam;
}
class Engine;

class ExamDAO {
public:
    static DAO::Link<DAO::Exam> nextExam;  // not yet sat; none if there is none

    static void Init();
    static void Update(float currentDay);
    static void ScheduleNewExam(Engine& engine, float currentDay);
    static void ExamFinished(bool didGo);
    static DAO::Link<const DAO::Exam> GetLastExamWithMark();
};
