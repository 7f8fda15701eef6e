// Plays the four story lines to their end, by doing what the HUD asks for, only much faster.
#include <doctest/doctest.h>

#include <algorithm>
#include <utility>

#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "characters/people/relations/CastigDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Network_user.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "data/tables/Social_network.h"
#include "data/tables/Story.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectivePrice.h"
#include "simulation/narrative/Paso.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/NewGame.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/UITutorial.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;
using DAO::DAOExcel;
using Phone = TechnologyDAO::EMobiles;

namespace {

struct Hero : Listener {
    using Listener::Listener;
    Engine& engine() const { return house.engine(); }
    Narrativa& story() const { return *engine().narrativa; }
    bool Has(Paso paso) const { return story().IsPasoCompleted(paso); }
    std::int64_t StepsDone() const {
        return std::ranges::count_if(story().GetSteps(), [this](Paso paso) { return Has(paso); });
    }

    void Skip(float days) {  // by saving and loading, because only that sets the clock
        engine().vidstar->SetMaxStats();
        house.Save();
        engine().savegameData->Current_date += days;
        house.GoOnFrom(DAOExcel::getSaveGameData());
    }
    void Wait(float days) {
        Skip(days);
        Listen();
    }
    void Reach(std::int64_t subscribers) {
        ChannelDAO::SetChannelSubscribers(*ChannelDAO::getChannel(),
                                          ChannelDAO::total_subscribers = subscribers);
    }
    void Publish(std::int64_t maker) {
        DAO::Video& video = *DAOExcel::Video->New();
        video.Id_channel = ChannelDAO::getChannel()->Id;
        video.Id_vidstar = maker;
        video.Publish_date = engine().current_day;
        video.Save();
    }
    void Post(std::string photo) {
        const auto post = engine().socialNetworkDAO->CreateNewRow(
            engine().vidstar->GetID(), Join("Hello ", DAOExcel::Social_network->size()), {}, 1,
            Socialmedia_Type::own);
        post->Photo_id = std::move(photo);
    }
    void Buy(Phone phone) { TechnologyDAO::AddPurchaseTech(*TechnologyDAO::GetMobile(phone), 0, true); }
    void Hire() {
        FriendData::CreateRandomRelations(1, EFriendRelation::Colaborator);
        engine().collaborators->Init();
    }
    void Enter(std::int64_t network) {
        DAOExcel::Network_user->DeleteData();
        NetworkDAO::InternalJoinNetwork(ChannelDAO::getChannel()->Id, engine().vidstar->GetID(), network);
    }

    // As if the player had been to all events in the calendar, and reached this score.
    void Attend(std::int64_t score = 99'000'000) {
        for (DAO::Event* event : DAOExcel::Event->fill())
            if (event->Day > engine().current_day) {
                event->Day = engine().current_day + .001f;
                event->Payed = event->Assisted = 1;
            }
        for (DAO::Concert_data* row : DAOExcel::Concert_data->fill()) row->Score = float(score);
        for (DAO::Cocina_desafio_data* row : DAOExcel::Cocina_desafio_data->fill()) row->Puntuacion = score;
        for (DAO::Moda_catwalk_data* row : DAOExcel::Moda_catwalk_data->fill()) row->Score = score;
    }
    void BookShow(EventDAO::EType hall, std::int64_t scoreToBeat, std::int64_t show = 1) {
        story().CreatePasarelaModa(hall, show, 1, 0, 1, scoreToBeat)->Id_company = 0;
    }
    // Answers popups that hold up the move to the next house, and orders it again if an event came between.
    void ClearTheWay() {
        if (Ui::IsScreenActive(EPopup::Closet)) InputEventManager::OnCancel.Raise();
        Listen();
        if (!Game::instance || !Game::instance->loaded || !Loader::HouseChangePending) return;
        if (!house.player().IsOrderEnqueued(EOrderActions::OA_Move))
            house.Order(EOrderActions::OA_Move, FindThing<TDoor>());
    }
    void Move() {
        const int from = engine().current_house;
        if (from == 1) {
            story().OnChangeHouseEvent(from);  // the friend first asks to come along
            Listen();
        } else {
            Game::instance->ChangeHouse(from + 1);
        }
        const auto isThere = [&] {
            return Game::instance && Game::instance->loaded && Game::instance->num_house > from;
        };
        for (int tries = 0; tries < 12 && !house.LiveUntil(isThere, 10); ++tries) ClearTheWay();
        REQUIRE(isThere());
    }

