#include "world/places/Actes.h"

#include <algorithm>
#include <cmath>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Animator.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/TActionObject.h"
#include "world/places/Extras.h"
#include "world/places/Seating.h"
#include "world/places/Showpiece.h"

using namespace platform;

COMPONENT_FROM(Actes, PlaceEvent, trItem, trItemDos, trItemDosGame, trActesExtras, trSeats, trSpeech, stage,
               audience)

namespace {

constexpr float betweenLatecomers = 2, beforeTheShow = 6, unveiling = 3;  // seconds

std::string NameOfConsole(std::int64_t id) {
    return GamingGameLibraryDAO::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(id));
}

std::vector<std::pair<std::string, std::string>> OnSale(float day, float price) {
    return {{"day", LocaleManager::formatDate(day)}, {"price", LocaleManager::formatMoney(price, 0)}};
}

}  // namespace

std::optional<float> Actes::SecondsPerDay() const {
    return float(DAO::DAOExcel::Game_balance->time_seconds_per_day_cine_actes->Value);
}

// ---- Before the show

Routine Actes::cSetup() {
    co_await PlaceEvent::cSetup();
    Ui::ShowHud(false);
    Engine::Get()->isTimePaused = true;
    ShowProduct();

    Guest presenter = NextGuest();
    if (!presenter) presenter = GetRandomVidstar();
    if (presenter) {
        co_await cSpawn(presenter);
        fmPresentador = newcomer;
        fmPresentador->chrMoveto->agent->avoidsOthers = false;
        GameHelper::PutAt(*fmPresentador, trSpeech->GetObject());
    }
    co_await cSeatAudience();
    for (DAO::Vidstar* one : FriendsAlong()) {  // made now, but hidden until they come in after the player
        co_await cSpawn(one);
        co_await NextFrame();
        newcomer->GetObject().SetActive(false);
    }
    StartRoutine(cSeatLatecomers());
}

void Actes::ShowProduct() {
    const bool isGame = indexGameToPresentInGames != -1;
    Show(trItemDosGame, isGame);
    Show(trItemDos, !isGame);
    if (isGame)
        gameToPresent = GamingGameLibraryDAO::GetGameForID(indexGameToPresentInGames);
    else if (consoleToPresent != -1)
        platformToPresent = GamingPlatformDAO::GetPlatformById(consoleToPresent);
    else if (idTechToPresent != -1)
        techToPresent = TechnologyDAO::GetTechById(idTechToPresent);

    for (const Node& stand : {trItem, isGame ? trItemDosGame : trItemDos}) {
        if (!stand) continue;
        if (gameToPresent) {
            if (const Node box = Game::instance->itemsAssigner->GetCopyOfGame(gameToPresent->Id))
                Showpiece::Exhibit(*box, *stand);
        } else if (platformToPresent) {
            Showpiece::Exhibit(
                Join("Gaming/GamingPlatforms/", GamingPlatformDAO::GetConsoleEnumName(consoleToPresent)),
                *stand);
        } else if (techToPresent) {
            Showpiece::Exhibit(ObjectsLoader::GetTechPath(*techToPresent), *stand);
        }
    }
}

Routine Actes::cSeatAudience() {
    std::vector<Spot> free = trActesExtras;
    const int seats = int(free.size()), guests = Random::Shared().Range(seats / 3, seats) - 1;
    for (int i = 0; i <= guests && !free.empty(); ++i) {
        DAO::Vidstar* const guest = i < guests ? static_cast<DAO::Vidstar*>(NextGuest()) : companyNPC;
        if (!guest) continue;
        co_await cSpawn(guest);
        co_await NextFrame();
        const Spot seat = free[Random::Shared().Index(free.size())];
        std::erase(free, seat);
        Seating::PutOn(*newcomer, *seat);
    }
}

Routine Actes::cSeatLatecomers() {
    co_await Until([] { return !Game::instance->loading && Game::instance->loaded; });
    GoToEmptySeat(PlayersBody());
    co_await Seconds(betweenLatecomers);
    for (const Character& one : std::vector(Game::instance->friends)) {
        if (!one || one->GetObject().IsActiveSelf()) continue;
        one->GetObject().SetActive(true);
        GoToEmptySeat(one);
        co_await Seconds(betweenLatecomers);
    }
    co_await RealSeconds(beforeTheShow);
    BeginShow();
}

void Actes::GoToEmptySeat(Character character) {
    if (seatsGiven_ >= trSeats.size()) return;
    // There is no room to walk around others in a row of seats.
    character->chrMoveto->agent->avoidsOthers = false;
    Seating::SendTo(*character, *trSeats[seatsGiven_++]);
}

// ---- The show

std::string_view Actes::Voice() const {
    return fmPresentador && fmPresentador->vidstar->data->Sex != 0 ? "presentador_chica"
                                                                   : "presentador_chico";
}

