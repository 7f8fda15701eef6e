// Makes kitchen videos in every way, in the real house.
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/SoundSource.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "tests/characters/JointWatch.h"
#include "tests/characters/Studio.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/objects/furniture/TRecreativa.h"
#include "world/objects/work/TGenericIngrediente.h"
#include "world/objects/work/TGenericUtensilio.h"

using namespace platform;
using enum EPlayerStates;
using enum VideoType;
using Step = VideoMaker::EState;
using Use = UtensilioDAO::UtensilioUso;

namespace {

struct Kitchen : Studio {
    explicit Kitchen(int house = 0, std::vector<std::string> more = {})
        : Studio(ChannelType::Cocina, Settings(house, std::move(more))) {
        LiveSeconds(2);
        tools_ = CountTools();
    }
    static std::vector<std::string> Settings(int house, std::vector<std::string> more) {
        more.insert(more.end(), {Join("house=", house), "skilled=1", "recipes=3"});
        return more;
    }

    static UtensilioDAO::Rows ToolsFor(Use use) {
        UtensilioDAO::Rows tools = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
        std::erase_if(tools, [use](const auto* tool) { return tool->Tipo_uso != std::int64_t(use); });
        return tools;
    }
    // Plans a video; `prepare` and `cook` are indices into the lists that ToolsFor() returns.
    std::shared_ptr<VideoMakerCocina> Of(VideoType type, std::size_t prepare = 0, std::size_t cook = 0,
                                         const VidstarController* star = nullptr) const {
        const bool isAboutDish = type != RepasandoTecnica;
        return std::make_shared<VideoMakerCocina>(
            type, ChannelDAO::getChannel()->Id, (star ? star : engine().vidstar.get())->GetID(),
            isAboutDish ? CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0) : nullptr,
            ToolsFor(Use::Preparacion).at(prepare), isAboutDish ? ToolsFor(Use::Coccion).at(cook) : nullptr);
    }

    void SeeTidiness() {
        SeePlayerAtRest();
        CHECK(CountTools() == tools_);
        CHECK(!engine().objectsLoader->GetCocinaSeat()->isBeingUsed);
        for (const auto& hand : {player().HookExtern1, player().HookExtern2})
            CHECK(std::ranges::none_of(hand->GetChildren(), &SceneObject::IsActive));
        FindThing<TGenericUtensilio>([](const TGenericUtensilio& tool) {
            CHECK(tool.IsActive());
            for (const Animator* piece : tool.GetObject().FindComponents<Animator>())
                CHECK(!piece->GetObject().IsActive());  // a tray or a basket, only seen in the cook's hands
            return false;
        });
    }

private:
    static int CountTools() {
        int tools = 0;
        FindThing<TGenericUtensilio>([&](const TGenericUtensilio&) { return ++tools, false; });
        return tools;
    }
    int tools_ = 0;
};

constexpr struct {
    VideoType type;
    EPlayerStates alone, automatic;
} ways[] = {{Receta, PS_HouseCocina, PS_HouseCocinaAuto},
            {RepasandoTecnica, PS_HouseCocinaTecnica, PS_HouseCocinaTecnicaAuto}};

}  // namespace

TEST_SUITE_BEGIN("videos");

TEST_CASE("kitchen: in every house one cooks with every tool, and it is put away afterwards") {
    for (int house = 0; house <= 5; ++house) {
        Kitchen kitchen(house, {"tool=0"});
        const std::size_t toPrepare = Kitchen::ToolsFor(Use::Preparacion).size();
        const std::size_t toCook = Kitchen::ToolsFor(Use::Coccion).size();
        for (std::size_t i = 0; i < std::max(toPrepare, toCook); ++i) {
            CAPTURE(house);
            CAPTURE(i);
            VideoOrder::Begin(kitchen.player(), kitchen.Of(Receta, i % toPrepare, i % toCook));
            const auto video = kitchen.engine().GetMyVidstarWorkingVideo();
            kitchen.ThinkOut(*video);
            REQUIRE(kitchen.Opens(EPopup::VideoCardsGame));
            CHECK(kitchen.player().currentStateEnum == PS_HouseCocina);
            kitchen.LiveSeconds(25);  // until the cook has shown everything
            VideoOrder::DropVideo(kitchen.player());
            kitchen.SeeTidiness();
        }
    }
}

