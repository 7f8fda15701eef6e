// Money and personality points.
#include <cmath>

#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/vidstar/VidstarController.h"

static void TellChange(float deltaMoney) {
    SoundManager::playSound("purchase");
    EventMessagingManager::TriggerEvent(EventMoneyChange(deltaMoney));
}

static bool IsEnough(float money, float price) {
    return std::max(money, 0.0f) >= price;  // false if the price is NaN
}
bool CanPay(float price) {
    return IsEnough(Engine::Get()->Money(), price);
}

bool Engine::SpendMoney(float price) {
    if (!IsEnough(money_, price)) return false;
    money_ -= price;
    TellChange(-price);
    return true;
}

void Engine::SpendWithoutCheck(float price) {
    if (!std::isfinite(price)) return;
    money_ -= price;
    TellChange(-price);
}

void Engine::AddMoney(float amount) {
    if (!std::isfinite(amount)) return;
    money_ += amount;
    narrativa->OnAddMoneyEvent(money_);
    TellChange(amount);
}

void Engine::Party(float inc, float price) {
    if (SpendMoney(price)) vidstar->socialLifeIncrease(inc);
}

void Engine::PayConcertCreation(float amount) {
    SpendMoney(amount);
}

// ---- Personality points buy cards.

static void TellOfCards() {
    constexpr auto type = News::EType::NEW_CARDS;
    if (Ui::IsTold(type)) return;
    News news(type);
    news.title = LocaleManager::getLiteral("_notification_progress_card_title");
    news.des = LocaleManager::getLiteral("_notification_progress_card_desc");
    news.waitTime = 10;
    news.color = News::eventcolor::yellow;
    Ui::Tell(std::move(news));
}

void Engine::AddPersonalityPoint(std::int64_t points) {
    const bool couldBuy = CardsDAO::enoughtToBuyCards();
    personality_points += points;
    Ui::ShowIdeasGained(points);
    if (couldBuy || !CardsDAO::enoughtToBuyCards()) return;
    TellOfCards();
    DAO::AddToSavedNumber(CardsDAO::cards_unread, 1);
}

bool Engine::SpendPersonalityPoint(std::int64_t points) {
    if (personality_points < points) return false;
    personality_points -= points;
    SoundManager::playSound("purchase");
    return true;
}
