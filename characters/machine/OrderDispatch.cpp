// How an order begins. OrderKinds.cpp has the state that each kind leads to; what must be there first, or is
// taken or paid, stands in OrderBeginnings.
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "data/DAOExcel.h"
#include "data/tables/Course.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_channels.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Moda_shop_data.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/work/TGenericTaller.h"

using namespace platform;
using enum EOrderActions;
using enum EPlayerStates;
using enum EPlayerActions;
using DAO::DAOExcel;

namespace {

// Prepares orders before they begin. If something is missing, the order is cancelled, and `refusal` may say
// why. Reasons that menus can know before are in OrderRefusals.cpp.
struct OrderBeginnings {
    PlayerStateManager& character;
    OrderQueue& order;
    Game& game;
    Engine& engine;
    VidstarController* own = character.vidstar.Get();
    VidstarController* main = engine.vidstar.get();
    Refusal refusal = {};

    bool Refuse(std::string_view key, std::string about = {}) {
        refusal = {key, std::move(about)};
        return false;
    }
    void Next(VidstarController* vidstar, VidstarAction action) const {
        if (vidstar) vidstar->nextAction = action;
    }

    bool Rest() {
        Next(own, VidstarAction::Resting);
        return true;
    }

    bool Eat() {  // in the first house, mom has cooked
        const bool momHasCooked = engine.current_house == 0 && !order.eatsOwnFood && !order.foodToEat;
        if (momHasCooked) character.GoOnAs(PS_ExitHouse, PA_ExitHouse);
        if (game.IsPartyOn()) return true;
        if (own == main) {
            if (own) own->setAction(VidstarAction::Idle);
        } else {  // others eat without choosing on the food screen
            character.foodToEat = order.foodToEat;
            character.autoEat = true;
            engine.EatFood(order.foodToEat, &character, true, 100);
        }
        return true;
    }

    bool Study(VidstarAction next) {
        order.targetObject = FindThing<TShelvesBooks>([](TShelvesBooks& one) { return !one.isBeingUsed; });
        Next(own, next);
        return true;
    }
    bool Course() {
        if (!own || !own->futureCourse || !Study(VidstarAction::Coursing)) return false;
        engine.courses->StartCourse(*own->futureCourse, own->GetID());
        return true;
    }

    bool Welcome() {  // the star waits where they begin in this scene
        const Ref<SceneObject> place =
            game.actionPositions ? game.actionPositions->trStartingPlayer : nullptr;
        order.targetPosition = (place ? *place : character.GetObject()).GetPosition();
        return true;
    }

    bool OpenBox() { return engine.deliverySystem->isShowing; }

    bool Job() {
        if (!order.jobData || !order.jobData->work || !main) return true;
        const DAO::Jobs_data& work = *order.jobData->work;
        Next(main, VidstarAction::DoingJob);
        const float hours = std::max(float(work.Hours), 1.f);
        main->SetEnergySpeed(VidstarAction::DoingJob, -float(work.Energy) * 24 / hours);
        main->SetHungerSpeed(VidstarAction::DoingJob, -float(work.Hunger) * 24 / hours);
        main->futureWork = &work;
        main->SetJobRemainingTime(order.jobData->remaining);
        return true;
    }

    bool Exam() {
        if (!character.canGoToExam) return false;
        Next(main, VidstarAction::Exam);
        return true;
    }

    bool VideoOutside() {
        Next(main, VidstarAction::VideoOutside);
        if (main) main->SetJobRemainingTime(.5f);
        return true;
    }

    bool EndCollaboration() {  // also ends the other person's work for the channel
        PlayerStateManager* other = order.targetPlayer.Get();
        if (!other) return true;
        const auto isWork = [](EOrderActions kind) {
            return kind == OA_WaitingNeedsEncargo || kind == OA_CreateVideo;
        };
        for (const EOrderActions kind : {OA_WaitingNeedsEncargo, OA_CreateVideo}) {
            const auto waiting = std::find_if(other->actionQueue.begin(), other->actionQueue.end(),
                                              [kind](const auto& one) { return one->order == kind; });
            if (waiting == other->actionQueue.end()) continue;
            other->CancelCurrentAction((*waiting)->id);
            break;
        }
        if (isWork(other->currentOrder)) other->CancelCurrentAction();
        return true;
    }

    TComputer* FindComputer(const std::function<bool(TComputer&)>& suits) const {
        const Ref<TObject> found = game.GetCloser(character, "TComputer", [&](TObject& object) {
            auto* computer = dynamic_cast<TComputer*>(&object);
            return computer && game.IsPCGroupComplete(computer->group) && suits(*computer);
        });
        return dynamic_cast<TComputer*>(found.Get());
    }

    bool Chat() {
        if (!order.friendData) return false;
        if (const auto guest = game.GetPlayerInSceneWithId(order.friendData->Vidstar))
            return Refuse("refused_is_here", guest->vidstar->name());  // a friend in the house needs no chat
        TComputer* computer = FindComputer(
            [this](TComputer& one) { return !one.isBeingUsed && game.IsComputerFree(one, &character); });
        if (!computer) return Refuse("refused_computer");
        order.targetObject = computer;
        if (main) main->futureFriendChat = order.friendData;
        Next(own, VidstarAction::ChatingFriend);
        return true;
    }