void Actes::BeginShow() {
    Engine::Get()->vidstar->JumpState(VidstarAction::EventParty);
    if (fmPresentador)
        fmPresentador->BeginNow({EOrderActions::OA_None, fmPresentador, Ref<TObject>(trSpeech.Get())},
                                EPlayerStates::PS_Speech, EPlayerActions::PA_Speech);
    GetObject().NeedComponent<PlayerSoundManager>().playSound(Voice());
    if (stage) stage->SetTrigger("reveal");
    StartRoutine(cPresent());
}

Routine Actes::cPresent() {
    co_await cWaitForSeconds(unveiling);  // before the first popup covers the product
    if (consoleToPresent != -1)
        co_await cStartSequenceConsole();
    else if (gameToPresent)
        co_await cStartSequenceGame();
    else if (techToPresent)
        co_await cStartSequenceMobile();
    else
        co_await cApologize();
}

Routine Actes::cSay(std::string key, Tags tags, float seconds) {
    Ui::Say({.title = LocaleManager::getLiteral("_atention"),
             .text = LocaleManager::getLiteral(key, tags),
             .face = fmPresentador ? fmPresentador->vidstar.Get() : Engine::Get()->vidstar.get()});
    co_await cWaitForSeconds(seconds);
}

// A launch begins and ends with other words than the one before it.
std::string Actes::InOtherWords(std::string_view key) const {
    return KeyInTurn(key, std::ranges::count_if(EventDAO::GetAll(), [this](const DAO::Event* other) {
                         return EventDAO::GetType(*other) == EventDAO::EType::Presentacion &&
                                other->Assisted == 1 && other->Id < evento->Id;
                     }));
}

Routine Actes::cApplause(float seconds) {
    SoundManager::playSound("applause");
    GetObject().NeedComponent<PlayerSoundManager>().stopSound(Voice());
    if (audience) audience->Do("sit_clap");
    for (const auto& hall : {Game::instance->player, Game::instance->friends})
        for (const Character& one : hall)
            if (one && one->currentStateEnum == EPlayerStates::PS_Butaca)
                one->AnimatorSetTrigger("butaca_clap");
    co_await cWaitForSeconds(seconds);
    co_await cEnd();
}

Routine Actes::cStartSequenceConsole() {
    const Tags name{{"name_console", NameOfConsole(consoleToPresent)}};
    co_await cSay(InOtherWords("_present_console_0"), name, platformToPresent ? 4 : 3);
    if (platformToPresent) {
        const auto pull = platformToPresent->Traction;
        const std::string verdict = pull <= 33 ? "low" : pull <= 66 ? "med" : "high";
        co_await cSay("_present_console_1_" + verdict, name);
        co_await cSay(
            InOtherWords("_present_console_2"),
            OnSale(float(platformToPresent->Launch_date), std::nearbyint(float(platformToPresent->Price))));
    }
    co_await cApplause(3);
}

Routine Actes::cStartSequenceGame() {
    const DAO::Gaming_game& game = *gameToPresent;
    const int verdict = game.Rating <= 3 ? 0 : game.Rating <= 7 ? 1 : 2;
    const Tags tags{{"name_game", game.Name},
                    {"platform_name", NameOfConsole(game.Id_platform)},
                    {"genere_name", GamingGameLibraryDAO::getGenreName(game.Id_genre)},
                    {"valoration", LocaleManager::getLiteral(Join("_valoration_", verdict))}};
    co_await cSay(InOtherWords("_present_game_0"), tags);
    co_await cSay("_present_game_1", tags);
    co_await cSay("_present_game_2", tags);
    co_await cSay(InOtherWords("_present_game_3"),
                  OnSale(float(game.Launch_date), std::nearbyint(float(game.Price))));
    co_await cApplause(3);
}

Routine Actes::cStartSequenceMobile() {
    static constexpr std::string_view models[] = {"", "blackberry", "iphone", "galaxy"};
    const auto level = std::size_t(techToPresent->Model_level);
    const std::string feature = Join("_present_mobile_2_", models[level < std::size(models) ? level : 0]);
    const Tags name{{"name_console", TechnologyDAO::GetItemName(*techToPresent)}};
    co_await cSay(InOtherWords("_present_mobile_0"), name);
    co_await cSay("_present_mobile_1", name);
    co_await cSay(feature, name);
    co_await cSay(InOtherWords("_present_mobile_3"),
                  OnSale(Engine::Get()->current_day, float(techToPresent->Price)));
    co_await cApplause(2);
}

// If there is no product to present, the presenter only apologizes.
Routine Actes::cApologize() {
    co_await cSay("present_nothing", Tags());
    co_await cApplause(3);
}

static const DAO::WhenAnotherGameBegins forgetPresents([] {
    Actes::indexGameToPresentInGames = Actes::consoleToPresent = Actes::idTechToPresent = -1;
});