    void Pursue(EObjetivo objective);
};

void Hero::Pursue(EObjetivo objective) {
    using enum EObjetivo;
    using Hall = EventDAO::EType;
    switch (objective) {
        case narrativa_preencargo_1:
            return Reach(600);
        case Casa2_100KSubs:
            return Reach(story().RequisiteSubs_EndCasa2());
        case Casa4_EntrarNetwork:
            return Enter(1);
        case Casa4_EntrarNetworkTop:
            Reach(DAOExcel::Game_balance_narrativa->RequisitoSubscriptores_IrCasa5->Value);
            return Enter(5);
        case Casa5NumeroUno:
        case ModaCasa5Primero:
            return Reach(900'000'000);
        case Casa1Guitarra:
            CHECK(std::ranges::count(InstrumentDAO::GetActiveNotOwnedInstruments(),
                                     int(Instrument::GuitarAcoustic1), &DAO::Instrument_data::Id));
            engine().SetMoney(engine().Money() + 100);
            return engine().purchaseInstrument(
                *InstrumentDAO::GetInstrument(int(Instrument::GuitarAcoustic1)));
        case Casa1Utensilio:
            CHECK(std::ranges::count(UtensilioDAO::GetActiveNotOwnedUtensilios(),
                                     int(UtensilioDAO::Utensilio::Knife1), &DAO::Cocina_utensilio_data::Id));
            return engine().purchaseUtensilio(
                *UtensilioDAO::GetUtensilio(int(UtensilioDAO::Utensilio::Knife1)), 1);
        case ModaCasa1RegistroPasarela:
            return story().OnPasarelaPayedEvent();
        case ModaCasa2MejorarMesa:
            CHECK(ModaShopDAO::GetHouseRequirement(
                      *ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1))
                      .empty());
            engine().PurchaseModaWorkshop(*ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1),
                                          false);
            return;
        case Casa2_ComprarMovil:
            return Buy(Phone::Blackberry);
        case Casa4_ComprarMovil:
            return Buy(Phone::Iphone);
        case Casa2_PublicacionesMobil:
            return Post("");
        case Casa4_PublicacionesMobil:
            return Post("selfie");
        case Casa3ContrataColaborador:
        case Casa6GrupoCompleto:
            return Hire();
        case Casa3Colaborador_5videos:
        case Casa3NuevoPC_10videos:
            for (int i = 0; i < 6; ++i) Publish(engine().collaborators->collaborators.back()->GetID());
            return;
        case ModaCasa3ConjuntosColaborador:
            return story().OnModaSetCreated(true);
        case Casa3NuevoPC:
            engine().SetMoney(engine().Money() + 1000);
            REQUIRE(engine().PurchaseBasicPC(1, 600));
            return engine().objectsLoader->ReUpdateTech();
        case ModaCasa2Pasarela:
        case ModaCasa3OrganizarPasarelas:
            BookShow(Hall::Pasarela1, 0);
            return Attend();
        case Casa5_Pasarela:
        case ModaCasa6PasarelaFinal:
            BookShow(objective == Casa5_Pasarela ? Hall::Pasarela2 : Hall::Pasarela3, 700);
            return Attend();
        case Casa6ConciertoEspacial:
            story().CreateConcierto(Hall::Concierto3, 5, int(Instrument::GuitarAcoustic1), -1, 0, 0, 1, 1);
            return Attend();
        case Casa1CompartirPiso:
        case ModaCasa1CambiarPiso:
        case ModaCasa2Loft:
        case Casa5Espacio:
        case ModaCasa5EstacionEspacial:
        case MoveOn:
            if (engine().Money() < 2e6f) return engine().AddMoney(3e6f);
            REQUIRE(story().CanAccessChangeHouse(engine().current_house));
            return Move();
        case TalkToVisitor:
        case VisitorComes:
        case ModaCasa1PrimerEncargo:
            return;
        default:
            return Attend();
    }
}

int CountRequests() {
    return int(
        DAOExcel::Story->FillData([](const DAO::Story& row) { return StoryDAO::IsCommission(row); }).size());
}

}  // namespace

TEST_SUITE_BEGIN("story lines");

TEST_CASE("a story line can be followed to its end, with the game left and loaded after every step") {
    ChannelType type{};
    SUBCASE("gaming") {
        type = ChannelType::Gaming;
    }
    SUBCASE("music") {
        type = ChannelType::Music;
    }
    SUBCASE("cooking") {
        type = ChannelType::Cocina;
    }
    SUBCASE("fashion") {
        type = ChannelType::Moda;
    }
    LivingHouse house(type, 5, {"story=Casa1_Inicio", "money=100"});
    Hero hero(house);
    const Paso last = hero.story().GetSteps().back();
    std::int64_t done = 0;
    for (int stuck = 0; !hero.Has(last); ++stuck) {
        std::string asked;
        for (const EnumMember& objective : AllOf<EObjetivo>())
            if (hero.story().IsVisualObjectiveActive(EObjetivo(objective.value))) {
                asked += Join(objective.name, " ");
                hero.Pursue(EObjetivo(objective.value));
                break;
            }
        INFO("in house ", hero.engine().current_house, " after ", done, " steps, asked for: ", asked);
        REQUIRE(stuck < 20);
        if (asked.empty())
            hero.engine().storyFactory->CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
        if (ExamDAO::nextExam) ExamDAO::nextExam->Day = 9000;
        hero.Listen();
        hero.Wait(asked.empty() || asked.starts_with("ModaCasa1Primer") ? 3 : .01f);
        if (hero.StepsDone() == done) continue;
        REQUIRE(hero.StepsDone() > done);
        done = hero.StepsDone();
        stuck = 0;
    }
    // These steps may still be open at the end, because no goal of the story line asks for them.
    constexpr Paso aside[] = {Paso::Casa1_Trabajar, Paso::Casa1_Examen, Paso::Casa5_Presentacion,
                              Paso::Casa5_PresentacionFin};
    for (const Paso paso : hero.story().GetSteps())
        CHECK_MESSAGE((hero.Has(paso) || std::ranges::count(aside, paso)), NameOf(paso));
    for (const std::string& said : hero.heard) CHECK_MESSAGE(said.find_first_of("[_") == said.npos, said);
}

