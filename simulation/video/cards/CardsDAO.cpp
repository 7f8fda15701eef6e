/*
 * Draws situations and action cards for videos and manages which cards the player owns, buys, gets
 * as presents and has active. Most questions are answered by scanning the tables of cards and
 * owned cards through the small filters at the top, so they see changes at once. Two static lists
 * are kept besides: InitializeCards and InitializeOwneds fill them, and they are emptied when
 * another game begins. Lookups of an owned card read the kept list, so InitializeOwneds has to run
 * before them.
 */
#include "simulation/video/cards/CardsDAO.h"

#include <cmath>
#include <limits>
#include <set>

#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Action_card.h"
#include "data/tables/Action_card_owned.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Situation_card_discovery.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Action_card;
using DAO::Action_card_owned;
using DAO::DAOExcel;
using DAO::Situation_card;
using platform::Join;
using Section = CardsDAO::CardSection;

// Points to rows of the card table, for the channel that was current when InitializeCards last
// ran.
CardsDAO::Cards CardsDAO::actionCards;
// Rows of the running savegame. A card rewarded later isn't in here until InitializeOwneds runs
// again.
CardsDAO::Owned CardsDAO::actionCardsOwneds;

namespace {

constexpr std::int64_t anyChannel = -1;

bool Fits(const Action_card& card, ChannelType channel) {
    return card.Channel_type == anyChannel || card.Channel_type == std::int64_t(channel);
}
bool Has(const CardsDAO::Ids& ids, std::int64_t id) {
    return std::ranges::find(ids, id) != ids.end();
}

// Collects pointers to the table's own rows, in the order of the table.
template <class Test>
CardsDAO::Cards Those(Test&& test) {
    CardsDAO::Cards found;
    for (const Action_card* card : DAOExcel::Action_card->fill())
        if (test(*card)) found.push_back(card);
    return found;
}
// Includes the given level. Callers that want the channel's whole collection pass the largest
// possible number.
CardsDAO::Cards OfThisChannel(std::int64_t maxLevel) {
    const ChannelType channel = Engine::GetChannelType();
    return Those([&](const Action_card& card) { return Fits(card, channel) && card.Min_level <= maxLevel; });
}

// The rows can be changed through these pointers, which the switching of active cards and the
// deletion of doubles rely on.
template <class Test>
CardsDAO::Owned OwnedThose(Test&& test) {
    CardsDAO::Owned found;
    for (Action_card_owned* owned : DAOExcel::Action_card_owned->fill())
        if (owned->Id_savegame == Engine::savegame && test(*owned)) found.push_back(owned);
    return found;
}
// As a set, it hides cards that an old save holds twice.
std::set<std::int64_t> IdsOwnedBy(std::int64_t savegame) {
    std::set<std::int64_t> ids;
    for (const Action_card_owned* owned : DAOExcel::Action_card_owned->fill())
        if (owned->Id_savegame == savegame) ids.insert(owned->Id_card);
    return ids;
}
// All cards that the player owns for this channel, active or not, because videos draw from all of them.
CardsDAO::Cards Deck() {
    const ChannelType channel = Engine::GetChannelType();
    CardsDAO::Cards deck;
    // Adds a card once for each owned row, so a double would weigh twice. Callers that compute
    // averages run InitializeOwneds first.
    for (const Action_card_owned* owned : OwnedThose([](const Action_card_owned&) { return true; }))
        if (const CardsDAO::Card card = DAOExcel::Action_card->getByid(owned->Id_card);
            card && Fits(*card, channel))
            deck.push_back(card);
    return deck;
}

CardsDAO::Card AnyOf(const CardsDAO::Cards& cards) {
    return cards.empty() ? nullptr : cards[std::size_t(Extensions::PickRandomIndex(cards))];
}

// Up to `count` random cards that pass the test and that the player doesn't own yet.
template <class Test>
CardsDAO::Cards SomeNew(int count, Test&& test) {
    const std::set<std::int64_t> owned = IdsOwnedBy(Engine::savegame);
    const ChannelType channel = Engine::GetChannelType();
    CardsDAO::Cards cards = Those([&](const Action_card& card) {
        return Fits(card, channel) && test(card) && !owned.contains(std::int64_t(card.Id));
    });
    // Shuffled before the cut, so that a small count gets a random choice and not the first rows
    // of the table.
    Extensions::Shuffle(cards);
    // A negative count gives no cards; a count larger than the list leaves it whole.
    if (std::ssize(cards) > count) cards.resize(std::size_t(std::max(0, count)));
    return cards;
}
template <class Test>
bool CanBuyOne(std::int64_t level, Test&& test) {
    // Looks at no more than 100 cards not yet owned. A card from a present has the price 0, so it
    // passes even without points.
    const std::int64_t points = Engine::Get()->Personality_Points();
    return std::ranges::any_of(CardsDAO::getNewCardsIfAvailable(level, 100), [&](const Action_card* card) {
        return CardsDAO::PriceOf(*card) <= points && test(*card);
    });
}

}  // namespace

