#include "services/texts/LocaleManager.h"

#include <algorithm>
#include <stdexcept>

#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "platform/core/Letters.h"
#include "platform/core/Log.h"
#include "platform/core/Missing.h"
#include "platform/system/System.h"
#include "platform/ui/draw/Font.h"
#include "platform/ui/draw/TextBlock.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/TextTable.h"

namespace Letters = platform::Letters;
using platform::Join;
using platform::Replace;

std::string LocaleManager::currentLanguage, LocaleManager::mile_separator = ",",
                                            LocaleManager::decimal_separator = ".",
                                            LocaleManager::billion_sign = "B";
bool LocaleManager::localLanguageLoaded = false, LocaleManager::isSimbolic = false;
LocaleManager::Languages LocaleManager::available_languages, LocaleManager::temp_languages;
const std::array<std::string_view, 12> LocaleManager::months{
    "ENERO", "FEBRERO", "MARZO",      "ABRIL",   "MAYO",      "JUNIO",
    "JULIO", "AGOSTO",  "SEPTIEMBRE", "OCTUBRE", "NOVIEMBRE", "DICIEMBRE"};

namespace {

TextTable texts;
std::map<std::string, std::string, std::less<>> variables;  // what [name:…] stands for
bool isInitialized = false;

// Gives the language of the computer, or none if the game doesn't speak it.
std::string SystemLanguage() {
    std::string code = platform::System::Language();
    if (code == "eu" || code == "ca") code = "es";
    if (code == "pt") code = "pt-br";
    const auto isCode = [&](const auto& language) { return language.first == code; };
    return std::ranges::any_of(LocaleManager::available_languages, isCode) ? code : std::string();
}

// Gives the language of the settings. Version 1 wrote "en" there without asking, because it spoke nothing
// else.
std::string ChosenLanguage() {
    const std::string code = PlayerPrefsCustom::GetString("LANGUAGE");
    const bool isChosen =
        code != LocaleManager::default_locale || PlayerPrefsCustom::GetBool("LANGUAGE_CHOSEN");
    return isChosen ? code : std::string();
}

std::string FormatVariable(std::int64_t value, std::string_view format) {
    const std::string_view kind = format.substr(0, format.find('/'));
    if (kind == "i") return LocaleManager::formatNumber(float(value), 0);
    if (kind == "f") return LocaleManager::formatNumber(float(value), 2);
    if (kind == "m") return LocaleManager::formatMoney(float(value), 0);
    if (kind == "d") return LocaleManager::formatDate(float(value));
    return {};
}

// Replaces the tags of one kind, such as [name:…]. There is a limit, because a text or a name that the player
// has typed may contain its own tag.
std::string Resolved(std::string text, std::string_view kind) {
    constexpr int mostTags = 50;
    constexpr std::size_t longestText = 20'000;
    const std::string opening = Join("[", kind);
    int tags = 0;
    const std::size_t step = kind == "key:" ? 0 : 1;  // an inserted text may begin with another one
    for (std::size_t at = text.find(opening); at != std::string::npos; at = text.find(opening, at + step)) {
        const std::size_t end = text.find(']', at);
        if (end == std::string::npos || ++tags > mostTags || text.size() > longestText) break;
        const std::string tag = text.substr(at, end + 1 - at);
        text = Replace(std::move(text), tag,
                       LocaleManager::resolveCustomVar(std::string_view(tag).substr(1, tag.size() - 2)));
    }
    return text;
}

bool BeginsAsTag(std::string_view value) {
    return value.starts_with("var:") || value.starts_with("key:") || value.starts_with("name:");
}

}  // namespace

// ---- Languages