TEST_CASE("kitchen: a cook holds the very ingredient, if it can be held") {
    constexpr int bacon = 5, sausage = 7, riceInBowl = 37, sackOfRice = 38;
    Kitchen kitchen;
    ObjectsLoader& loader = *kitchen.engine().objectsLoader;
    // The second ingredient of each family gets the object of the first one, so the model must change.
    for (const auto& [id, model] : {std::pair(bacon, "house/ingredient_cheerful_bacon"),
                                    {sausage, "house/ingredient_long_distance_sausage"},
                                    {sackOfRice, "house/ingredient_rice_slightly_bent"},
                                    {riceInBowl, "house/food_arroz"}}) {
        CAPTURE(model);
        const auto& ingredient = *IngredienteDAO::getById(id);
        const auto held = loader.GetIngrediente(int(ingredient.Id_familia));
        REQUIRE(held);
        held->LookLike(ingredient);
        CHECK(held->GetObject().GetComponent<ModelRenderer>()->model == Model::Load(model));
        loader.DisposeIngredient(held);
    }
}

TEST_CASE("kitchen: a dish and a technique go online, made by the player or by themselves") {
    for (const auto& way : ways)
        for (const bool automatic : {false, true}) {
            CAPTURE(NameOf(way.type));
            CAPTURE(automatic);
            Kitchen kitchen;
            const auto video = kitchen.Begin(kitchen.Of(way.type), nullptr, automatic);
            if (automatic) {
                CHECK(kitchen.Until([&] { return kitchen.player().currentStateEnum == way.automatic; }));
                REQUIRE(kitchen.Until([&] { return video->status == Step::Pending; }, 120));
                video->data->Publish_asap = 1;
                Ui::HideAllScreens();
            } else {
                kitchen.Record(*video, way.alone);
                kitchen.Edit(*video);
            }
            kitchen.SeeOnline(*video);
            kitchen.SeeTidiness();
        }
}

TEST_CASE("kitchen: a video is made with the better microwave that comes before it or in the middle of it") {
    using enum UtensilioDAO::Utensilio;
    for (const bool byTeammate : {false, true})
        for (const bool isInTheMiddle : {false, true}) {
            CAPTURE(byTeammate);
            CAPTURE(isInTheMiddle);
            Kitchen kitchen(3, {"team=1", "tool=12"});
            const auto unpack = [&] {
                kitchen.engine().purchaseUtensilio(*UtensilioDAO::GetUtensilio(int(Microwave2)), 0);
                REQUIRE(kitchen.Until([&] { return kitchen.engine().deliverySystem->isShowing; }));
                Game::instance->box->Open();
                REQUIRE(kitchen.Until([] { return Game::instance->box->DidEnd(); }, 10));
            };
            PlayerStateManager& cook = *Game::instance->player.at(byTeammate);
            const auto video = kitchen.Of(RepasandoTecnica, 0, 0, cook.vidstar.Get());
            video->utensilio1 = UtensilioDAO::GetUtensilio(int(Microwave1));
            if (!isInTheMiddle) unpack();
            video->data->Automatic = byTeammate;
            if (byTeammate) Videos::SetUp(*video);
            VideoOrder::Begin(cook, video);
            if (!byTeammate) kitchen.ThinkOut(*video, true);
            REQUIRE(kitchen.Until([&] { return cook.currentStateEnum == PS_HouseCocinaTecnicaAuto; }));
            kitchen.LiveSeconds(5);
            if (isInTheMiddle) unpack();
            CHECK(kitchen.Until([&] { return video->status > Step::Recording; }, 100));
            CHECK(video->utensilio1->Id == int(Microwave2));
        }
}

TEST_CASE("kitchen: whoever is called off lowers the hands gently, whatever they hold") {
    Kitchen kitchen(0, {"tool=0"});
    for (std::size_t tool = 0; tool < Kitchen::ToolsFor(Use::Preparacion).size(); ++tool) {
        CAPTURE(tool);
        kitchen.Begin(kitchen.Of(Receta, tool), nullptr, true);
        const Animator& body = *kitchen.player().root_animator_player();
        REQUIRE(kitchen.Until([&] { return body.IsIn("anim_cook_prepare") && !body.IsInTransition(); }));
        const int used =
            kitchen.player().currentObject->GetObject().NeedComponent<TGenericUtensilio>().utensilio;
        int seen = 0;  // what is in the hands doesn't lie at its place as well
        FindThing<TGenericUtensilio>([&](const TGenericUtensilio& one) {
            seen += one.utensilio == used && one.IsActive();
            return false;
        });
        CHECK(seen == 1);
        JointWatch watch(kitchen, {&kitchen.player()});
        VideoOrder::DropVideo(kitchen.player());
        CHECK(watch.Until([&] { return IsFree(kitchen.player()); }, 10));
        watch.CheckHands(JointWatch::mostReach);
    }
}