std::string CardsDAO::GetCardName(std::int64_t id) {
    return LocaleManager::getLiteral(Join("action_card_", id));
}
std::string CardsDAO::GetSituationName(std::int64_t id) {
    return LocaleManager::getLiteral(Join("situation_card_", id));
}

// ---- Situations.

void CardsDAO::SituationModifier::setSituationModifierValues(const Situation_card& situation, int which) {
    // Any other number leaves the skill and value as they were; the operation is still put into
    // its plain form below.
    if (which == 1)
        skill = situation.Skill1_improve, value = situation.Skill1_value,
        operation = situation.Skill1_operation;
    else if (which == 2)
        skill = situation.Skill2_improve, value = situation.Skill2_value,
        operation = situation.Skill2_operation;
    else if (which == 3)
        skill = situation.Skill3_improve, value = situation.Skill3_value,
        operation = situation.Skill3_operation;

    // Reduces the table's spelling to one of three signs, the ones that CalculateSkillModified
    // knows. A "*" with value 3 becomes "x" and turns 5 points into 15; an empty operation becomes
    // times 1, which changes nothing.
    if (operation.find_first_of("*x") != std::string::npos)
        operation = "x";
    else if (operation.find('+') != std::string::npos)
        operation = "+";
    else if (operation.find('-') != std::string::npos)
        operation = "-";
    else
        operation = "x", value = 1;
}
std::int64_t CardsDAO::SituationModifier::CalculateSkillModified(std::int64_t points) const {
    // Nothing is clamped: 2 points with "-" and value 5 give -3.
    if (operation == "+") return points + value;
    if (operation == "-") return points - value;
    if (operation == "x") return points * value;
    return points;
}

// If no unused situation is left for this section, takes one for the middle of a video, even a
// used one if necessary.
DAO::Link<const Situation_card> CardsDAO::ChooseSituationCard(VideoType videoType, int userLevel,
                                                              ChannelType channel, CardSection section,
                                                              int filter, bool first, const Ids& used) {
    // A video about the star takes no situations made for one channel, just those for any channel.
    const std::int64_t wantedChannel = IsAboutStar(videoType) ? anyChannel : std::int64_t(channel);
    const auto choose = [&](CardSection place, const Ids& excluded) -> const Situation_card* {
        std::vector<const Situation_card*> fitting;
        for (const Situation_card* card : DAOExcel::Situation_card->fill())
            if ((card->Video_type == 0 || card->Video_type == std::int64_t(videoType)) &&
                card->Section == std::int64_t(place) && card->Min_user_level <= std::max(userLevel, 1) &&
                (card->Channel == anyChannel || card->Channel == wantedChannel) &&
                (card->Channel_type_filter == 0 || card->Channel_type_filter == filter) &&
                !Has(excluded, std::int64_t(card->Id)))
                fitting.push_back(card);
        return Extensions::PickRandom(fitting);
    };
    if (const Situation_card* card = choose(section, used)) return card;
    // With `first` set, a fresh middle situation is tried before a used one; without it, used ones
    // are allowed at once.
    if (const Situation_card* card = choose(CardSection::MidVideo, first ? used : Ids())) return card;
    return choose(CardSection::MidVideo, {});
}

// ---- Drawing a card.