TEST_CASE("who comes with the first request asks for the same after a load") {
    LivingHouse house(ChannelType::Cocina, 5, {"story=Casa1_Encargo", "subs=600"});
    Hero(house).Skip(4.5f);
    const auto hearRequest = [&] {
        REQUIRE(house.LiveUntil([&] { return CountRequests() == 1; }, 20));
        const DAO::Story& asked = *DAOExcel::Story->fill().front();
        return Join(asked.Param1, ' ', asked.Param2, ' ', asked.Param3, ' ', asked.Money);
    };
    const std::string before = hearRequest();
    for (int i = 0; i < 3; ++i) {
        house.GoOnFrom(house.Save());
        CHECK(hearRequest() == before);
    }
}

TEST_CASE("a goal that is reached goes before the friend has come to talk about it") {
    LivingHouse house(ChannelType::Gaming, 5, {"story=Casa1_Congreso", "money=900"});
    Hero hero(house);
    hero.Listen();
    REQUIRE(hero.story().IsVisualObjectiveActive(EObjetivo::Casa1Congreso));
    const auto saysToBook = [&] {
        return hero.story().GetObjectiveDesc(EObjetivo::Casa1Congreso).starts_with("Book");
    };
    CHECK(saysToBook());
    for (DAO::Event* event : EventDAO::GetEventsByType(EventDAO::EType::Feria1)) event->Payed = 1;
    CHECK_FALSE(saysToBook());
    hero.Attend();
    hero.Skip(.1f);
    CHECK_FALSE(hero.Has(Paso::Casa1_CongresoFin));
    CHECK_FALSE(hero.story().IsVisualObjectiveActive(EObjetivo::Casa1Congreso));
}

TEST_CASE("the first fashion show counts as booked, also if the player books it while out") {
    LivingHouse house(ChannelType::Moda, 5, {"story=Casa1_Pasarela", "money=900"});
    Hero hero(house);
    hero.Listen();
    REQUIRE(hero.story().IsVisualObjectiveActive(EObjetivo::ModaCasa1RegistroPasarela));
    for (DAO::Event* show : EventDAO::GetEventsByType(EventDAO::EType::Pasarela1)) show->Payed = 1;
    hero.Skip(.1f);
    CHECK(hero.Has(Paso::Casa1_PasarelaRegistro));
}

TEST_CASE("the first request is asked once, however often the game is loaded before it is heard") {
    LivingHouse house(ChannelType::Gaming, 5, {"story=Casa1_Encargo", "subs=600", "games=2"});
    Hero hero(house);
    for (int i = 0; i < 3; ++i) hero.Skip(1.5f);
    hero.Listen();
    CHECK(hero.Has(Paso::Casa1_Encargo));
    hero.Wait(0);
    CHECK(CountRequests() == 1);
    CHECK(hero.engine().storyFactory->activeStories.size() == 1);
    const float deadline = DAOExcel::Story->fill().front()->Finish_date;
    CHECK(std::floor(deadline - hero.engine().current_day) == 8);  // as the friend says

    SUBCASE("and stays failed when the game is loaded before the friend has said so") {
        const float money = hero.engine().Money();
        hero.story().OnFinEncargoEvent(false, 0);
        hero.Wait(0);
        CHECK(hero.HasHeard("narrativa_encargo_bad_1"));
        CHECK(hero.engine().Money() == money);
    }
    SUBCASE("and is paid once") {
        const float money = hero.engine().Money();
        hero.story().OnFinEncargoEvent(true, 0);
        hero.Wait(0);
        CHECK(hero.HasHeard("narrativa_encargo_good_1"));
        CHECK(hero.engine().Money() == money + 20);
    }
}

static void ReadWords() {
    if (UIController::instance->IsTherePopupVisible() && !Focus::Controls().empty())
        Focus::Controls().back()->Click();
}

TEST_CASE(
    "a visitor who wasn't heard comes again after an evening out or a load, for steps that are done, too") {
    constexpr struct {
        ChannelType type;
        const char* house;
        Paso step;
        const char* words;
    } visits[] = {
        {ChannelType::Cocina, "house=2", Paso::Casa3_ContrataColaborador, "narrativa_candidate"},
        {ChannelType::Cocina, "house=4", Paso::Casa5_Festival, "narrativa_rank1_amigo_cook_1"},
        {ChannelType::Moda, "house=5", Paso::Casa6_Inicio, "narrativa_moda_casa6_tercera_pasarela_1"},
    };
    for (const auto& visit : visits) {
        const std::string step(NameOf(visit.step));
        CAPTURE(step);
        LivingHouse house(visit.type, 5, {visit.house, "story=" + step, "money=9000"});
        Hero hero(house);
        VidstarController* waiting = nullptr;
        const auto isSomebodyWaiting = [&] {
            waiting = hero.story().GetWaitingVisitor();
            ReadWords();
            return waiting && hero.Has(visit.step);
        };
        REQUIRE(house.LiveUntil(isSomebodyWaiting, 60));
        const std::int64_t who = waiting->GetID();
        hero.Skip(.1f);
        REQUIRE(house.LiveUntil(isSomebodyWaiting, 60));
        CHECK(waiting->GetID() == who);
        CHECK(hero.story().IsVisualObjectiveActive(EObjetivo::TalkToVisitor));
        hero.Listen();
        CHECK(hero.HasHeard(visit.words));
        hero.heard.clear();
        hero.Wait(.1f);
        CHECK(!hero.HasHeard(visit.words));
    }
}

