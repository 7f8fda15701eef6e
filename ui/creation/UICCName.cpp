#include "ui/creation/UICCName.h"

#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCCanalesBox.h"
#include "ui/creation/UICCMain.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/ChannelAccent.h"

using namespace platform;

COMPONENT(UICCName, cc, main, inputText, inputChannelName, buttonNext, randomName, randomChannel, nameKey,
          channelKey, channelType, perkType)

void UICCName::Awake() {
    for (Button* another : {randomName.Get(), randomChannel.Get()})
        another->tooltip = LocaleManager::getLiteral("_creation_another");
    Listen(randomName->clicked, [this] { main->generateRandomName(); });
    Listen(randomChannel->clicked, [this] { main->generateRandomChannel(); });
}
void UICCName::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnAlt1, [this] { OnRandom(); });
    // Keys turn the Vidstar, so stop that on this page, where the player types names.
    if (!InputEventManager::IsGamePadControlled) cc->ActiveRotateCharacter(false);
}
void UICCName::OnDisable() {
    if (!InputEventManager::IsGamePadControlled && cc && cc->GetObject().IsActive())
        cc->ActiveRotateCharacter(true);
}

void UICCName::RefreshData() {
    const ChannelType type = Engine::InitialChannelType;
    channelType->icon = Lower(NameOf(AccentOf(type)));
    channelType->title = ChannelDAO::GetChannelTypeName(type);
    channelType->text = UICCCanalesBox::GetChannelDescription(type);
    perkType->icon = Join("perk_", NameOf(cc->selectedPerks));
    perkType->title = VidstarDAO::GetPerkName(cc->selectedPerks);
    perkType->text = LocaleManager::getLiteral(Lower(NameOf(cc->selectedPerks)) + "_hover_good");
}
bool UICCName::IsAtName() const {
    return inputText->IsFocused() || randomName->IsFocused();
}
bool UICCName::IsAtChannel() const {
    return inputChannelName->IsFocused() || randomChannel->IsFocused();
}
void UICCName::OnRandom() {
    if (IsAtName()) main->generateRandomName();
    if (IsAtChannel()) main->generateRandomChannel();
}

// The signs of names such as "O’Neil" and "约翰·史密斯". The last five are the tones of Vietnamese letters: a
// Vietnamese keyboard types them as signs of their own.
static constexpr std::u32string_view signsOfNames = U" _,-'’·・\u0300\u0301\u0303\u0309\u0323";

// Keeps the letters of all alphabets, digits and the signs of names, and shortens the text to `mostLetters`.
static void Filter(Field& field, std::string& previous, std::size_t mostLetters) {
    if (!field.IsTyping()) field.problem = "";
    if (field.text.Get() == previous) return;
    const std::string typed = Replace(field.text.Get(), "\u3000", " ");  // the wide blank of Asian keyboards
    const std::string allowed = Letters::OnlyLettersDigitsAnd(typed, signsOfNames);
    field.problem = allowed == typed ? "" : LocaleManager::getLiteral("_creation_allowed_letters");
    previous = Letters::First(allowed, mostLetters);
    if (field.text.Get() != previous) field.Correct(previous);
}
void UICCName::Update() {
    Show(nameKey, IsAtName());
    Show(channelKey, IsAtChannel());
    Filter(*inputText, previousInputText, nameMaxLength);
    Filter(*inputChannelName, previousInputChannelName, channelNameMaxLength);
    AllowUnless(*buttonNext,
                RefuseIf(Trim(previousInputText).empty() || Trim(previousInputChannelName).empty(),
                         "refused_two_names"));
}