CardsDAO::Cards CardsDAO::getOwnedCardsSelection(CardSection section, ChannelType channel,
                                                 const Ids& excluded) {
    // Collected once before the scan, so that the owned rows aren't read again for every card.
    const std::set<std::int64_t> owned = IdsOwnedBy(Engine::savegame);
    Cards cards = Those([&](const Action_card& card) {
        const auto id = std::int64_t(card.Id);
        return card.Section == std::int64_t(section) && Fits(card, channel) && owned.contains(id) &&
               !Has(excluded, id);
    });
    Extensions::Shuffle(cards);
    return cards;
}
CardsDAO::Card CardsDAO::getRandomOwnedCard(CardSection section, std::int64_t id_savegame,
                                            ChannelType channel, const Ids& dealt, const Ids& used) {
    // Goes by the savegame passed in, not by the running one. Gives null when the section has no
    // owned card left that is neither dealt nor used.
    const std::set<std::int64_t> owned = IdsOwnedBy(id_savegame);
    return AnyOf(Those([&](const Action_card& card) {
        const auto id = std::int64_t(card.Id);
        return card.Section == std::int64_t(section) && Fits(card, channel) && owned.contains(id) &&
               !Has(dealt, id) && !Has(used, id);
    }));
}
CardsDAO::Card CardsDAO::getRandomFriendCard(CardSection section, ChannelType channel, int friendLevel,
                                             const Ids& dealt, const Ids& used) {
    // A friend has no owned rows to look up, so the friend's level decides which cards can come.
    return AnyOf(Those([&](const Action_card& card) {
        const auto id = std::int64_t(card.Id);
        return card.Section == std::int64_t(section) && Fits(card, channel) &&
               card.Min_level <= friendLevel && !Has(dealt, id) && !Has(used, id);
    }));
}

// ---- Getting new cards.

CardsDAO::Cards CardsDAO::getNewCardsIfAvailable(std::int64_t level, int count) {
    return SomeNew(count, [&](const Action_card& card) { return card.Min_level <= level; });
}
CardsDAO::Cards CardsDAO::getNewCardsIfAvailableInYourLevel(std::int64_t level, int count) {
    // Takes cards of exactly this level, where the method above also takes those of lower levels.
    return SomeNew(count, [&](const Action_card& card) { return card.Min_level == level; });
}

// ---- Presents of cards. One that was given stays, so that its cards are free however late they are chosen.

static constexpr int firstPresent = CardsDAO::levelsOfPresents.front();

// Saves find their presents under these exact names, so a changed name would lose those already
// given. The first present has no number in its name; one for level 5 would be "card_present_5".
static std::string GivenAt(int level) {  // the name of a saved number
    return level == firstPresent ? "card_present" : Join("card_present_", level);
}
static bool HasPresentOf(int level) {
    // Whoever hasn't risen above the first present's level has that present without a saved mark.
    return DAO::SavedNumber(GivenAt(level)) == 1 ||
           (level == firstPresent && Engine::Get()->vidstar->GetLevel() <= firstPresent);
}
static bool IsIn(int present, const Action_card& card) {
    // Cards below the first present's level belong to it as well. If that level were 3, a card of
    // level 1 would lie in present 3. A card whose level matches no present is in none.
    return std::max(int(card.Min_level), firstPresent) == present;
}

