// What one can talk about with somebody: three subjects, of which at least one pleases and one doesn't. If
// the player wears the wrong clothes at an event, all three may displease.
//     for (ETalkSubject subject : TalkInteraction::GetPossibleTalkSubjects(vidstar)) ...
#pragma once
#include <array>
#include <map>
#include <vector>

class VidstarController;
enum class ETalkSubject : int;

class TalkInteraction {
public:
    static std::vector<ETalkSubject> GetPossibleTalkSubjects(VidstarController& controller);
    static void AddSubject(ETalkSubject subject, int adequacy);

    // Of each personality: 2 loves it, 1 likes it, -1 doesn't.
    static const std::map<ETalkSubject, std::array<int, 6>> talk_data;
    // Of the last draw.
    static std::vector<ETalkSubject> positiveSubjects, negativeSubjects, allSubjects;
    static std::map<ETalkSubject, int> subjectValues;
};