TEST_CASE("a candidate who is still a stranger, as in older saves, is the one who can be hired") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=2", "level=16", "story=Casa3_ContrataColaborador", "money=9000"});
    Hero hero(house);
    VidstarController* waiting = nullptr;
    const auto isSomebodyWaiting = [&] {
        ReadWords();
        return (waiting = hero.story().GetWaitingVisitor()) && hero.Has(Paso::Casa3_ContrataColaborador);
    };
    REQUIRE(house.LiveUntil(isSomebodyWaiting, 60));
    const std::int64_t who = waiting->GetID();
    for (const EFriendRelation before : {EFriendRelation::Unknown, EFriendRelation::Someone}) {
        CAPTURE(before);
        Narrativa::GetFriend(who)->Relation = int(before);
        hero.Skip(.1f);
        REQUIRE(house.LiveUntil(isSomebodyWaiting, 60));
        CHECK(waiting->GetID() == who);
        CHECK(TeamDecisions::WhyNotHire(*waiting) == "");
    }
}

TEST_CASE("while the story's next visitor waits for the morning, the goals say who comes, and when") {
    LivingHouse house(ChannelType::Cocina, 5,
                      {"house=2", "story=Casa3_ContrataColaborador", "money=9000", "day=40.9", "quiet=1",
                       "untaught=ComerNevera"});
    const Narrativa& story = *house.engine().narrativa;
    REQUIRE(house.LiveUntil([&] { return story.IsVisitorComing(); }, 20));
    CHECK_FALSE(story.GetWaitingVisitor());
    REQUIRE(house.LiveUntil([&] { return story.IsVisualObjectiveActive(EObjetivo::VisitorComes); }, 5));
    const std::string who = story.GetVisitorOfTomorrow()->name();
    CHECK(story.GetObjectiveTitle(EObjetivo::VisitorComes) == who + " comes at 8:00");
    REQUIRE(house.LiveUntil(
        [] { return ReadWords(), Tutorial::StartPostTutorial(PostTutorial::ComerNevera); }, 30));
    UITutorial::Get()->ButtonPopupOK();
    const float morning = std::ceil(house.engine().current_day) + 8.5f / 24;
    REQUIRE(house.LiveUntil([&] { return house.engine().current_day > morning; }, 300));
    CHECK(story.GetObjectiveTitle(EObjetivo::VisitorComes) == who + " comes soon");
    Tutorial::SkipTutorial();
    const auto isThere = [&] {
        ReadWords();
        return story.GetWaitingVisitor();
    };
    REQUIRE(house.LiveUntil(isThere, 300));
    CHECK_FALSE(story.IsVisualObjectiveActive(EObjetivo::VisitorComes));
    CHECK(story.GetWaitingVisitor()->name() == who);
}

TEST_CASE("a festival that is missed or lost comes again, and no other evening counts for it") {
    ChannelType type{};
    SUBCASE("music") {
        type = ChannelType::Music;
    }
    SUBCASE("cooking") {
        type = ChannelType::Cocina;
    }
    LivingHouse house(type, 5, {"house=4", "story=Casa5_Festival", "money=9000"});
    Hero hero(house);
    hero.Listen();
    const auto festival = [] { return DAOExcel::Event->getByid(DAO::SavedNumber("story_contest")); };
    auto comesAgain = [&, last = std::int64_t(festival()->Id)]() mutable {
        return !hero.Has(Paso::Casa5_FestivalFin) && std::exchange(last, festival()->Id) != festival()->Id;
    };

    if (type == ChannelType::Music) {
        const auto own = hero.story().CreateConcierto(EventDAO::EType::Concierto3, 1, -1, -1, 0, 0, 1, 0);
        own->Day = hero.engine().current_day;
        own->Assisted = 1;
        ConcertDAO::GetConcertData(*own)->Score = 99e6f;
        hero.Wait(.1f);
        CHECK(!hero.Has(Paso::Casa5_FestivalFin));
    }
    hero.Wait(festival()->Day - hero.engine().current_day + 3);
    CHECK(comesAgain());
    hero.Attend(0);
    hero.Wait(.1f);
    CHECK(comesAgain());
    hero.Attend();
    hero.Wait(.1f);
    CHECK(hero.story().CanAccessChangeHouse(4));
}

TEST_CASE("no other photo day counts for the one where the star is the guest of honor") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "level=30", "money=9000", "story=Casa4_ModaStudio"});
    Hero hero(house);
    for (int day = 0; day < 9 && !hero.Has(Paso::Casa4_ModaStudio); ++day) hero.Wait(.3f);
    REQUIRE(hero.Has(Paso::Casa4_ModaStudio));
    const std::int64_t other = hero.story().ModaBrandId() == 1 ? 2 : 1;
    const auto visit = EventDAO::CreateModaStudio(EventDAO::EType::ModaStudio, 0, other, 2);
    visit->Day = hero.engine().current_day + .001f;
    visit->Assisted = 1;
    hero.Wait(.1f);
    CHECK_FALSE(hero.Has(Paso::Casa4_ModaStudioFin));
    hero.Attend();
    hero.Wait(.1f);
    CHECK(hero.Has(Paso::Casa4_ModaStudioFin));
}

