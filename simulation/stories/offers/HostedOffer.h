// An invitation to the evening of another vidstar: a concert, or a restaurant night. The better known the
// host, the bigger the place.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Concert_data;
}

class HostedOffer : public EventOffer {
protected:
    static constexpr int maxRankingMid = 10, maxRankingSmall = 25;
    static constexpr int daysAhead = 7;

    static DAO::Link<const DAO::Network> InvitingNetwork();  // the player's, if it asks for events
    static std::int64_t DrawHost();
    static int RankingOf(std::int64_t vidstarId);
    static DAO::Concert_data& NewConcert(std::int64_t hostId);

    virtual std::int64_t HostId() const = 0;  // 0 if the evening is gone
    virtual std::string Subject() const { return {}; }

    void Describe(const DAO::Story_data& storyType);  // what the rows of all of them hold
    void Offer();                                     // on the board of the network, or to the player
    Words WordsOf(std::string_view titleKey, std::string_view textKey, std::string sender) const;
    void BookWithHost(EventDAO::EType place, float day, bool takesPart);
    bool ThankFor(std::string_view stem, bool isGlad = true);  // the texts' keys begin with it
    std::string Text(std::string_view key, std::string sender = {}) const;
    std::string HostName() const;
};
