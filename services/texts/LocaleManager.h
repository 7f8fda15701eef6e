// Every text that the player reads, and how numbers, money, dates and durations are written.
//     LocaleManager::getLiteral("_greeting", "name", vidstar.name)     // "Hello [name]!"
// Texts stand in assets/texts/*.tsv. Tags in them: [var:price:m] a balance value as money, [key:other]
// another text, [number:1500:i] a number, [name:player] a name that changes with the game.
#pragma once
#include <array>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "services/texts/CalendarDate.h"

class LocaleManager {
public:
    using Labels = std::vector<std::pair<std::string, std::string>>;
    using Languages = std::vector<std::pair<std::string, std::string>>;  // code, own name

    // ---- Languages.
    static constexpr std::string_view default_locale = "en";
    static std::string currentLanguage;
    static bool localLanguageLoaded;  // clear it and call loadCurrentLocale to load anew
    static std::string mile_separator, decimal_separator, billion_sign;  // of shown numbers
    static bool isSimbolic;                                              // written in symbols, without spaces
    static Languages available_languages, temp_languages;
    static void loadCurrentLocale();
    static void ChooseLanguage(std::string_view code);  // as the player wishes, also at the next start
    static void loadLocale(std::string_view code);
    static void LoadLocaleHeaders();
    static std::string GetLocalesCredits();

    // ---- Texts. A key that there is no text for comes back as it is.
    static std::string getLiteral(std::string_view key);
    static std::string getLiteral(std::string_view key, std::string_view label, std::string_view value);
    static std::string getLiteral(std::string_view key, std::string_view label1, std::string_view value1,
                                  std::string_view label2, std::string_view value2);
    static std::string getLiteral(std::string_view key, const Labels& labels);
    static bool existsLiteral(std::string_view key);
    static void SetGameVar(std::string_view name, std::string_view value);
    static std::string resolveCustomVar(std::string_view tag);
    static std::int64_t getBalanceValue(std::string_view key);

    // ---- Numbers and money.
    static std::string formatNumber(float number, int decimals);
    static std::string formatNumber(std::int64_t number);
    static std::string formatNumber(std::string_view digits);
    static std::string formatMoney(float number, int decimals);
    static std::string Dollars(double amount);  // without cents
    struct ShortUnit {
        float size;
        std::string_view name;
        int decimals = 1;  // that tell numbers apart
    };
    static std::span<const ShortUnit> ShortUnits();                 // the largest first
    static std::string formatNumberShort(float num, int decimals);  // 1.5K
    static std::string formatNumberShortDigits(float num, int decimals, int digits);
    static std::string formatMoneyShortDigits(float number, int decimals, int digits);
    static std::string formatNumberShortMHz(float num, int decimals);
    static int CountDigits(std::string_view text);

    // ---- Durations in days, and dates. A moment of the game counts days since 1 January 2005.
    static std::string formatTime(float days);
    static std::string formatTimeLeft(float days);
    static std::string formatTimeLeftSecs(float seconds);
    static std::string DayOfMonth(std::int64_t day);  // beside its month: French has "1er janvier"
    static CalendarDate getDateTime(float time);
    static std::string formatDate(float time, std::string_view format = "default", bool shortformat = false);
    static CalendarDate formatDate(int month, int year);
    static float DeFormatDate(const CalendarDate& date);
    static const std::array<std::string_view, 12> months;  // text keys

    // ---- Other.
    static std::string Labelled(std::string_view label, std::string_view value);  // "Price: $30"
    static std::string Percent(std::string_view number);                          // "50%"
    static std::string InBrackets(std::string_view aside);                        // " ($10)", behind a text
    static std::string ListWith(std::string_view names, std::string_view next);   // "Rock, Pop"
    static void AddSentence(std::string& text, std::string_view sentence);        // if it isn't empty
    static std::string Truncate(std::string_view s, int maximumLength, std::string_view suffix);
    static std::string getValidFilenameSecure(std::string_view name1, std::string_view name2,
                                              std::string_view name3);
};
