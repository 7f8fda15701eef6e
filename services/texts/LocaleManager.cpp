#include "services/texts/LocaleManager.h"

#include "platform/core/Unbuilt.h"

std::string LocaleManager::currentLanguage;
bool LocaleManager::localLanguageLoaded{};
LocaleManager::Languages LocaleManager::available_languages{};
LocaleManager::Languages LocaleManager::temp_languages{};
const std::array<std::string_view, 12> LocaleManager::months{};

void LocaleManager::loadCurrentLocale() {
    UNBUILT;
}
void LocaleManager::loadLocale(std::string_view code) {
    UNBUILT;
}
void LocaleManager::LoadLocaleHeaders() {
    UNBUILT;
}
std::string LocaleManager::GetLocalesCredits() {
    return UNBUILT;
}
std::string LocaleManager::getLiteral(std::string_view key) {
    return UNBUILT;
}
std::string LocaleManager::getLiteral(std::string_view key, std::string_view label, std::string_view value) {
    return UNBUILT;
}
std::string LocaleManager::getLiteral(std::string_view key, std::string_view label1, std::string_view value1,
                                      std::string_view label2, std::string_view value2) {
    return UNBUILT;
}
std::string LocaleManager::getLiteral(std::string_view key, const Labels& labels) {
    return UNBUILT;
}
bool LocaleManager::existsLiteral(std::string_view key) {
    return UNBUILT;
}
void LocaleManager::SetGameVar(std::string_view name, std::string_view value) {
    UNBUILT;
}
std::string LocaleManager::resolveCustomVar(std::string_view tag) {
    return UNBUILT;
}
std::int64_t LocaleManager::getBalanceValue(std::string_view key) {
    return UNBUILT;
}
std::string LocaleManager::formatNumber(float number, int decimals) {
    return UNBUILT;
}
std::string LocaleManager::formatNumber(std::int64_t number) {
    return UNBUILT;
}
std::string LocaleManager::formatNumber(std::string_view digits) {
    return UNBUILT;
}
std::string LocaleManager::formatMoney(float number, int decimals) {
    return UNBUILT;
}
std::string LocaleManager::formatNumberShort(float num, int decimals) {
    return UNBUILT;
}
std::string LocaleManager::formatNumberShort_Floor(float num, int decimals) {
    return UNBUILT;
}
std::string LocaleManager::formatNumberShortDigits(float num, int decimals, int digits) {
    return UNBUILT;
}
std::string LocaleManager::formatMoneyShort(float number, int decimals) {
    return UNBUILT;
}
std::string LocaleManager::formatMoneyShortDecimals(float number, int decimals) {
    return UNBUILT;
}
std::string LocaleManager::formatMoneyShortDigits(float number, int decimals, int digits) {
    return UNBUILT;
}
std::string LocaleManager::formatNumberShortMHz(float num, int decimals) {
    return UNBUILT;
}
float LocaleManager::formatNumberShortDecimals(float num) {
    return UNBUILT;
}
int LocaleManager::CountDigits(std::string_view text) {
    return UNBUILT;
}
std::string LocaleManager::formatTime(float days) {
    return UNBUILT;
}
std::string LocaleManager::formatTimeNoDecimal(float days) {
    return UNBUILT;
}
std::string LocaleManager::formatTimeLeft(float days) {
    return UNBUILT;
}
std::string LocaleManager::formatTimeLeftSecs(float seconds) {
    return UNBUILT;
}
CalendarDate LocaleManager::getDateTime(float time) {
    return UNBUILT;
}
std::string LocaleManager::formatDate(float time, std::string_view format, bool shortformat) {
    return UNBUILT;
}
CalendarDate LocaleManager::formatDate(int month, int year) {
    return UNBUILT;
}
float LocaleManager::DeFormatDate(const CalendarDate& date) {
    return UNBUILT;
}
std::string LocaleManager::Truncate(std::string_view s, int maximumLength, std::string_view suffix) {
    return UNBUILT;
}
std::string LocaleManager::getValidFilenameSecure(std::string_view name1, std::string_view name2,
                                                  std::string_view name3) {
    return UNBUILT;
}
