// The cards that videos are made of: actions, which the player collects, and situations, which change what
// they are worth.
#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Action_card;
struct Action_card_owned;
struct Situation_card;
}  // namespace DAO
enum class ChannelType : int;
enum class VideoType : int;

class CardsDAO {
public:
    ENUM_IN_CLASS(CardSection, int, Start = 1, Transition, MidVideo, EndVideo)
    using Cards = std::vector<const DAO::Action_card*>;
    using Owned = std::vector<DAO::Action_card_owned*>;
    using Ids = std::vector<std::int64_t>;
    using Card = DAO::Link<const DAO::Action_card>;

    struct SituationModifier {
        std::int64_t skill = 0, value = 0;
        std::string operation;                                                             // "x", "+" or "-"
        void setSituationModifierValues(const DAO::Situation_card& situation, int which);  // 1 to 3
        std::int64_t CalculateSkillModified(std::int64_t points) const;
    };

    static constexpr std::array<int, 4> MIN_CARDS_DECK{1, 5, 5, 1}, MAX_CARDS_DECK{4, 8, 8, 4};  // by section
    static Cards actionCards;  // of this kind of channel
    static Owned actionCardsOwneds;
    // The saved number of new ones that one could buy, until the player has looked at them.
    static constexpr std::string_view cards_unread = "cards_unread";
    // Each of these levels brings a present with its new cards. Cards of other levels cost ideas.
    static constexpr std::array<int, 4> levelsOfPresents{2, 10, 20, 29};

    static std::string GetCardName(std::int64_t id);
    static std::string GetSituationName(std::int64_t id);

    // ---- Drawing one.
    static DAO::Link<const DAO::Situation_card> ChooseSituationCard(VideoType videoType, int userLevel,
                                                                    ChannelType channel, CardSection section,
                                                                    int filter, bool first,
                                                                    const Ids& used = {});
    static Cards getOwnedCardsSelection(CardSection section, ChannelType channel, const Ids& excluded = {});
    static Card getRandomOwnedCard(CardSection section, std::int64_t id_savegame, ChannelType channel,
                                   const Ids& dealt = {}, const Ids& used = {});
    static Card getRandomFriendCard(CardSection section, ChannelType channel, int friendLevel,
                                    const Ids& dealt, const Ids& used);

    // ---- Getting new ones.
    static Cards getNewCardsIfAvailable(std::int64_t level, int count);
    static Cards getNewCardsIfAvailableInYourLevel(std::int64_t level, int count);
    static bool GivePresents(int lastLevel, int newLevel);  // false if these levels bring none
    static bool HasPresent();                               // perhaps an empty one
    static Cards LeftInPresent(int count);                  // some cards of the first one that isn't empty
    static std::int64_t PriceOf(const DAO::Action_card& card);  // in ideas; 0 if it waits in a present
    static bool enoughtToBuyCards();
    static void InitUnread();
    static bool BuyCard(const DAO::Action_card& card);
    static void rewardCard(std::int64_t id_savegame, std::int64_t id_card, bool createActive);
    static void createDefaultCards(std::int64_t id_savegame);

    // ---- The collection.
    static void markCardAsRead(DAO::Action_card_owned& owned);
    static const Cards& InitializeCards();
    static const Owned& InitializeOwneds();
    static DAO::Link<DAO::Action_card_owned> GetIfCardOwned(const DAO::Action_card& card);
    static DAO::Link<DAO::Action_card_owned> GetIfCardOwnedID(std::int64_t id_card);
    static void checkActiveCards();
    static int GetNumCardsActiveSection(CardSection section);
    static void changeActiveRandomCardsSection(bool newactive, CardSection section, int num);
    static int GetNumCardsActive();
    static std::int64_t GetCardsActiveEnergyCost();
    static float GetSparkOfFullVideo();  // with average luck
    static int GetNumCardsOnLevel(std::int64_t level);
    static std::int64_t GetBestSkillScore(int level, int clips);
    static void checkFullCardsAchievement();
};