// With works of the player's own. A gamer's newest games are for a console that they can't buy.
static void FillShelf(ChannelType type) {
    constexpr auto bought = PuchaseState::Purchased;
    if (type == ChannelType::Gaming) {
        for (const DAO::Gaming_game* game : GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles())
            GamingGamesOwnedDAO::AddPurchasedGame(game->Id, bought);
        for (const DAO::Gaming_game* game : GamingGameLibraryDAO::GetActiveNotOwnedGames())
            GamingGamesOwnedDAO::AddPurchasedGame(game->Id, bought);
    }
    DAOExcel::Music_song_owned->DeleteData();
    while (type == ChannelType::Music && MusicSongsOwnedDAO::FreeSongsSpace() > 0) {
        DAO::Music_song& song = *DAOExcel::Music_song->New();
        song.Composed = 1;
        song.Save();
        MusicSongsOwnedDAO::AddPurchasedSong(song.Id, bought);
    }
    while (type == ChannelType::Cocina && CocinaRecetaOwnedDAO::FreeRecetasSpace() > 0) {
        const auto recipe = CocinaLibraryDAO::CreateRandomReceta();
        recipe->User_created = 1;
        CocinaRecetaOwnedDAO::AddPurchasedReceta(recipe->Id, bought);
    }
    while (type == ChannelType::Moda && ModaSetOwnedDAO::FreeSetsSpace() > 0) {
        const auto outfit = ModaSetCreatorDAO::CreateRandomSet(ModaStyle::Basic, 0, 0);
        outfit->User_created = 1;
        ModaSetOwnedDAO::AddPurchasedSet(outfit->Id, bought);
    }
}

TEST_CASE(
    "with a full shelf the first request is about something on it, which nobody lends, but no musician is "
    "asked "
    "to cover an own song") {
    for (const auto& [type, words] : {std::pair(ChannelType::Gaming, "narrativa_encargo_1_1_no_send"),
                                      {ChannelType::Music, "narrativa_encargo_music_1_1"},
                                      {ChannelType::Cocina, "narrativa_encargo_1_1_cocina_no_send"},
                                      {ChannelType::Moda, "narrativa_encargo_1_1_moda_no_send"}}) {
        INFO(std::string(words));
        LivingHouse house(type, 5, {"story=Casa1_Encargo", "subs=600", "money=1"});
        FillShelf(type);
        Hero hero(house);
        for (int i = 0; i < 3 && !hero.Has(Paso::Casa1_Encargo); ++i) hero.Wait(1.1f);
        CHECK(hero.Has(Paso::Casa1_Encargo));
        CHECK(hero.HasHeard(words));
    }
}

TEST_CASE("the launch party takes something off the phone, for those who were there") {
    for (const bool goes : {true, false}) {
        LivingHouse house(ChannelType::Gaming, 5, {"house=1", "story=Casa2_EventoblackBerry", "money=900"});
        Hero hero(house);
        hero.Listen();
        CHECK(!hero.story().CanAccessBlackBerry());
        if (goes) hero.Attend();
        hero.Wait(goes ? .1f : 9);
        hero.Wait(0);
        CHECK(hero.story().CanAccessBlackBerry());
        const DAO::Technology_item& phone = *TechnologyDAO::GetMobile(Phone::Blackberry);
        CHECK(TechnologyDAO::GetTechPrice(phone) == phone.Price - (goes ? 60 : 0));
    }
}

TEST_CASE("a launch party counts as seen once one has come home from it, not after leaving the game there") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "story=Casa2_EventoblackBerry", "money=900"});
    Hero hero(house);
    hero.Listen();
    hero.Attend();
    EventController& score = *hero.engine().eventController;
    score.SetEvent(*hero.story().GetPresentationEvent(int(Phone::Blackberry)), *hero.engine().vidstar->data);
    hero.Skip(.01f);
    house.LiveSeconds(1);
    CHECK_FALSE(hero.story().IsPasoStarted(Paso::Casa2_EventoblackBerryFin));
    EventController& sameScore = *hero.engine().eventController;
    REQUIRE(sameScore.LeftHalfway());
    sameScore.GiveUp(*sameScore.LeftHalfway());
    hero.Wait(.01f);
    CHECK(hero.Has(Paso::Casa2_EventoblackBerryFin));
}

TEST_CASE("the third phone comes to the shop after its launch party") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=4", "story=Casa5_Presentacion", "money=9000"});
    Hero hero(house);
    hero.Wait(5.1f);
    REQUIRE(hero.Has(Paso::Casa5_Presentacion));
    CHECK(!hero.story().CanAccessSamsung());
    hero.Attend();
    hero.Wait(.1f);
    CHECK(hero.story().CanAccessSamsung());
}

TEST_CASE("the story goes on after a fair that passed unseen, with a ticket or without") {
    for (const bool hasTicket : {false, true}) {
        LivingHouse house(ChannelType::Gaming, 5, {"story=Casa1_Congreso", "subs=600"});
        Hero hero(house);
        hero.Listen();
        DAO::Event& fair =
            *DAOExcel::Event->getById_event(DAOExcel::Game_balance_narrativa->Casa1_FeriaId->Value);
        fair.Payed = hasTicket;
        hero.Wait(fair.Day - hero.engine().current_day + 4);
        CHECK(hero.Has(Paso::Casa1_CongresoFin));
        CHECK(hero.HasHeard("narrativa_congreso_bad"));
    }
}

