/*
 * Turns the words of a script into a new game that begins further on. Setting objects, constructed
 * while the program starts, enter their names in one shared map, and Prepare looks each word up
 * there and keeps the result as a list of wishes. It then fills the static fields of Game and
 * leaves a set-up function behind, which applies the wishes in two passes, before and after
 * InitEngine. OnceTheHouseIsReady serves settings that must wait longer, until the house has
 * loaded.
 */
#include "tools/scenes/PreparedGame.h"

#include "characters/camera/CameraMove.h"
#include "characters/people/relations/FriendCall.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/online/GooglePlayGamesManager.h"
#include "services/settings/GameSettings.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/NeedKinds.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedTutorial.h"

using namespace platform;
using PreparedGame::Setting;

namespace {

// The span doesn't own its names, so the array behind it must live as long as the map.
struct Known {
    std::function<void(Engine&, double)> apply;
    Setting::When when;
    std::span<const EnumMember> names;
};
// The map is a local static, so it is built on first use. Settings in other files can register
// during startup in whatever order those files are initialised.
std::map<std::string, Known, std::less<>>& Settings() {
    static std::map<std::string, Known, std::less<>> all;
    return all;
}

// The pointer leads into the map of settings. It stays valid when more are added, because std::map
// doesn't move its entries.
struct Wish {
    const Known* setting;
    double value;
};

Wish ReadWish(std::string_view word) {
    // Without "=" this is the length of the word, so the whole word is taken as the name and no
    // value is read. For "house=2" it is 5.
    const std::size_t equals = std::min(word.find('='), word.size());
    const auto setting = Settings().find(word.substr(0, equals));
    const auto value = equals < word.size() ? ToNumber(word.substr(equals + 1)) : std::nullopt;
    if (setting != Settings().end() && value) return {&setting->second, double(*value)};
    // The text isn't a number, so it may be one of the setting's names, as in
    // "screen=CreateModaSet".
    if (setting != Settings().end() && equals < word.size())
        for (const EnumMember& member : setting->second.names)
            if (member.name == word.substr(equals + 1)) return {&setting->second, double(member.value)};
    std::string names;
    for (const auto& [name, known] : Settings()) names += " " + name;
    throw std::runtime_error(Join("\"", word, "\" should be NAME=NUMBER, with one of these names:", names));
}

// Within one pass the wishes run in the order of the script. If a name is given twice, the later
// value wins for settings that simply assign.
void Apply(const std::vector<Wish>& wishes, Setting::When when, Engine& engine) {
    for (const Wish& wish : wishes)
        if (wish.setting->when == when) wish.setting->apply(engine, wish.value);
}

const Setting house(
    "house",
    [](Engine& engine, double value) { engine.savegameData->House = engine.current_house = int(value); },
    Setting::BeforeManagers);
const Setting level(
    "level",
    [](Engine& engine, double value) {
        engine.vidstar->ForceMaxLevel(int(value));
        engine.vidstar->UpdateMainLevel();  // works out the levels of the other skills, as loading does
    },
    Setting::BeforeManagers);
const Setting subs(
    "subs", [](Engine&, double value) { ChannelDAO::getChannel()->Subscribers = std::int64_t(value); },
    Setting::BeforeManagers);
// The day on which the game begins, counted from 1 January 2005. It is set before the managers start, because
// they plan from this day on.
const Setting day(
    "day", [](Engine& engine, double value) { engine.savegameData->Current_date = float(value); },
    Setting::BeforeManagers);
const Setting money("money", [](Engine& engine, double value) { engine.SetMoney(float(value)); });
const Setting ideas("ideas",
                    [](Engine& engine, double value) { engine.personality_points = std::int64_t(value); });

// The settings "energy" and "food" say how full each need is, in percent.
const bool hasNeeds = [] {
    for (const EnumMember& need : AllOf<Need>())
        Setting(Lower(need.name),
                [percent = NeedKind::Of(Need(need.value)).percent](Engine& engine, double value) {
                    engine.vidstar->data->*percent = float(value);
                });
    return true;
}();

constexpr float never = 100000;

}  // namespace

// The object itself stores nothing; its arguments move into the map. That is why a temporary
// Setting, as in the loop over needs, is enough.
Setting::Setting(std::string name, std::function<void(Engine&, double)> apply, When when,
                 std::span<const EnumMember> names) {
    // try_emplace leaves an existing entry alone. For a Setting built during startup, this
    // exception ends the program.
    const auto [known, isNew] = Settings().try_emplace(std::move(name), std::move(apply), when, names);
    if (!isNew) throw std::logic_error(Join("two settings of scripts are called \"", known->first, "\""));
}

std::string PreparedGame::Prepare(const std::vector<std::string>& words) {
    const auto type = FromName<ChannelType>(words.at(0));
    if (!type) throw std::runtime_error("the kinds of channel are Gaming, Music, Cocina and Moda");
    // All words are read before anything is loaded, so a bad word throws while the game is still
    // untouched.
    std::vector<Wish> wishes;
    int houseNumber = 0;
    for (std::size_t i = 1; i < words.size(); ++i) {
        wishes.push_back(ReadWish(words[i]));
        // The last `house` counts, as it does in Apply, so the scene and the engine agree. Without
        // one, the number stays 0.
        if (wishes.back().setting == &Settings()["house"]) houseNumber = int(wishes.back().value);
    }

    // Load the settings and sign in, as the game does when it starts.
    GameSettings::LoadSavedSettings();
    if (auto& service = GooglePlayGamesManager::Instance(); !service.Authenticated()) service.Authenticate();
    DAO::DAOExcel::loadGame({});
    Engine::InitialChannelType = *type;
    Game::Test_CameThroughMainMenu = true;
    Game::slotToLoad = -1;
    Game::currentEngine = nullptr;
    Game::createdVidstar = std::make_unique<VidstarController>();
    Game::createdVidstar->Init("Pip", Game::createdVidstar->avatar, 1);
    Game::newChannelName = "Pip Plays";
    // The wishes are copied, because this function runs after Prepare has returned.
    Game::setUpNewGame = [wishes](Engine& engine) {
        PutTutorialsBehind(engine);
        // Begin without a close-up of the star, because a script can click only what is in the picture.
        CameraMove::instance->starFills = 0;
        // A team sleeps at home at night, so begin in the morning unless `day` says otherwise.
        if (std::ranges::count(wishes, &Settings()["team"], &Wish::setting))
            engine.savegameData->Current_date = .4f;
        Apply(wishes, Setting::BeforeManagers, engine);
        engine.InitEngine();
        // This needs current_house, which `house` has set in the first pass.
        engine.narrativa->SkipHouse(engine.current_house);
        FriendCall::next.Plan(never);  // no friend calls unless the script asks for it
        Apply(wishes, Setting::AfterManagers, engine);
    };
    const std::string scene = Join("habitacio_tavo_house", houseNumber);
    Loader::UpdateActualScene(scene);
    return scene;
}

void PreparedGame::OnceTheHouseIsReady(std::function<void(Game&)> act) {
    // The action is a parameter, not a capture, so the coroutine keeps its own copy. A capture
    // would die with the temporary lambda while the routine still waits.
    Game::instance->StartRoutine([](std::function<void(Game&)> kept) -> Routine {
        co_await Until([] { return Game::instance->loaded && !Game::instance->loading; });
        co_await Seconds(.3f);
        kept(*Game::instance);
    }(std::move(act)));
}