void LocaleManager::loadCurrentLocale() {
    if (localLanguageLoaded) return;
    localLanguageLoaded = true;
    if (!DAO::DAOExcel::Game_balance) DAO::DAOExcel::loadGame({});  // texts hold balance values
    LoadLocaleHeaders();
    temp_languages.clear();

    const std::string chosen = ChosenLanguage(), found = chosen.empty() ? SystemLanguage() : chosen;
    loadLocale(found.empty() ? default_locale : std::string_view(found));
    mile_separator = getLiteral("Thousands_separator");
    decimal_separator = getLiteral("Decimal_separator");
    billion_sign = getLiteral("Billion_sign");
    isSimbolic = getLiteral("Symbolic_language") == "Y";
    if (Letters::Count(mile_separator) >= 2) {  // the text is missing
        mile_separator = " ";
        decimal_separator = ".";
        billion_sign = "B";
        isSimbolic = false;
    }
    if (chosen.empty() && !found.empty() && !texts.IsEmpty())
        PlayerPrefsCustom::SetString("LANGUAGE", currentLanguage);

    // Change the texts only at the end, because [key:…] must insert other texts as they were loaded.
    std::vector<std::pair<std::string*, std::string>> changed;
    texts.ForEach([&](const std::string&, std::string& text) {
        if (text.find('[') == std::string::npos) return;
        std::string resolved = Resolved(Resolved(Resolved(text, "key:"), "var:"), "number:");
        if (resolved != text) changed.emplace_back(&text, std::move(resolved));
    });
    for (auto& [text, resolved] : changed) *text = std::move(resolved);
}

void LocaleManager::ChooseLanguage(std::string_view code) {
    PlayerPrefsCustom::SetString("LANGUAGE", code);
    PlayerPrefsCustom::SetBool("LANGUAGE_CHOSEN", true);
    PlayerPrefsCustom::Save();
    localLanguageLoaded = false;
    loadCurrentLocale();
}

void LocaleManager::loadLocale(std::string_view code) {
    platform::LogInfo("Loading locale ", code);
    TextTable read;
    if (!read.Add(default_locale)) {
        platform::LogError("failed to load locales: assets/texts holds no texts");
        return;
    }
    std::string loaded = platform::Lower(code);
    if (loaded != default_locale && !read.Add(loaded)) {
        platform::LogWarning("there are no texts in the language \"", code, "\", so the game speaks English");
        loaded = default_locale;
    }
    texts = std::move(read);
    currentLanguage = std::move(loaded);
    Letters::SetLanguage(currentLanguage);
    platform::Fonts::SetLanguage(currentLanguage);
    platform::TextBlock::SetLanguage(currentLanguage);
    isInitialized = true;
}

void LocaleManager::LoadLocaleHeaders() {
    available_languages.clear();
    for (TextTable::Language& language : TextTable().Languages())
        available_languages.emplace_back(std::move(language.code), std::move(language.name));
}

std::string LocaleManager::GetLocalesCredits() {
    std::string credits;
    for (const TextTable::Language& language : TextTable().Languages())
        if (!language.credits.empty()) credits += Join(language.credits, " (", language.name, ")\n");
    return credits;
}

// ---- Texts

std::string LocaleManager::getLiteral(std::string_view key) {
    return getLiteral(key, Labels());
}
std::string LocaleManager::getLiteral(std::string_view key, std::string_view label, std::string_view value) {
    return getLiteral(key, Labels{{std::string(label), std::string(value)}});
}
std::string LocaleManager::getLiteral(std::string_view key, std::string_view label1, std::string_view value1,
                                      std::string_view label2, std::string_view value2) {
    return getLiteral(
        key, Labels{{std::string(label1), std::string(value1)}, {std::string(label2), std::string(value2)}});
}

// Only texts that look like keys are reported as missing, because callers also pass names and sentences.
static bool LooksLikeKey(std::string_view text) {
    return text.find('_') != text.npos && text.find_first_of(" .,!?'/") == text.npos;
}

std::string LocaleManager::getLiteral(std::string_view key, const Labels& labels) {
    if (!isInitialized) loadCurrentLocale();
    const std::string* found = texts.Find(key);
    if (!found) {
        if (LooksLikeKey(key)) platform::ReportMissing(Join("assets/texts has no text ", key));
        return std::string(key);
    }
    std::string text = *found;
    if (text.find('[') == std::string::npos) return text;
    for (const auto& [label, value] : labels) {
        if (label.find(':') == std::string::npos)
            text = Replace(std::move(text), Join("[", label, "]"), value);
        else
            text = Replace(
                std::move(text), Join("[", label, "]"),
                BeginsAsTag(value) ? resolveCustomVar(value) : Join("//Unknown format = ", label, "//"));
    }
    return Resolved(std::move(text), "name:");
}