TEST_CASE("kitchen: a teammate cooks at a place of their own, beside the player") {
    Kitchen kitchen(3, {"team=1"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto theirs = kitchen.Of(Receta, 0, 0, teammate.vidstar.Get());
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    CHECK(kitchen.Until([&] { return teammate.currentStateEnum == PS_HouseCocinaAuto; }));
    const auto own = kitchen.Begin(kitchen.Of(Receta));
    REQUIRE(kitchen.Opens(EPopup::VideoCardsGame));
    kitchen.Record(*own, PS_HouseCocina);
    VideoOrder::DropVideo(kitchen.player());
    CHECK(kitchen.Until([&] { return theirs->status > Step::Recording; }, 120));
}

TEST_CASE("kitchen: a teammate who cooks for fun goes on while the star films a dish") {
    Kitchen kitchen(3, {"team=1", "hour=9"});
    const PlayerStateManager& teammate = *Game::instance->player.at(1);
    kitchen.Begin(kitchen.Of(Receta));
    REQUIRE(kitchen.Opens(EPopup::VideoCardsGame));
    const auto cooks = [&] { return teammate.root_animator_player()->IsIn("anim_cook_prepare"); };
    REQUIRE(kitchen.Until([&] { return teammate.currentStateEnum == PS_HouseCocinaAuto; }, 120));
    CHECK(kitchen.Until(cooks, 10));
}

TEST_CASE("kitchen: a tool that two cooks have in hand lies at its place again when both are done") {
    Kitchen kitchen(3, {"team=1"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto isPreparing = [](const PlayerStateManager& cook) {
        return cook.root_animator_player()->IsIn("anim_cook_prepare");
    };
    const auto theirs = kitchen.Of(Receta, 0, 0, teammate.vidstar.Get());
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    kitchen.Begin(kitchen.Of(Receta), nullptr, true);
    REQUIRE(kitchen.Until([&] { return isPreparing(teammate) && isPreparing(kitchen.player()); }));
    const TGenericUtensilio& inHand =
        kitchen.player().currentObject->GetObject().NeedComponent<TGenericUtensilio>();
    const Ref<TGenericUtensilio> atItsPlace = inHand.atItsPlace;
    REQUIRE(atItsPlace);
    CHECK(!atItsPlace->IsActive());
    VideoOrder::DropVideo(kitchen.player());
    REQUIRE(kitchen.Until([&] { return kitchen.player().currentStateEnum == PS_Idle; }, 10));
    CHECK(isPreparing(teammate));
    CHECK(!atItsPlace->IsActive());
    VideoOrder::DropVideo(teammate);
    REQUIRE(kitchen.Until([&] { return teammate.currentStateEnum == PS_Idle; }, 10));
    CHECK(atItsPlace->IsActive());
}

TEST_CASE("kitchen: an oven is heard for as long as somebody cooks in it") {
    SoundOutput::Open(true, true);
    {
        const Kitchen kitchen(3, {"team=1", "furnished=1"});
        TGenericUtensilio* const oven =
            FindThing<TGenericUtensilio>([](const TGenericUtensilio& one) { return one.IsOven(); });
        REQUIRE(oven);
        const SoundSource* const sound = oven->GetObject().FindComponent<SoundSource>();
        REQUIRE(sound);
        const Game::Character star = Game::instance->player.at(0), teammate = Game::instance->player.at(1);
        oven->StartAnimation(star);
        oven->StartAnimation(teammate);
        oven->StopAnimation(teammate);
        CHECK(sound->IsPlaying());
        oven->StopAnimation(star);
        CHECK_FALSE(sound->IsPlaying());
    }
    SoundOutput::Close();
}

TEST_CASE("kitchen: whoever is given another place leaves the one before to the next cook") {
    Kitchen kitchen(3, {"team=2"});
    ObjectsLoader& room = *kitchen.engine().objectsLoader;
    const Game::Character one = Game::instance->player.at(1), other = Game::instance->player.at(2);
    REQUIRE(room.GetFreeCocinaSeat_Collaborator(one));
    REQUIRE(room.GetFreeCocinaSeat_Collaborator(other));
    room.ReturnAndSetFreeCocinaSeat_Collaborator(one);
    CHECK(room.GetFreeCocinaSeat_Collaborator(other));
    CHECK(room.GetFreeCocinaSeat_Collaborator(one));
}

TEST_CASE("kitchen: a teammate who stops filming leaves the player's arcade game alone") {
    Kitchen kitchen(5, {"team=1"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto theirs = kitchen.Of(Receta, 0, 0, teammate.vidstar.Get());
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    REQUIRE(kitchen.Until([&] { return teammate.currentStateEnum == PS_HouseCocinaAuto; }));

    SceneObject& machine = World::Get().Instantiate("DecoRoom6/arcade_machine");
    machine.SetPosition(kitchen.player().GetObject().GetPosition());
    kitchen.player().EnqueueAction(
        {EOrderActions::OA_Recreativa, kitchen.player(), Ref<TObject>(machine.GetComponent<TRecreativa>())});
    REQUIRE(kitchen.Until([] { return bool(MiniGameController::currentMiniGame); }, 20));
    teammate.CancelAllOrders();
    REQUIRE(kitchen.Until([&] { return teammate.currentStateEnum != PS_HouseCocinaAuto; }, 5));
    CHECK(MiniGameController::currentMiniGame);
    CHECK(kitchen.player().currentStateEnum == PS_Recreativa);
}

TEST_CASE("kitchen: who is starving, and has given the recipe away meanwhile, still finishes the video") {
    Kitchen kitchen;
    const auto video = kitchen.Begin(kitchen.Of(Receta));
    REQUIRE(kitchen.Opens(EPopup::VideoCardsGame));
    kitchen.engine().vidstar->SetHunger(0);
    CocinaLibraryDAO::RemoveReceta(video->data->Extra_id);
    kitchen.LiveSeconds(20);
    kitchen.Record(*video, PS_HouseCocina);
    kitchen.Edit(*video);
    CHECK(kitchen.Until([&] { return video->status == Step::Published; }));
}

TEST_CASE("kitchen: whatever comes between, a video goes on afterwards or is gone, and nobody is stuck") {
    using Mishap = void (*)(Kitchen&, PlayerStateManager* partner);
    const struct {
        const char* name;
        Mishap happens;
        bool survives;
    } mishaps[] = {
        {"its order is cancelled",
         [](Kitchen& kitchen, PlayerStateManager*) { kitchen.player().CancelCurrentAction(); }, true},
        {"it is thrown away",
         [](Kitchen& kitchen, PlayerStateManager*) { VideoOrder::DropVideo(kitchen.player()); }, false},
        {"the game is saved and loaded",
         [](Kitchen& kitchen, PlayerStateManager* partner) {
             kitchen.GoOnFrom(kitchen.Save());
             UIController::instance->Reset();     // the game asks what to do without the partner
             kitchen.player().CancelAllOrders();  // otherwise the star goes on at once
             if (partner) kitchen.Guest();
         },
         true},
        {"the partner leaves",
         [](Kitchen& kitchen, PlayerStateManager* partner) {
             if (partner) partner->CancelAllOrders();
             kitchen.LiveSeconds(2);
             kitchen.player().CancelCurrentAction();
         },
         true},
    };
    for (const auto& mishap : mishaps)
        for (const VideoType type : {Receta, RepasandoTecnica, CocinandoCon})
            for (const float after : {0.f, 7.f, 16.f}) {
                CAPTURE(std::string(mishap.name));
                CAPTURE(NameOf(type));
                CAPTURE(after);
                Kitchen kitchen;
                PlayerStateManager* const partner = type == CocinandoCon ? &kitchen.Guest() : nullptr;
                kitchen.Begin(kitchen.Of(type), partner);
                REQUIRE(kitchen.Opens(EPopup::VideoCardsGame));
                kitchen.LiveSeconds(after);
                mishap.happens(kitchen, partner);
                kitchen.SeeTidiness();
                const auto video = kitchen.engine().GetMyVidstarWorkingVideo();
                REQUIRE(bool(video) == mishap.survives);
                if (!mishap.survives) continue;
                kitchen.player().EnqueueAction({EOrderActions::OA_CreateVideo, kitchen.player()});
                REQUIRE(kitchen.Opens(EPopup::VideoCardsGame));
                kitchen.Record(*video, kitchen.player().currentStateEnum);
                kitchen.Edit(*video);
                kitchen.SeeOnline(*video);
            }
}

TEST_SUITE_END();
