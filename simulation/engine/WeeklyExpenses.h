// What living costs: rent and salaries, charged every month. Who can't pay twice in a row loses the game.
#pragma once

class WeeklyExpenses {
public:
    float GetMonthlyExpenses() const;
    float GetMonthlyExpensesIn(int house) const;
    static float DayOfNextBill();  // the next first of the month
    // Where there are no bills, the game is lost if the player is in debt until this day.
    static float DayDebtEndsGame();
    float GetMonthlyExpensesLite();  // at most half a day old; for what asks often
    void UpdateDay(int day);
    float UpdateMonth(int house);  // gives what is to be charged

private:
    bool advised_low_money = false;
    float lastExpensesCheck = 0, lasExpensesAmount = 0;
};