TEST_CASE("nobody speaks of a missed fair while the star waits for the monitor, and goes there afterwards") {
    LivingHouse house(ChannelType::Gaming, 5, {"story=Casa1_Congreso", "subs=600"});
    Hero hero(house);
    hero.Listen();
    DAO::Event& fair =
        *DAOExcel::Event->getById_event(DAOExcel::Game_balance_narrativa->Casa1_FeriaId->Value);
    fair.Payed = 1;
    CastigDAO::AddCastig(CastigDAO::monitorTaken, fair.Day + 3.8f);
    hero.Wait(fair.Day - hero.engine().current_day + 2.5f);
    CHECK_FALSE(hero.Has(Paso::Casa1_CongresoFin));
    CHECK_FALSE(hero.HasHeard("narrativa_congreso_bad"));
    CHECK(LiveUntilScene(house, "convenciones1", 200));
}

TEST_CASE("a friend speaks of the first show as it went") {
    constexpr struct {
        ChannelType type;
        const char *step, *good, *poor;
    } shows[] = {{ChannelType::Music, "story=Casa1_Concierto", "narrativa_concierto_guitarra_good",
                  "narrativa_concierto_guitarra_poor"},
                 {ChannelType::Cocina, "story=Casa1_Restaurante", "narrativa_restaurante_cuchillo_good",
                  "narrativa_restaurante_cuchillo_poor"},
                 {ChannelType::Moda, "story=Casa1_Pasarela", "narrativa_moda_casa1_pasarela_1_good",
                  "narrativa_moda_casa1_pasarela_1_poor"}};
    for (const auto& show : shows)
        for (const bool isGood : {true, false}) {
            LivingHouse house(show.type, 5, {show.step, "subs=600"});
            Hero hero(house);
            hero.Listen();
            hero.Attend(isGood ? 99'000'000 : 0);
            hero.Wait(1);
            INFO(show.step, isGood ? " went well" : " went badly");
            CHECK(hero.HasHeard(isGood ? show.good : show.poor));
        }
}

TEST_CASE("who has the guitar or the knife already isn't sent to buy one") {
    constexpr struct {
        ChannelType type;
        EObjetivo tool;
        const char* invitation;
    } lines[] = {{ChannelType::Music, EObjetivo::Casa1Guitarra, "narrativa_encargo_music_2_ready"},
                 {ChannelType::Cocina, EObjetivo::Casa1Utensilio, "narrativa_encargo_chef_2_ready"}};
    for (const auto& [type, tool, invitation] : lines) {
        LivingHouse house(type, 5, {"story=Casa1_EncargoFin", "subs=600", "money=500"});
        Hero hero(house);
        hero.Pursue(tool);
        hero.Listen();
        CHECK(hero.HasHeard(invitation));
    }
}

TEST_CASE(
    "nobody whom the player knows turns into Zelvi, as long as there is a stranger with a fashion channel") {
    const NewGame game(ChannelType::Moda);
    std::vector<DAO::Friend_data*> rows;
    for (const DAO::Channel* channel : ChannelDAO::allChannels())
        if (DAO::Friend_data* const row = FriendData::GetByVidstar(channel->Id_vidstar);
            row && channel->Type == int(ChannelType::Moda))
            rows.push_back(row);
    REQUIRE(rows.size() > 3);
    for (DAO::Friend_data* row : rows) row->Relation = int(EFriendRelation::Friend);
    DAO::Friend_data& stranger = *rows[1];
    stranger.Relation = int(EFriendRelation::Unknown);
    CHECK(Narrativa::GetVidstarController()->GetID() == stranger.Vidstar);

    Engine::Get()->savegameData->Id_archienemigo = 0;  // now the player knows them all
    CHECK(Narrativa::GetVidstarController()->name() == "Zelvi");
}

TEST_CASE("Zelvi praises the first show of one's own only if there was one") {
    for (const bool wasThere : {true, false}) {
        LivingHouse house(ChannelType::Moda, 5,
                          {"house=1", "subs=20000", "money=9000", "story=Casa2_ModaStudio", "catwalk=0"});
        Hero hero(house);
        DAO::Event& show = *EventDAO::GetEventsByType(EventDAO::EType::Pasarela1).back();
        (wasThere ? show.Assisted : show.Canceled) = 1;
        hero.Wait(1);
        CHECK(hero.Has(Paso::Casa2_ModaStudio));
        CHECK(hero.HasHeard(wasThere ? "narrativa_moda_casa2_after_pasarela_1"
                                     : "narrativa_moda_casa2_after_pasarela_missed"));
    }
}

