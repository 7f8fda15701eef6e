#include "world/places/PlaceEvent.h"

#include <algorithm>

#include "characters/camera/OutlineObject.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Party.h"
#include "data/DAOExcel.h"
#include "data/tables/Company.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/ParticlePictures.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "platform/ui/Style.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventKinds.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/ways/PlayerSpawn.h"

using namespace platform;
using EType = EventDAO::EType;
using Profession = VidstarDAO::Profesionality;

// No scene uses PlaceEvent itself. This registration gives its field to the classes that derive from it.
static const ComponentRegistration fieldsOfPlaceEvent(
    {"PlaceEvent", nullptr, &typeid(PlaceEvent), "Place", {PLATFORM_FIELDS(PlaceEvent, numPositions)}});

namespace {

constexpr int bestOnRedCarpet = 20, lastOnRedCarpet = 50, famous = 25;  // ranks
constexpr std::size_t strangersForCommissions = 5;
constexpr float longestGoodbye = 15;  // seconds

template <class Thing>
Thing OneOf(const std::vector<Thing>& things) {
    return things.empty() ? Thing() : things[Random::Shared().Index(things.size())];
}

int CountChildren(const Node& points) {
    return points ? int(points->GetChildren().size()) : 0;
}

std::int64_t MakerOfWhatIsLaunched(const DAO::Event& launch) {
    if (launch.Is_game == 1) {
        const auto game = GamingGameLibraryDAO::GetGameForID(launch.Param1);
        return game ? game->Id_company : 0;
    }
    const auto console = launch.Is_game < 1 ? GamingPlatformDAO::GetPlatformById(launch.Param1) : nullptr;
    return console ? console->Id_company : 0;
}

}  // namespace

// ---- Arriving

Routine PlaceEvent::cSetup() {
    Engine& engine = *Engine::Get();
    VidstarController& me = *engine.vidstar;
    companyNPC = nullptr;
    people.clear();
    FillPools();
    Game::instance->friends.clear();

    evento = &*engine.eventController->GetEvent();
    eventData = &*EventDAO::GetEventData(evento->Id_event);
    dresscode_id_style = evento->Drescode_id_style;
    dresscode_id_color = evento->Drescode_id_color;
    CountPositions();
    givenDresscodeExp = false;
    initialDelay = 1;
    MeetCompany();
    if (!companyNPC) prepareCompanyNPC();

    engine.eventController->SetEvent(*evento, *me.data);
    if (!CountsAtItsEnd()) MarkAttended(*evento);
    me.BeginEventRates(*eventData);
    engine.miniHistorias->CheckKeyPoint(MiniHistorias::KeyPoint::InicioEvento);
    if (EType(eventData->Type) == EType::Feria1) Logros::Unlock(LogroID::ACH_FERIA1);
    if (EType(eventData->Type) == EType::Feria2) Logros::Unlock(LogroID::ACH_FERIA2);
    if (EType(eventData->Type) == EType::Feria3) Logros::Unlock(LogroID::ACH_FERIA3);
    co_return;
}

void PlaceEvent::PutRingUnderStar() {
    SceneObject& star = PlayersBody()->GetObject();
    auto& ring = World::Get().Instantiate("Prefabs/VFX/FX_StarRing", &star).NeedComponent<SpriteRenderer>();
    ring.texture = ParticlePictures::Get("ring");
    ring.colour = Style::accentBright.In(Style::CurrentAccent());
}

// Fills the lists from which guests are drawn, without the friends who come along with the player.
void PlaceEvent::FillPools() {
    const Ref<VidstarController> rival = Narrativa::GetVidstarController();
    const CompanyDAO::Rows companies = CompanyDAO::GetUnlockedCompaniesWithoutCompetencies();
    const std::vector<DAO::Vidstar*> along = FriendsAlong();
    const auto staysAway = [&](const DAO::Vidstar& star) {
        const int rank = IsRedCarpet() ? VidstarDAO::GetRanking(star) : bestOnRedCarpet;
        return rank < bestOnRedCarpet || rank > lastOnRedCarpet || (rival && rival->GetID() == star.Id) ||
               std::ranges::count(companies, star.Id, &DAO::Company::Id_npc) > 0;
    };
    peopleProfessional.clear();
    peopleNoProfessional.clear();
    for (DAO::Vidstar* other : VidstarDAO::GetOtherVidstars()) {
        if (std::ranges::count(along, other) > 0) continue;
        if (other->Is_professional == int(Profession::None)) peopleNoProfessional.push_back(other);
        if (other->Is_professional == int(Profession::Professional) && !staysAway(*other))
            peopleProfessional.push_back(other);
    }
}

