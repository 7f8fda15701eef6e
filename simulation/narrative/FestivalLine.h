// A story line in which number one has to be defended on a stage: the story books the evening, judges it, and
// books it again until it is won.
#pragma once
#include "simulation/narrative/StoryLine.h"

class FestivalLine : public StoryLine {
public:
    static platform::Ref<VidstarController> GetRival();  // who asked for the contest

protected:
    using StoryLine::StoryLine;

    bool IsDue(Paso paso, Cause& cause) const override;
    // Whether the player has beaten the rival there. It is asked once for each evening.
    virtual bool Judge(const DAO::Event& contest) = 0;

    void AwaitContest(Event booked);
    bool IsContestOver(Cause& cause) const;
    bool HasWonContest(const Cause& cause) { return cause.event && Judge(*cause.event); }
    std::string NameOfRival() const;
    Lines Challenge(Key title, std::string_view ending,
                    const Labels& labels) const;  // as a friend, or a grump
};
