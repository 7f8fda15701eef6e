// Tells the player of the cards that a new level unlocks, and gives the present of cards.
#include "ui/framework/CardNews.h"

#include "data/tables/Vidstar.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/video/VideoScreens.h"

using namespace platform;

CardsDAO::Cards CardPresent() {
    constexpr int cardsAtOnce = 3;
    return CardsDAO::LeftInPresent(cardsAtOnce);
}

void UnwrapCardPresent() {
    Ui::Withdraw(News::EType::NEW_PRODUCT);
    Ui::Withdraw(News::EType::NEW_CARDS);
    if (CardsDAO::Cards cards = CardPresent(); !cards.empty()) Ui::ShowScreen(CardsOnOffer{std::move(cards)});
}

void TellOfCardPresent() {
    if (CardPresent().empty()) return;
    News news(News::EType::NEW_PRODUCT);
    news.title = LocaleManager::getLiteral("new_card_present_title");
    news.des = LocaleManager::getLiteral("new_card_present_desc");
    news.icon = "gift";
    news.color = News::eventcolor::yellow;
    news.waitTime = 0;
    news.on_top = true;
    news.joinsEarlier = true;  // one click unwraps all presents
    Ui::Tell(std::move(news));
}

void RemindOfCardPresent() {
    if (CardsDAO::HasPresent() && !Ui::IsTold(News::EType::NEW_PRODUCT)) TellOfCardPresent();
}

static int NextLevel() {
    return Engine::Get()->vidstar->GetLevel() + 1;
}

void GiveCardPresent() {
    const VidstarController& star = *Engine::Get()->vidstar;
    const int reached = std::max(NextLevel(), int(star.data->Main_level));  // perhaps several levels at once
    if (CardsDAO::GivePresents(star.GetLevel(), reached)) TellOfCardPresent();
}

void UIController::TellOfNewCards() {
    if (CardsDAO::getNewCardsIfAvailableInYourLevel(NextLevel(), 100).empty() ||
        uiNotificationsManager->notification->IsNotificationActive(News::EType::NEW_CARDS))
        return;
    News news(News::EType::NEW_CARDS);
    news.title = LocaleManager::getLiteral("_notification_progress_card_title");
    news.des = LocaleManager::getLiteral("_notification_progress_card_desc");
    news.color = News::eventcolor::yellow;
    news.waitTime = 0;
    news.on_top = true;
    uiNotificationsManager->EnqueueNotification(std::move(news));
}