bool LocaleManager::existsLiteral(std::string_view key) {
    if (!isInitialized) loadCurrentLocale();
    return texts.Find(key) != nullptr;
}

void LocaleManager::SetGameVar(std::string_view name, std::string_view value) {
    variables.insert_or_assign(std::string(name), std::string(value));
}

std::string LocaleManager::resolveCustomVar(std::string_view tag) {
    const std::vector<std::string_view> parts = platform::Split(tag, ':');
    const std::string_view kind = parts[0];
    if (kind == "key" && parts.size() >= 2) {
        const std::string* text = texts.Find(parts[1]);
        return text ? *text : std::string();
    }
    if (kind == "var" && parts.size() == 2) return platform::ToText(getBalanceValue(parts[1]));
    if (kind == "var" && parts.size() > 2) return FormatVariable(getBalanceValue(parts[1]), parts[2]);
    if (kind == "number" && parts.size() == 3) {
        std::string digits;
        for (const char letter : parts[1])
            if (letter >= '0' && letter <= '9') digits += letter;
        const std::optional<std::int64_t> number = platform::ToWhole(digits);
        return number ? FormatVariable(*number, parts[2]) : std::string();
    }
    if (kind == "name" && parts.size() >= 2) {
        const auto variable = variables.find(parts[1]);
        return variable == variables.end() ? Join("//Var NOT FOUND: ", tag, "//") : variable->second;
    }
    return {};
}

std::int64_t LocaleManager::getBalanceValue(std::string_view key) {
    if (!DAO::DAOExcel::Game_balance) return 0;
    const auto row = DAO::DAOExcel::Game_balance->getByid(key);
    return row ? row->Value : 0;
}

// ---- Shortened texts and names of files

std::string LocaleManager::Labelled(std::string_view label, std::string_view value) {
    return getLiteral("_label_and_value", "label", label, "value", value);
}

std::string LocaleManager::Percent(std::string_view number) {
    const std::size_t sign = number.starts_with('+') || number.starts_with('-');  // stands first: -%30
    return Join(number.substr(0, sign), getLiteral("_percent", "n", number.substr(sign)));
}

std::string LocaleManager::InBrackets(std::string_view aside) {
    return isSimbolic ? Join("（", aside, "）") : Join(" (", aside, ")");
}

std::string LocaleManager::ListWith(std::string_view names, std::string_view next) {
    return names.empty() ? std::string(next) : getLiteral("_names_and_next", "names", names, "next", next);
}

void LocaleManager::AddSentence(std::string& text, std::string_view sentence) {
    if (!text.empty() && !sentence.empty() && !isSimbolic) text += ' ';
    text += sentence;
}

std::string LocaleManager::Truncate(std::string_view s, int maximumLength, std::string_view suffix) {
    if (suffix.empty()) throw std::invalid_argument("suffix");
    if (maximumLength < 1) throw std::invalid_argument("Maximum length must be greater than zero.");
    const std::size_t most = std::size_t(maximumLength), ending = Letters::Count(suffix);
    if (ending >= most)
        throw std::invalid_argument("Length of suffix string is greater or equal to maximumLength");
    if (Letters::Count(s) <= most) return std::string(s);
    return Join(platform::Trim(Letters::First(s, most - ending)), suffix);
}

std::string LocaleManager::getValidFilenameSecure(std::string_view name1, std::string_view name2,
                                                  std::string_view name3) {
    const auto part = [](std::string_view name) { return Letters::First(name, 15); };
    return Letters::OnlyLettersDigitsAnd(
        Letters::LowerInAnyLanguage(Join(part(name1), "_", part(name2), "_", part(name3))), U"_");
}