void PlaceEvent::CountPositions() {
    const Ref<ActionPositions>& points = Game::instance->actionPositions;
    totalOpenPositions = numPositions >= 1 ? numPositions
                         : points ? CountChildren(points->trDiscoIdle) + CountChildren(points->trDanceFloor)
                                  : int(GuestSpawns().size());
    currentnumProfessionals = currentnumNoProfessionals = 0;
    totalProfessionals = int(float(eventData->Percent_professional) * float(totalOpenPositions) / 100);
    totalNoProfessionals = totalOpenPositions - totalProfessionals;
}

// ---- The company behind the event

void PlaceEvent::MeetCompany() {
    const auto type = EType(eventData->Type);
    const bool isConcert = EventDAO::IsConcert(type);
    const bool isRestaurant = EventDAO::IsRestaurant(type);
    std::int64_t company = isConcert || isRestaurant || type == EType::ModaStudio ? evento->Id_company : 0;
    if (type == EType::Presentacion && IsRedCarpet() && Engine::GetChannelType() == ChannelType::Gaming)
        company = MakerOfWhatIsLaunched(*evento);
    if (company <= 0) return;
    CompanyDAO::UnlockCompany(company);
    if (!isRestaurant && !(isConcert && evento->Is_game != 0)) prepareCompanyNPC(company);
    // The player may close the game here and come again, but the company likes it only once. The save holds
    // the id of the event for which a company liked it last.
    constexpr std::string_view likedKey = "event_liked_by_company";
    if (DAO::SavedNumber(likedKey) == evento->Id) return;
    DAO::SaveNumber(likedKey, evento->Id);
    CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::AssistToEvent, company);
}

void PlaceEvent::prepareCompanyNPC() {
    const auto type = EType(eventData->Type);
    const bool comes = EventKind::Of(type).Has(EventKind::CompanyComes) &&
                       (type != EType::Cine || IsRedCarpet()) &&
                       (!EventDAO::IsConcert(type) || evento->Is_game == 0);
    companyNPC = nullptr;
    if (!comes || CompanyDAO::Companies().empty()) return;
    const DAO::Company* company = OneOf(CompanyDAO::GetUnlockedCompaniesWithCompetencies());
    if (!company) return;
    if (company->Id_npc == 0) CompanyDAO::createCompanyNPC(company->Id_company);
    companyNPC = VidstarDAO::GetVidstar(CompanyDAO::getUnlockedCompanyById(company->Id_company)->Id_npc);
}

void PlaceEvent::prepareCompanyNPC(std::int64_t idCompany) {
    companyNPC = nullptr;
    if (evento->Is_game == 2) return;  // at the launch of a phone, nobody speaks for the company
    CompanyDAO::createCompanyNPC(idCompany);
    if (const auto company = CompanyDAO::getUnlockedCompanyById(idCompany))
        companyNPC = VidstarDAO::GetVidstar(company->Id_npc);
}

// ---- Choosing the guests

bool PlaceEvent::IsHere(const DAO::Vidstar& somebody) const {
    return std::ranges::count(people, &somebody) > 0;
}

PlaceEvent::Guest PlaceEvent::GetRandomVidstar(int& professionals, int& noProfessionals, int maxProfessionals,
                                               int maxNoProfessionals) {
    const bool isProfessional = professionals < maxProfessionals &&
                                (noProfessionals >= maxNoProfessionals || Random::Shared().Range(0, 2) == 0);
    ++(isProfessional ? professionals : noProfessionals);
    std::vector<DAO::Vidstar*> pool = isProfessional ? peopleProfessional : peopleNoProfessional;
    std::erase_if(pool, [this](const DAO::Vidstar* one) { return IsHere(*one); });
    return OneOf(pool);
}

