#include "world/objects/people/TalkInteraction.h"

#include "platform/core/Unbuilt.h"

std::vector<ETalkSubject> TalkInteraction::GetPossibleTalkSubjects(VidstarController&) {
    return UNBUILT;
}
void TalkInteraction::AddSubject(ETalkSubject, int) {
    UNBUILT;
}

const std::map<ETalkSubject, std::array<int, 6>> TalkInteraction::talk_data;
std::vector<ETalkSubject> TalkInteraction::positiveSubjects, TalkInteraction::negativeSubjects,
    TalkInteraction::allSubjects;
std::map<ETalkSubject, int> TalkInteraction::subjectValues;