bool CardsDAO::GivePresents(int lastLevel, int newLevel) {
    bool isAnyNew = false;
    for (const int level : levelsOfPresents) {
        // The old level is excluded and the new one included, so a rise from 4 to 6 gives presents
        // for 5 and 6, if there are any, but not again for 4. A jump over several levels misses
        // none.
        if (level <= lastLevel || level > newLevel) continue;
        DAO::SaveNumber(GivenAt(level), 1);
        isAnyNew = true;
    }
    return isAnyNew;
}
bool CardsDAO::HasPresent() {
    // Asks for saved marks alone, so the first present that low levels have without a mark doesn't
    // count here.
    return std::ranges::any_of(levelsOfPresents,
                               [](int level) { return DAO::SavedNumber(GivenAt(level)) == 1; });
}
CardsDAO::Cards CardsDAO::LeftInPresent(int count) {
    for (const int level : levelsOfPresents) {
        if (!HasPresentOf(level)) continue;
        // Shows one present at a time, in the order of the levels: the next is reached when
        // nothing unowned is left in the earlier ones.
        Cards left = SomeNew(count, [level](const Action_card& card) { return IsIn(level, card); });
        if (!left.empty()) return left;
    }
    return {};
}
std::int64_t CardsDAO::PriceOf(const Action_card& card) {
    const bool isFree = std::ranges::any_of(
        levelsOfPresents, [&](int level) { return IsIn(level, card) && HasPresentOf(level); });
    return isFree ? 0 : card.Personality_cost;
}
bool CardsDAO::enoughtToBuyCards() {
    return CanBuyOne(Engine::Get()->vidstar->mainLevel, [](const Action_card&) { return true; });
}
void CardsDAO::InitUnread() {
    // Writes just when nothing has been saved yet, so a mark that was cleared later isn't set
    // again.
    if (!DAO::HasSavedNumber(cards_unread) && enoughtToBuyCards()) DAO::SaveNumber(cards_unread, 1);
}
bool CardsDAO::BuyCard(const Action_card& card) {
    // Pays first and gives up before any card is handed out. A card from a present goes the same
    // way with a price of 0.
    if (!Engine::Get()->SpendPersonalityPoint(PriceOf(card))) return false;
    rewardCard(Engine::savegame, std::int64_t(card.Id), true);
    // Asked after the reward, because the card just bought must no longer count as left in a
    // present.
    if (LeftInPresent(1).empty()) Ui::Withdraw(News::EType::NEW_PRODUCT);
    return true;
}
void CardsDAO::rewardCard(std::int64_t id_savegame, std::int64_t id_card, bool createActive) {
    // Keeps a card from being owned twice when it is rewarded again.
    if (IdsOwnedBy(Engine::savegame).contains(id_card)) return;
    Action_card_owned* row = DAOExcel::Action_card_owned->New();
    row->Id_card = id_card;
    row->Id_savegame = id_savegame;
    row->Card_read = 1;
    row->Active = createActive;
    row->Save();
    // Comes last, since it reads the owned rows afresh and the new card has to be among them.
    checkFullCardsAchievement();
}
void CardsDAO::createDefaultCards(std::int64_t id_savegame) {
    platform::LogInfo("create Default cards **************************");
    for (const Action_card* card : OfThisChannel(1)) rewardCard(id_savegame, std::int64_t(card->Id), true);
}

// ---- The collection.