PlaceEvent::Guest PlaceEvent::NextGuest() {
    return GetRandomVidstar(currentnumProfessionals, currentnumNoProfessionals, totalProfessionals,
                            totalNoProfessionals);
}

PlaceEvent::Guest PlaceEvent::GetRandomVidstar() {
    std::vector<DAO::Vidstar*> pool = VidstarDAO::GetOtherVidstars();
    std::erase_if(pool, [this](const DAO::Vidstar* one) {
        return one->Is_professional == int(Profession::CompanyRepresentant) || IsHere(*one);
    });
    return OneOf(pool);
}

PlaceEvent::Guest PlaceEvent::GetRandomVidstarOverRank() {
    std::vector<DAO::Vidstar*> best;
    for (int rank = 1; rank <= famous; ++rank)
        if (const auto star = VidstarDAO::GetVidstarAtRanking(rank);
            star && star->GetID() != Engine::Get()->vidstar->GetID() && !IsHere(*star->data))
            best.push_back(star->data);
    return OneOf(best);
}

std::vector<DAO::Vidstar*> PlaceEvent::FriendsAlong() {
    std::vector<DAO::Vidstar*> along;
    for (const DAO::Friend_data* row : Engine::Get()->vidstar->currentFriendsParty)
        if (const auto record = VidstarDAO::GetVidstar(row->Vidstar)) along.push_back(record);
    return along;
}

std::vector<PlaceEvent::Spawn> PlaceEvent::GuestSpawns() {
    std::vector<Spawn> spawns = Game::instance->spawns;
    std::erase_if(spawns, [](const Spawn& spawn) { return !spawn || spawn->isMainPlayer; });
    return spawns;
}

PlaceEvent::Spawn PlaceEvent::TakeOne(std::vector<Spawn>& spawns) {
    const Spawn taken = spawns[Random::Shared().Index(spawns.size())];
    std::erase(spawns, taken);
    return taken;
}

// ---- Bringing the guests in

void PlaceEvent::Welcome(DAO::Vidstar& who, Character body) {
    newcomer = body;
    for (const Ref<OutlineObject>& outline : body->outlines) outline->GrabPlayerRenderers();
    people.push_back(&who);
}

Routine PlaceEvent::cSpawn(DAO::Vidstar* who, std::string behaviour) {
    newcomer = nullptr;
    co_await Game::instance->SpawnPlayer(who, behaviour, int(dresscode_id_style), int(dresscode_id_color),
                                         [this, who](Character body) { Welcome(*who, body); });
}

Routine PlaceEvent::cSpawnAt(DAO::Vidstar* who, Spawn spawn) {
    newcomer = nullptr;
    co_await Game::instance->SpawnOtherVidstar(who, spawn, int(dresscode_id_style), int(dresscode_id_color),
                                               [this, who](Character body) { Welcome(*who, body); });
}

Routine PlaceEvent::cBringFriends(std::string behaviour) {
    vec3 spot = PlayersBody()->GetObject().GetPosition() - vec3(0, 0, 1);
    for (DAO::Vidstar* one : FriendsAlong()) {
        co_await cSpawn(one, behaviour);
        if (auto* party = newcomer->GetObject().GetComponent<AI_Party>()) {
            newcomer->GiveDrink();
            party->onlyDance = true;
        }
        if (const auto floor = NavMesh::Nearest(spot, 3)) {
            newcomer->GetObject().SetPosition(*floor);
            newcomer->chrMoveto->agent->Warp(*floor);
        }
        spot.x += 1;
        co_await NextFrame();
    }
}