TEST_CASE("after a lost show, more models are advised only if the hall takes more") {
    using Hall = EventDAO::EType;
    constexpr struct {
        const char *house, *step;
        Hall hall;
        std::int64_t show;  // 4 is easy and has few models; 6 and 9 are hard and have the most
        const char* words;
    } shows[] = {{"house=4", "story=Casa5_PasarelaFin", Hall::Pasarela2, 4,
                  "narrativa_moda_casa5_segunda_pasarela_bad"},
                 {"house=4", "story=Casa5_PasarelaFin", Hall::Pasarela2, 6,
                  "narrativa_moda_casa5_segunda_pasarela_bad_full"},
                 {"house=5", "story=Casa6_PasarelaEspacial", Hall::Pasarela3, 9,
                  "narrativa_moda_casa5_tercera_pasarela_lost_full"}};
    for (const auto& [where, step, hall, show, words] : shows) {
        LivingHouse house(ChannelType::Moda, 5, {where, step, "money=9000"});
        Hero hero(house);
        hero.Listen();
        hero.BookShow(hall, 700, show);
        hero.Attend(0);
        hero.Wait(.1f);
        CHECK(hero.HasHeard(words));
    }
}

TEST_CASE("who is number one already isn't told to become it") {
    for (const bool isFirst : {true, false}) {
        LivingHouse house(ChannelType::Cocina, 5,
                          {"house=4", "story=Casa5_Inicio", isFirst ? "subs=900000000" : "subs=1000"});
        Hero hero(house);
        hero.Listen();
        INFO(isFirst);
        CHECK(hero.HasHeard(isFirst ? "narrativa_rank1_already" : "narrativa_rank1"));
    }
}

TEST_CASE("the first show of one's own takes the price that the agenda tells") {
    constexpr struct {
        ChannelType type;
        const char* step;
        EventDAO::EType hall;
        bool isFree;
    } shows[] = {{ChannelType::Music, "story=Casa1_Concierto", EventDAO::EType::Concierto1, true},
                 {ChannelType::Cocina, "story=Casa1_Restaurante", EventDAO::EType::Restaurante1, true},
                 {ChannelType::Moda, "story=Casa1_Pasarela", EventDAO::EType::Pasarela1, false}};
    for (const auto& first : shows) {
        CAPTURE(first.step);
        LivingHouse house(first.type, 5, {first.step, "subs=600", "money=500"});
        Hero hero(house);
        hero.Listen();
        for (const EObjetivo tool : {EObjetivo::Casa1Guitarra, EObjetivo::Casa1Utensilio})
            if (hero.story().IsVisualObjectiveActive(tool)) hero.Pursue(tool);
        hero.Wait(.01f);
        DAO::Event& show = *EventDAO::GetEventsByType(first.hall).at(0);
        const float price = EventBooking::calculateEventCost(show), money = hero.engine().Money();
        CHECK((price == 0) == first.isFree);
        REQUIRE(EventBooking::CanBook(show));
        for (const int rating : {10, 2}) {
            const auto song =
                MusicLibraryDAO::GenerateNewRandomSong(0, MusicLibraryDAO::Generes(), rating, -1);
            MusicSongsOwnedDAO::AddPurchasedSong(song->Id, PuchaseState::Purchased);
        }
        REQUIRE(EventBooking::Book(show));
        CHECK(hero.engine().Money() == money - price);
        // The player hasn't chosen a song, so the concert takes the best one.
        if (first.type == ChannelType::Music)
            CHECK(ConcertDAO::GetConcertSong(*ConcertDAO::GetConcertData(show))->Rating == 10);
    }
}

TEST_CASE("who can't pay for the first fashion show gets no other ticket until it is over") {
    LivingHouse house(ChannelType::Moda, 5, {"story=Casa1_Pasarela", "subs=600"});
    Hero hero(house);
    DAO::Event& show = *EventDAO::GetEventsByType(EventDAO::EType::Pasarela1).back();
    const auto canGoOut = [&hero] {
        hero.story().CreatePresentationMobile(int(Phone::Blackberry), 0, 15, 5);
        DAO::Event& party = *EventDAO::GetEventsByType(EventDAO::EType::Presentacion).back();
        hero.engine().SetMoney(float(party.Cost));
        return EventBooking::Book(party);
    };
    hero.engine().SetMoney(float(show.Cost - 1));
    CHECK_FALSE(EventBooking::Book(show));
    CHECK(hero.engine().Money() == float(show.Cost - 1));
    CHECK_FALSE(canGoOut());
    hero.Wait(show.Day - hero.engine().current_day + 4);
    REQUIRE(hero.Has(Paso::Casa1_PasarelaFin));
    CHECK(canGoOut());
}

TEST_CASE("whatever the story asks to pay for says what it costs, and what to keep for the bills") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        LivingHouse house(type, 5, {"house=2", "money=100"});
        const auto names = [](const std::string& text, float money) {
            return text.find(LocaleManager::formatMoney(money, 0)) != std::string::npos;
        };
        int priced = 0;
        for (const auto& objective : platform::AllOf<EObjetivo>()) {
            const auto asked = EObjetivo(int(objective.value));
            const float price = ObjectivePrice::Of(asked), toSaveUp = ObjectivePrice::ToSaveUp(asked);
            if (price <= 0) continue;
            ++priced;
            const std::string text = house.engine().narrativa->GetObjectiveDesc(asked);
            CHECK_MESSAGE(names(text, price), text);
            if (toSaveUp > price) CHECK_MESSAGE(names(text, toSaveUp - price), text);
        }
        CHECK(priced > 10);
    }
}