void CardsDAO::markCardAsRead(Action_card_owned& owned) {
    owned.Card_read = 1;
    owned.Save();
}
const CardsDAO::Cards& CardsDAO::InitializeCards() {
    // The largest number lifts the level limit, so cards that the player can't get yet are listed
    // too.
    actionCards = OfThisChannel(std::numeric_limits<std::int64_t>::max());
    // Sorted by section, then by level within a section; equal cards keep the order of the table.
    std::ranges::stable_sort(actionCards, {},
                             [](auto* card) { return std::pair(card->Section, card->Min_level); });
    return actionCards;
}
// Reads the player's cards. Old saves may hold a card twice: keep one, if possible the active one.
const CardsDAO::Owned& CardsDAO::InitializeOwneds() {
    actionCardsOwneds = OwnedThose([](const Action_card_owned&) { return true; });
    // Puts active rows first, which decides the copy that survives below: of an inactive and an
    // active row for one card, the inactive one is deleted.
    std::ranges::stable_sort(actionCardsOwneds, std::greater{}, &Action_card_owned::Active);
    std::set<std::int64_t> met;
    std::erase_if(actionCardsOwneds, [&](Action_card_owned* owned) {
        // The insertion fails if this card was met before, which marks the row as a double.
        const bool isDouble = !met.insert(owned->Id_card).second;
        if (isDouble) owned->Delete();
        return isDouble;
    });
    return actionCardsOwneds;
}
DAO::Link<Action_card_owned> CardsDAO::GetIfCardOwned(const Action_card& card) {
    return GetIfCardOwnedID(std::int64_t(card.Id));
}
DAO::Link<Action_card_owned> CardsDAO::GetIfCardOwnedID(std::int64_t id_card) {
    // Searches the kept list and not the table. Gives null for a card that isn't owned, and also
    // while the list hasn't been filled.
    const auto found = std::ranges::find(actionCardsOwneds, id_card, &Action_card_owned::Id_card);
    return found != actionCardsOwneds.end() ? *found : nullptr;
}
void CardsDAO::checkActiveCards() {
    InitializeOwneds();  // deletes double cards, which would count twice
    for (std::size_t i = 0; i < MIN_CARDS_DECK.size(); ++i) {
        // Sections count from 1, the limits from 0.
        const auto section = CardSection(int(i) + 1);
        const int cards = GetNumCardsActiveSection(section);
        // Corrects just the difference: with a minimum of 5 and 3 active cards, 2 more are
        // switched on; with a maximum of 8 and 10 active, 2 are switched off.
        if (cards < MIN_CARDS_DECK[i])
            changeActiveRandomCardsSection(true, section, MIN_CARDS_DECK[i] - cards);
        else if (cards > MAX_CARDS_DECK[i])
            changeActiveRandomCardsSection(false, section, cards - MAX_CARDS_DECK[i]);
    }
}
int CardsDAO::GetNumCardsActiveSection(CardSection section) {
    return int(OwnedThose([&](const Action_card_owned& owned) {
                   const Card card = DAOExcel::Action_card->getByid(owned.Id_card);
                   return owned.Active && card && card->Section == std::int64_t(section);
               }).size());
}
void CardsDAO::changeActiveRandomCardsSection(bool newactive, CardSection section, int num) {
    Owned others = OwnedThose([&](const Action_card_owned& owned) {
        const Card card = DAOExcel::Action_card->getByid(owned.Id_card);
        // Takes rows that are not yet in the wanted state, so that each one picked really changes
        // the count.
        return card && card->Section == std::int64_t(section) && bool(owned.Active) != newactive;
    });
    Extensions::Shuffle(others);
    // If too few rows can change, all of them do, and the section may still miss its limit.
    others.resize(std::min(others.size(), std::size_t(std::max(0, num))));
    for (Action_card_owned* owned : others) owned->Active = newactive;
}
int CardsDAO::GetNumCardsActive() {
    // Counts the whole deck of the channel, inactive cards included.
    return int(Deck().size());
}
std::int64_t CardsDAO::GetCardsActiveEnergyCost() {
    std::int64_t cost = 0;
    // Sums over the same deck that GetNumCardsActive counts, so that the two can be divided into
    // an average.
    for (const Action_card* card : Deck()) cost += card->Energy_cost;
    return cost;
}
float CardsDAO::GetSparkOfFullVideo() {
    InitializeOwneds();  // deletes double cards, which would count twice
    const int cards = GetNumCardsActive();
    // The average cost of a card times the clips of a full video: 10 cards that cost 25 together
    // and 8 clips give 20. An empty deck gives 0 instead of a division by zero.
    return cards < 1
               ? 0
               : float(GetCardsActiveEnergyCost()) / float(cards) * float(VideoMaker::GetMaxClipsMyChannel());
}
int CardsDAO::GetNumCardsOnLevel(std::int64_t level) {
    return int(OfThisChannel(level).size());
}
std::int64_t CardsDAO::GetBestSkillScore(int level, int clips) {
    const Cards cards = OfThisChannel(level);
    if (cards.empty()) return 0;
    std::int64_t points = 0;
    for (const Action_card* card : cards) points += card->Skill_points;
    // Average points of the first skill times the clips. Halves go to the even number in the usual
    // rounding mode: cards with 4 and 7 points and 3 clips make 16.5, which gives 16.
    return std::int64_t(std::nearbyint(float(points) / float(cards.size()) * float(clips)));
}
void CardsDAO::checkFullCardsAchievement() {
    const std::set<std::int64_t> owned = IdsOwnedBy(Engine::savegame);
    // Measures against the current channel's cards of all levels; cards of other channels aren't
    // needed.
    const Cards cards = OfThisChannel(std::numeric_limits<std::int64_t>::max());
    if (std::ranges::all_of(cards, [&](auto* card) { return owned.contains(std::int64_t(card->Id)); }))
        Logros::Unlock(LogroID::ACH_FULL_CARDS);
}

// The kept pointers belong to the game that was played before. After this, InitializeCards and
// InitializeOwneds have to fill the lists again.
static const DAO::WhenAnotherGameBegins forget([] {
    CardsDAO::actionCards.clear();
    CardsDAO::actionCardsOwneds.clear();
});
