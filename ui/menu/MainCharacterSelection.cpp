#include "ui/menu/MainCharacterSelection.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

void ReadField(MainCharacterSelection::CharacterData& field, const FieldText& from) {
    const std::size_t blank = from.text.find(' ');
    const auto type = FromName<ChannelType>(from.text.substr(0, blank));
    if (!type || blank == from.text.npos) from.Refuse("a kind of channel and the name of a template");
    field = {*type, std::string(Trim(from.text.substr(blank)))};
}

COMPONENT(MainCharacterSelection, characters, force_one_time_channel)

void MainCharacterSelection::Awake() {
    PlayerPrefsCustom::Initialize([] { InputEventManager::ConfigureInputFirstExecution(); });
    const auto find = [this](ChannelType type) {
        return std::ranges::find(characters, type, &CharacterData::type);
    };
    auto shown = find(force_one_time_channel);
    if (const std::vector<std::string> slots = SaveGameDataManager::Instance().GetSlots(); !slots.empty())
        if (const auto last = find(ChannelType(SaveMetadata::parse(slots.front()).channel_type));
            last != characters.end())
            shown = last;
    if (shown != characters.end())
        World::Get().Instantiate(Join("MainMenuChars/", shown->name), &GetObject());
}
