#include "ui/menu/UIMainOptionsPanel_General.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Slider.h"
#include "services/online/GooglePlayGamesManager.h"
#include "services/settings/GameSettings.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/LocaleTextReplacer.h"
#include "services/texts/TextNorvex.h"
#include "services/utilities/CommonClon.h"
#include "ui/framework/UILoading.h"
#include "ui/menu/UIMainGameOptions.h"

using namespace platform;

COMPONENT(UIMainOptionsPanel_General, sliderGeneral, sliderMusic, sliderEffects, sliderCursor, dropLanguage,
          achievements)

void UIMainOptionsPanel_General::Init(UIMainGameOptions& options) {
    parent = options;
    changes_.clear();
    const auto show = [this](const Ref<Slider>& slider, float value,
                             void (UIMainOptionsPanel_General::*changed)()) {
        if (!slider) return;
        slider->value = value;
        changes_.push_back(slider->moved.Subscribe([this, changed](float) { (this->*changed)(); }));
    };
    show(sliderGeneral, SoundManager::getGeneralVolume(),
         &UIMainOptionsPanel_General::OnSliderGeneralChanged);
    show(sliderMusic, SoundManager::getMusicVolume(), &UIMainOptionsPanel_General::OnSliderMusicChanged);
    show(sliderEffects, SoundManager::getSoundVolume(), &UIMainOptionsPanel_General::OnSliderEffectChanged);
    show(sliderCursor, GameSettings::f_cursorvel, &UIMainOptionsPanel_General::OnSliderSpeedCursorChanged);
    GameSettings::playerprefs_pending_changes = false;
    if (achievements)
        changes_.push_back(
            achievements->clicked.Subscribe([] { GooglePlayGamesManager::Instance().ShowAchievementsUI(); }));
    if (!dropLanguage) return;

    langs.clear();
    std::vector<DropDown::Entry> names;
    for (const LocaleManager::Languages& some :
         {LocaleManager::available_languages, LocaleManager::temp_languages})
        for (const auto& [code, name] : some) {
            langs.push_back(code);
            names.push_back({.text = name});
        }
    dropLanguage->SetOptions(std::move(names));
    const auto current = std::ranges::find(langs, LocaleManager::currentLanguage);
    dropLanguage->chosen = current == langs.end() ? 0 : int(current - langs.begin());
    changes_.push_back(dropLanguage->picked.Subscribe([this](int index) { OnLanguageChanged(); }));
}

void UIMainOptionsPanel_General::OnSliderGeneralChanged() {
    SoundManager::setGeneralVolume(sliderGeneral->value);
    GameSettings::ApplyGameSettings();
}
void UIMainOptionsPanel_General::OnSliderMusicChanged() {
    SoundManager::setMusicVolume(sliderMusic->value);
    GameSettings::ApplyGameSettings();
}
void UIMainOptionsPanel_General::OnSliderEffectChanged() {
    SoundManager::setSoundVolume(sliderEffects->value);
    GameSettings::ApplyGameSettings();
}
void UIMainOptionsPanel_General::OnSliderSpeedCursorChanged() {
    GameSettings::f_cursorvel = sliderCursor->value;
    GameSettings::ApplyGameSettings();
}

void UIMainOptionsPanel_General::OnLanguageChanged() {
    parent->cReloadGame([this] { OnReloadGame(); });
}

// Changes the language, also of the objects that stay when the scene changes.
void UIMainOptionsPanel_General::OnReloadGame() {
    const std::string& code = langs.at(dropLanguage->chosen);
    if (code == LocaleManager::currentLanguage) return;
    LocaleManager::ChooseLanguage(code);
    for (TextNorvex* const text : World::Get().FindComponents<TextNorvex>()) text->ReplaceLiteral();
    for (LocaleTextReplacer* const text : World::Get().FindComponents<LocaleTextReplacer>())
        text->ReplaceLiteral();
    CommonClon::Renew();  // the next scene makes the shared objects anew, in the new language
    if (UILoading::Exists()) UILoading::instance().SelfDestroy();
}
