#include "world/places/Presentacio.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Segurata.h"
#include "characters/people/guests/Seller.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/render/Picture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "services/sound/PlayerSoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/places/Showpiece.h"

using namespace platform;

COMPONENT_FROM(Presentacio, PlaceEvent, positionsIdle, friendPositions, positionsPlay, positionsInterviewer,
               positionsInterviewePassive, positionsStores, positionPro, segurata, matConsoleLogo,
               consoleStands)

namespace {

constexpr int sellsConsole = 1, sellsGames = 2, noEndOfTasks = 99999;

std::vector<Node> PointsOf(const Node& group) {
    std::vector<Node> points;
    if (group)
        for (const auto& point : group->GetChildren()) points.push_back(point.get());
    return points;
}

}  // namespace

std::optional<float> Presentacio::SecondsPerDay() const {
    return float(DAO::DAOExcel::Game_balance->time_seconds_per_day_party_convention->Value);
}

Routine Presentacio::cSetup() {
    numPositions = 0;
    for (const Node& group :
         {positionsIdle, friendPositions, positionsPlay, positionsInterviewer, positionsInterviewePassive})
        numPositions += int(PointsOf(group).size());
    co_await PlaceEvent::cSetup();
    PutRingUnderStar();
    platformChosen = nullptr;
    allRetros = GamingPlatformDAO::GetAllRetros();
    std::erase_if(allRetros, [](const DAO::Gaming_platform* one) { return one->Is_mobile == 1; });

    co_await cBringStar();
    co_await cOpenStands();
    co_await cFillPlayPositions();
    const std::vector<Node> idle = PointsOf(positionsIdle);
    for (std::size_t i = 1; i < idle.size(); ++i) co_await cPlace(NextGuest(), idle[i]);
    if (companyNPC && !idle.empty()) {
        LogInfo("INSTANCIAMOS NPC COMPANY  EN PRESENTACIO(feria) = ", companyNPC->Name);
        co_await cPlace(companyNPC, idle.front());
    }
    const std::vector<DAO::Vidstar*> along = FriendsAlong();
    const std::vector<Node> nearby = PointsOf(friendPositions);
    for (std::size_t i = 0; i < nearby.size(); ++i)
        co_await cPlace(i < along.size() ? Guest(along[i]) : NextGuest(), nearby[i]);
    co_await cFillInterviews(positionsInterviewer, true);
    co_await cFillInterviews(positionsInterviewePassive, false);
    GetObject().NeedComponent<PlayerSoundManager>().playSound("crowd");
}

const DAO::Gaming_platform* Presentacio::AnyRetro() const {
    return allRetros.empty() ? nullptr : allRetros[Random::Shared().Index(allRetros.size())];
}

// ---- The famous guest and the guard

Routine Presentacio::cBringStar() {
    const Ref<VidstarController> rival = Narrativa::GetVidstarController();
    const std::vector<DAO::Vidstar*> along = FriendsAlong();
    std::vector<DAO::Vidstar*> stars = VidstarDAO::GetOtherVidstars();
    std::erase_if(stars, [&, mine = Engine::Get()->vidstar->GetCurrentMainExp()](const DAO::Vidstar* one) {
        return one->Is_professional != 1 || one->Main_exp <= mine || (rival && rival->GetID() == one->Id) ||
               std::ranges::count(along, one) > 0;
    });
    if (stars.empty() || !positionPro) {
        // Without a famous guest, there is nobody to guard, so hide the guard.
        if (segurata) segurata->GetObject().SetActive(false);
        co_return;
    }
    DAO::Vidstar* const star = stars[Random::Shared().Index(stars.size())];
    co_await cSpawn(star, "AI_ProVidstar");
    newcomer->isVIP = true;
    if (segurata) InstructGuard(*star);
    GameHelper::PutAt(*newcomer, *positionPro);
}

void Presentacio::InstructGuard(const DAO::Vidstar& star) {
    if (std::ranges::count(Game::instance->friends, segurata) == 0)
        Game::instance->friends.push_back(segurata);
    AI_Segurata& guard = segurata->GetObject().NeedComponent<AI_Segurata>();
    guard.myVIP = newcomer;
    guard.objective = AI_Segurata::ObjectiveType(allRetros.empty() ? 0 : Random::Shared().Range(0, 3));
    if (guard.objective == AI_Segurata::ObjectiveType::NumFollowers) {
        const int rank = VidstarDAO::GetRanking(star);
        guard.valueObjective = rank <= 5 ? 100'000 : rank <= 10 ? 50'000 : 10'000;
    } else {
        platformChosen = AnyRetro();
        guard.valueObjective = int(platformChosen->Id);
    }
}

// ---- The stands, which sell what the guard asks for

Routine Presentacio::cOpenStands() {
    const DAO::Gaming_platform* const console = platformChosen ? platformChosen : AnyRetro();
    const bool isOwned =
        console && GamingPlatformDAO::isGamingPlatformOwned(console->Id) != PuchaseState::NotOwned;
    for (const Spawn& stand : positionsStores) {
        const Guest seller = NextGuest();
        if (!seller) continue;
        co_await cSpawnAt(seller, stand);
        if (!console) {
            newcomer->seller = nullptr;
            newcomer->HideAlertSign();
            continue;
        }
        Seller& goods = *newcomer->seller;
        if (stand->sellsConsole || stand->sellsGames)
            goods.sellType = (stand->sellsConsole ? sellsConsole : 0) | (stand->sellsGames ? sellsGames : 0);
        goods.consoleForSell = console;
        goods.questNumber = noEndOfTasks;
        if (isOwned && goods.sellType == sellsConsole) newcomer->HideAlertSign();  // there is nothing to buy
    }
    if (!console) co_return;
    if (const auto logo = GamingPlatformDAO::GetConsoleLogo(console->Id))
        for (const auto& sign : matConsoleLogo) sign->texture = std::make_shared<Texture>(*logo);
    for (const Node& stand : consoleStands)
        Showpiece::Exhibit(
            Join("Gaming/GamingPlatforms/", GamingPlatformDAO::GetConsoleEnumName(console->Id)), *stand);
}

// ---- Visitors. If `who` is missing, the point stays empty, and `newcomer` is null.

Routine Presentacio::cPlace(DAO::Vidstar* who, Node point) {
    newcomer = nullptr;
    if (!who) co_return;
    co_await cSpawn(who);
    GameHelper::PutAt(*newcomer, *point);
}

Routine Presentacio::cFillPlayPositions() {
    for (const Node& point : PointsOf(positionsPlay)) {
        co_await cPlace(NextGuest(), point);
        if (newcomer)
            newcomer->BeginNow({EOrderActions::OA_None, newcomer}, EPlayerStates::PS_PlayConvention,
                               EPlayerActions::PA_PlayConvention);
    }
}

Routine Presentacio::cFillInterviews(Node points, bool ask) {
    for (const Node& point : PointsOf(points)) {
        co_await cPlace(NextGuest(), point);
        if (!newcomer) continue;
        newcomer->GiveMicro();
        OrderQueue& order =
            newcomer->BeginNow({EOrderActions::OA_None, newcomer}, EPlayerStates::PS_InterviewConvention,
                               EPlayerActions::PA_InterviewConvention);
        order.playerIsActive = newcomer->playerIsActive = ask;
        order.talkAdequation = 1;
        newcomer->chrMoveto->Disable();
        newcomer->GetObject().SetPosition(point->GetPosition());
    }
}
