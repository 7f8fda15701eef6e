/*
 * Shows the outcome of a finished cooking night. FillData takes the night's record from
 * DesafioCocina and then fills the window in three parts: the restaurant, the score with its mark,
 * and the dishes with the money. Those parts share desafio and restaurantNum, so both are set
 * before them. Out closes the window and starts the way home.
 */
#include "minigames/restaurant/screens/UIDesafioCocinaResult.h"

#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/FoodPictures.h"
#include "minigames/restaurant/screens/RestaurantLook.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/widgets/CountedScore.h"

using namespace platform;

COMPONENT_FROM(UIDesafioCocinaResult, UIWindowScreen, restaurantImage, medal, difficultyText, desafioNameText,
               dailyTopicText, rankText, verdict, totalScoreText, comboText, scoreDesafioText, plateImages,
               subscribersText, expensesText, incomeText, balanceText)

static std::string AsNumber(double number) {
    return LocaleManager::formatNumber(std::int64_t(number));
}
static std::string WithPlus(std::int64_t amount, const std::string& text) {
    // A negative amount brings its own minus sign in the text; zero gets a plus, as in "+0".
    return amount < 0 ? text : "+" + text;
}
static std::string AsMoney(std::int64_t amount) {
    return WithPlus(amount, LocaleManager::Dollars(double(amount)));
}

void UIDesafioCocinaResult::FillData() {
    desafio = DesafioCocina::desafioData;
    restaurantNum = DesafioDAO::GetRestaurant(*desafio);
    initializeGeneralValues();
    initializeStep1Values();
    initializeStep2Values();
    BeginAt(*closeButton);
}

void UIDesafioCocinaResult::initializeGeneralValues() {
    restaurantImage->picture = RestaurantLook::PictureOf(restaurantNum);
    desafioNameText->text = RestaurantLook::NameOf(restaurantNum);
    dailyTopicText->text = RestaurantLook::NameOfTopic(desafio->Tema_del_dia);
    RestaurantLook::ShowDifficulty(*difficultyText, RestaurantPlan::Dificultad(desafio->Dificultad));
}

void UIDesafioCocinaResult::initializeStep1Values() {
    static constexpr std::string_view marks[] = {"F", "E", "D", "C", "B", "A", "S", "SS"};
    // The mark is an index into marks, so it must lie between 0 for "F" and 7 for "SS". The same
    // letters complete the key of the verdict below.
    const int mark = DesafioDAO::calculateDesafioMark(desafio->Puntuacion);
    rankText->text = ShownMark(marks[mark]);
    const Ref<DesafioCocina> kitchen = DesafioCocina::Instance;
    // The score must be higher than the one to beat: 500 against 500 counts as lost.
    const bool hasWon = desafio->Puntuacion > desafio->Puntuacion_a_superar;
    // A rival turns the verdict into won or lost, with the rival's name and points. Without a
    // rival, or when the kitchen no longer exists, the text depends on the mark alone.
    verdict->text = kitchen && kitchen->vidstarRival
                        ? LocaleManager::getLiteral(hasWon ? "restaurant_won" : "restaurant_lost", "name",
                                                    kitchen->vidstarRival->name(), "points",
                                                    AsNumber(double(desafio->Puntuacion_a_superar)))
                        : LocaleManager::getLiteral(Join("restaurant_mark_", marks[mark]));
    // Marks 0 to 2 (F, E, D) get the bad tint, 3 to 5 (C, B, A) the info tint, and 6 and 7 (S, SS)
    // the sun colour.
    medal->fill = mark <= 2 ? Style::badTint : mark <= 5 ? Style::infoTint : Style::sun;
    ShowCountedScore(*totalScoreText, double(desafio->Puntuacion), AsNumber, *medal, *verdict);
    comboText->text = Join(desafio->Combo);
    // The template decides how many counts are shown; at() throws if it has more labels than there
    // are counts.
    for (std::size_t i = 0; i < scoreDesafioText.size(); ++i)
        scoreDesafioText[i]->text = Join(DesafioCocina::m_scoreStates.at(i));
}

void UIDesafioCocinaResult::initializeStep2Values() {
    const DesafioDAO::Ids dishes = DesafioDAO::GetDesafioPlatos(*desafio);
    for (std::size_t i = 0; i < plateImages.size(); ++i) {
        // A picture is hidden if the night has fewer dishes than the template has pictures, or if
        // the dish's number is negative.
        const bool isServed = i < dishes.size() && dishes[i] >= 0;
        Show(plateImages[i], isServed);
        if (isServed) plateImages[i]->picture = FoodPictures::Cooked(int(dishes[i]));
    }
    const std::int64_t expenses = desafio->Precio_pagado;  // paid when the night was booked
    const auto income = std::int64_t(DesafioDAO::calculateDesafioIncome(restaurantNum, *desafio));
    const int subscribers = DesafioCocina::newSubscribers;

    subscribersText->text = WithPlus(subscribers, AsNumber(double(subscribers)));
    subscribersText->tone = subscribers < 0 ? Style::bad : Style::good;
    // Expenses are stored as a positive amount and negated for display, so AsMoney adds no plus.
    expensesText->text = expenses > 0 ? AsMoney(-expenses) : "–";
    incomeText->text = AsMoney(income);
    // With an income of 300 and expenses of 120, this shows 180 with a plus. A balance of exactly
    // 0 still gets the good tone.
    balanceText->text = AsMoney(income - expenses);
    balanceText->tone = income < expenses ? Style::bad : Style::good;
}

void UIDesafioCocinaResult::Out(delegate_OutFinished callback) {
    UIWindowScreen::Out(std::move(callback));
    // exchange returns the old value and sets the flag, so a second call of Out doesn't go home
    // again.
    if (!std::exchange(isLeaving_, true)) Place::GoHome();
}
