// The mother's words, each with the face that goes with it.
#pragma once
#include <cstdint>

namespace MomSays {

void BeforeTheExam(bool isPleased);
void AboutTheWeek(bool isPleased, bool hasStudied);
void AboutTheMark(float mark, std::int64_t failedExams);
void HereIsYourAllowance(int amount, int usual);  // it follows what was studied

}  // namespace MomSays