    static bool IsWorkedAt(TComputer& computer) {  // by a teammate, who won't get up for the star
        const Game::Character user = computer.NextUser();
        return user && IsAuto(user->currentStateEnum);
    }
    bool Shop() {
        auto* const wanted = dynamic_cast<TComputer*>(order.targetObject.Get());
        if (!wanted || IsWorkedAt(*wanted)) {
            TComputer* computer = FindComputer([this](TComputer& one) {
                return !one.NextUser() && !game.IsComputerRenderingOrUploading(one);
            });
            if (!computer) computer = FindComputer([](TComputer& one) { return !IsWorkedAt(one); });
            if (!computer) return Refuse("refused_computer");
            order.targetObjectExtra = HouseRules::ComputerToImprove(order);
            order.targetObject = computer;
        }
        Errands::Get().openVideoEditor = false;
        Errands::Get().directOpenStore = order.store;
        Errands::Get().wantedInStore = order.wantedInStore;
        Next(own, VidstarAction::Idle);  // forget a chat that was cancelled
        return true;
    }

    bool CreateMusic() {
        if (main && main->GetCreateCompositionRemainingTime() <= 0)
            main->SetCreateCompositionRemainingTime(.4f);
        Next(own, VidstarAction::CreateMusic);
        return true;
    }
    bool CreateRecipe() {
        if (main && main->GetCreateRecipeRemainingTime() <= 0)
            main->SetCreateRecipeRemainingTime(
                float(DAOExcel::Game_balance_channels->cooking_create_recipe->Value));
        Next(own, VidstarAction::CreateRecetaAuto);
        return true;
    }
    bool CreateOutfit() {
        const auto bench = ModaShopDAO::GetWorkshopOwned(ModaShopDAO::WorkshopType::sewing);
        if (!order.targetObject)
            order.targetObject = FindThing<TGenericTaller>(
                [&](const TGenericTaller& one) { return bench && NameOf(one.taller) == bench->Product; });
        if (!order.targetObject) return false;
        if (order.modaStatedata.modaSet) {  // the outfit was being sewn when the game was saved
            order.wantedState = PS_CreateModaSetCraft;
            Next(own, VidstarAction::CreateModaSetThink);
            return true;
        }
        Next(own, VidstarAction::CreateModaSet);
        return true;
    }
    bool ShopForOutfit() {
        if (own) own->SetJobRemainingTime(float(DAOExcel::Game_balance->moda_collabs_time_shopping->Value));
        Next(own, VidstarAction::CreateModaSetOutside);
        return true;
    }

    bool Prepare() {
        switch (order.order) {
            case OA_Rest:
                return Rest();
            case OA_Eat:
                return Eat();
            case OA_Course:
                return Course();
            case OA_Study:
                return Study(VidstarAction::Studying);
            case OA_PartyInvite:
                return Welcome();
            case OA_BoxOpen:
                return OpenBox();
            case OA_Job:
                return Job();
            case OA_GoExam:
                return Exam();
            case OA_VideoOutside:
                return VideoOutside();
            case OA_BreakCol:
                return EndCollaboration();
            case OA_ChatWithFriend:
                return Chat();
            case OA_Shop:
                return Shop();
            case OA_CreateMusic:
                return CreateMusic();
            case OA_CreateRecetaAuto:
                return CreateRecipe();
            case OA_CreateModaSet:
                return CreateOutfit();
            case OA_CreateModaSetAuto:
                return ShopForOutfit();
            default:
                return true;
        }
    }
};

// If the order is about a visitor who has come to talk, returns that visitor's AI, else nullptr.
AI_Talk* WithWordsFor(const OrderQueue& order) {
    return order.targetPlayer ? dynamic_cast<AI_Talk*>(order.targetPlayer->currentAI.Get()) : nullptr;
}

}  // namespace

void PlayerStateManager::Begin(const Order& order) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !Game::instance) return;
    if (IsMainPlayer()) Errands::Get().openStore = order->order == OA_Shop;
    switch (order->order) {
        case OA_CreateVideo:
            CreateVideo(0);
            return;
        case OA_WaitVideo:
            return WaitCreateVideo();
        case OA_ResponseComents:
            return AnswerComments(*order);
        case OA_Talk:
            if (AI_Talk* const visitor = WithWordsFor(*order)) {
                visitor->StartTalk();
                return Finish();
            }
            break;
        default:
            break;
    }
    const OrderKind& kind = OrderKind::Of(order->order);
    if (kind.state == PS_None) return;
    GoOnAs(kind.state, kind.action);
    if (kind.order == OA_Talk) {
        talkSubject = order->talkSubject;
        talkAdequation = order->talkAdequation;
    }
    didUpdateGoToPosition = didUpdateGoToPosition || kind.order == OA_WalkTo;
    OrderBeginnings beginnings{*this, *order, *Game::instance, *engine};
    beginnings.refusal = WhyNotBegin(*order);
    if (beginnings.refusal || !beginnings.Prepare()) {
        Explain(beginnings.refusal);
        return CancelCurrentAction();
    }
    if (kind.Has(OrderKind::ShowsRelation)) Ui::ShowRelationBox();
    const bool rests =
        kind.Has(OrderKind::RestsAlways) || (kind.Has(OrderKind::RestsFirst) && !Game::instance->IsPartyOn());
    if (vidstar && rests) vidstar->setAction(VidstarAction::Idle);
}