void PlaceEvent::SetAutoStoryFriends() {
    std::vector<Character> strangers;
    for (const Character& one : Game::instance->friends) {
        if (!one || !one->GetObject().IsActive() || one->IsMainPlayer() || one->seller || one->isSegurata)
            continue;
        const DAO::Friend_data* known = FriendData::GetByVidstar(one->vidstarID);
        if (known && known->Relation > int(EFriendRelation::Someone)) continue;
        if (companyNPC && companyNPC->Id == one->vidstarID)
            one->ShowAlertSign();
        else
            strangers.push_back(one);
    }
    if (strangers.size() < strangersForCommissions) return;

    const auto& balance = *DAO::DAOExcel::Game_balance;
    const int room = int(balance.story_max_accepted_encargos->Value) -
                     int(Engine::Get()->storyFactory->activeStories.size());
    int count =
        std::min(Random::Shared().Range(0, int(balance.story_max_friends_per_event->Value) + 1), room);
    if (count < 1) return LogInfo("Evento! No mostramos npcs que den encargos porque no queremos");
    for (; count > 0 && !strangers.empty(); --count) {
        const Character chosen = OneOf(strangers);
        std::erase(strangers, chosen);
        chosen->SetAsStoryNPC();
    }
}

// ---- During the event, and at its end

void PlaceEvent::Update() {
    const Ref<Game> game = Game::instance;
    if (givenDresscodeExp || !evento || !game || game->loading || game->engine->game_paused) return;
    initialDelay -= Time::Delta();
    if (initialDelay >= 0) return;
    givenDresscodeExp = true;
    game->engine->eventController->AddDresscodeScore();
}

Routine PlaceEvent::cWaitForSeconds(float time) {
    while (time >= 0) {
        if (!Engine::Get()->game_paused) time -= Time::Delta();
        co_await NextFrame();
    }
}

bool PlaceEvent::RunsOut() const {
    return Loader::Here().leaveNow && !CountsAtItsEnd();
}

Routine PlaceEvent::cEnd() {
    const bool isEarly = RunsOut() && Engine::Get()->vidstar->GetRemainingPartyTime() > 0;
    // Do this before the waits below, because the player may leave the game during them.
    if (NextScene().empty()) CountAsDone();
    co_await WaitRecordVideoToEnd();
    if (!isEarly) co_await Game::instance->cFinishMeeting();
    Ui::HideAllScreens();  // the closing word would wait behind the phone or a selfie

    const auto leave = [self = Ref<PlaceEvent>(this)](bool) {
        if (self) self->StartRoutine(self->Place::cEnd());
    };
    const std::string key = !NextScene().empty() ? "event_goes_on"
                            : isEarly            ? "event_left_early"
                                                 : "_event_finished_homo";
    Ui::Say({.title = LocaleManager::getLiteral(key + "_title"),
             .text = LocaleManager::getLiteral(key + "_message"),
             .face = Engine::Get()->vidstar.get(),
             .answered = leave});
    if (!Ui::Exists()) leave(true);
    OnEventEnds();
    MiniGameController::CloseCurrentMinigame();
    // Leave even without an answer once nothing has been open for a while: the message may have been closed,
    // or never shown. Until then, it may wait behind a guest's request.
    for (float quiet = 0; quiet < longestGoodbye; quiet += Time::Delta()) {
        co_await NextFrame();
        if (Ui::IsTherePopupVisible() || Ui::IsThereScreenVisible()) quiet = 0;
    }
    leave(true);
}

void PlaceEvent::CountAsDone() {
    if (evento) MarkAttended(*evento);
    Engine::Get()->eventController->End();
}

void PlaceEvent::CountAsDone(const EveningPay& pay) {
    if (evento) MarkAttended(*evento);
    Engine::Get()->eventController->End(pay);
}

void PlaceEvent::GiveUpFilming() {
    Engine& engine = *Engine::Get();
    const std::int64_t me = engine.vidstar->GetID();
    const bool films = std::ranges::any_of(engine.videoMaker, [me](const Engine::Video& video) {
        return video->data->Id_vidstar == me && video->status == VideoMaker::EState::Recording &&
               IsAboutStar(video->videoType);
    });
    if (!films) return;
    engine.CancelCurrentWorkingVideo(me);
    int index = -1;
    if (const Character body = PlayersBody())
        if (const auto order = body->getVideoCreateActionQueue(index)) body->CancelCurrentAction(order->id);
}