TEST_CASE("a desk that was bought early counts, and shows can be booked however their lesson ends") {
    LivingHouse house(ChannelType::Moda, 5, {"house=1", "story=Casa2_BlackberryPublicaciones", "money=9000"});
    Hero hero(house);
    hero.Pursue(EObjetivo::ModaCasa2MejorarMesa);
    for (DAO::Moda_shop_owned* parcel : DAOExcel::Moda_shop_owned->fill())
        parcel->Purchase_state = int(PuchaseState::Purchased);
    hero.Wait(0);
    CHECK(!hero.story().CanOrganizeModaCatwalk1());
    for (int i = 0; i < hero.story().RequisiteMessagePublish_Casa2(); ++i) hero.Post("");
    hero.Wait(0);
    hero.Wait(0);
    CHECK(hero.Has(Paso::Casa2_ComprarMesa));
    CHECK(hero.story().CanOrganizeModaCatwalk1());
}

TEST_CASE("the clock waits while the friend waits for an answer") {
    LivingHouse house(ChannelType::Gaming, 5, {"story=Casa1_Congreso", "subs=600"});
    REQUIRE(house.LiveUntil(Ui::IsTherePopupVisible, 10));
    const float day = house.engine().current_day;
    house.LiveSeconds(12);
    CHECK(Ui::IsTherePopupVisible());
    CHECK(house.engine().current_day == day);
}

TEST_CASE("a friend who is left behind bears a grudge, and the player of a couple is told beforehand") {
    for (const EFriendRelation closeness : {EFriendRelation::Friend, EFriendRelation::Engaged}) {
        CAPTURE(NameOf(closeness));
        LivingHouse house(ChannelType::Gaming, 5, {"house=1", "money=90000"});
        Hero hero(house);
        hero.saysYes = false;
        const auto row = [] { return Narrativa::GetFriend(Narrativa::GetVidstarController()->GetID()); };
        row()->Relation = int(closeness);
        if (closeness == EFriendRelation::Engaged) FriendData::PlanWedding(*row());
        hero.Move();
        CHECK(row()->Relation == int(EFriendRelation::Hater));
        CHECK(EventDAO::GetEventsByType(EventDAO::EType::Boda).empty());
        CHECK(hero.HasHeard("narrativa_stay_behind_parts") == (closeness == EFriendRelation::Engaged));
    }
}

TEST_CASE("Escape closes the speeches of moving day, but it leaves no friend behind") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "money=90000"});
    Hero hero(house);
    hero.story().OnChangeHouseEvent(1);
    for (int second = 0; second < 12; ++second) {
        house.LiveSeconds(1);
        InputEventManager::OnCancel.Raise();
    }
    CHECK(Ui::IsTherePopupVisible());
    hero.Listen();
    CHECK(hero.HasHeard("narrativa_alcanza_100k_conmigo"));
}

TEST_CASE("who has bought the second phone before a friend with a grudge comes isn't told to buy it") {
    for (const bool isBought : {false, true}) {
        CAPTURE(isBought);
        LivingHouse house(ChannelType::Gaming, 5,
                          {"house=3", "level=20", "money=50000", "team=2", "story=Casa4_Presentacion"});
        Hero hero(house);
        Narrativa::GetFriend(Narrativa::GetVidstarController()->GetID())->Relation =
            int(EFriendRelation::Hater);
        hero.Enter(1);
        while (!hero.Has(Paso::Casa4_Presentacion)) hero.Wait(1.1f);
        hero.Attend();
        if (isBought) hero.Buy(Phone::Iphone);
        hero.Wait(.1f);
        REQUIRE(hero.HasHeard("narrativa_present_appeal_hater_2"));
        CHECK(hero.HasHeard("narrativa_present_end_iphone_discount") != isBought);
    }
}

TEST_CASE("a friend with a grudge boasts of no teammate if the player has none any more") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=3", "level=20", "money=50000", "team=1", "story=Casa4_Presentacion"});
    Hero hero(house);
    Narrativa::GetFriend(Narrativa::GetVidstarController()->GetID())->Relation = int(EFriendRelation::Hater);
    hero.Enter(1);
    while (!hero.Has(Paso::Casa4_Presentacion)) hero.Wait(1.1f);
    hero.Attend();
    hero.Skip(.1f);
    REQUIRE(house.LiveUntil([&] { return hero.story().IsVisitorComing(); }, 10));
    for (DAO::Friend_data* teammate : FriendData::FindFriends(EFriendRelation::Colaborator))
        FriendData::BreakRelation(*teammate, EFriendRelation::Hater);
    hero.Listen();
    CHECK_FALSE(hero.HasHeard("narrativa_present_appeal_hater_2"));
    CHECK(hero.HasHeard("narrativa_present_end_iphone_discount"));
}

TEST_CASE("the instrument that a friend takes out of a grudge is gone, also if somebody plays it") {
    LivingHouse house(ChannelType::Music, 5,
                      {"house=3", "level=20", "money=50000", "team=2", "story=Casa4_Presentacion"});
    Hero hero(house);
    Narrativa::GetFriend(Narrativa::GetVidstarController()->GetID())->Relation = int(EFriendRelation::Hater);
    hero.Enter(1);
    while (!hero.Has(Paso::Casa4_Presentacion)) hero.Wait(1.1f);
    hero.Attend();
    hero.Wait(.1f);
    REQUIRE(hero.HasHeard("narrativa_present_appeal_music_hater_2"));
    CHECK(InstrumentDAO::GetAllOwnedInstruments().empty());
}

TEST_SUITE_END();
