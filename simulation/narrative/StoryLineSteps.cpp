// Runs the steps that all story lines share, once they are due.
#include <algorithm>

#include "characters/people/collaborators/TeamDecisions.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Story.h"
#include "data/tables/Technology_item.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "services/texts/ShortNumber.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/narrative/StoryLine.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using enum Paso;
using platform::NameOf;
using Lesson = PostTutorial;

void StoryLine::InitPaso(Paso paso, const Cause& cause) {
    const auto& balance = Balance();
    if (paso == script_.outing) {
        const Labels outing{{"feria_name", BookOuting()},
                            {"money", LocaleManager::Dollars(script_.outingCost)}};
        const bool isReady = script_.outingTool && IsDone(*script_.outingTool);
        const std::string invitation = platform::Join(script_.outingInvitation, isReady ? "_ready" : "");
        Complete(paso);
        const Lines words{Friend(script_.requestTitle, invitation, outing)};
        KeepUntilRead(words);
        return Say(words, [] { Tutorial::StartPostTutorial(Lesson::Evento); });
    }
    if (paso == script_.outingOver) {
        Begin(paso, cause.WasThere());
        const bool isPoor =
            cause.WasThere() && !script_.outingPoor.empty() && !OwnEvening::WentWell(*cause.event);
        const Key about = !cause.WasThere() ? script_.outingBad
                          : isPoor          ? script_.outingPoor
                                            : script_.outingGood;
        const std::string deposit = LocaleManager::Dollars(HouseData::moneyReq[1]);
        return Visit(
            Friend(script_.flatTitle, {about, script_.flat}, {{"money", deposit}, {"amount", deposit}}),
            [=, this, wasThere = cause.WasThere()] { Complete(paso, wasThere); });
    }
    switch (paso) {
        case Casa1_ConsigueSubs:
            Complete(paso);
            return parent.ShowCPMScreen();
        case Casa1_Encargo:
            return OfferFirstRequest();
        case Casa1_EncargoFin:
            return EndFirstRequest(cause.success);
        case Casa1_Cambiar:
            Complete(paso);
            Tutorial::StartPostTutorial(Lesson::House);
            return;

        case Casa2_Inicio:
            return Finish(paso, {FutureSelf("narrativa_bienvenida_casa2_1")}, Lesson::Casa2Inicio);
        case Casa2_EventoblackBerry:
            if (Begin(paso))
                parent.CreatePresentationMobile(int(Phone::Blackberry), FriendId(),
                                                balance.Casa2_CostPresentacion->Value,
                                                float(balance.Casa2_PresentacionSumaDias->Value));
            return Visit(Friend(script_.launchTitle, script_.firstLaunch), [=, this] { Complete(paso); });
        case Casa2_EventoblackBerryFin:
            return EndFirstLaunch(cause);
        case Casa2_EventoblackBerryBuy:
            return Finish(paso,
                          {FutureSelf("narrativa_publicaciones_casa2_1"),
                           FutureSelf("narrativa_publicaciones_casa2_2")},
                          Lesson::Muro);
        case Casa2_BlackberryPublicaciones:
            return Finish(paso, {FutureSelf("narrativa_subs_casa2_1", SubscribersToMove())}, Lesson::None);
        case Casa2_MasEspacio:
            Complete(paso);
            return SayAndPointAtDoor({FutureSelf("narrativa_alcanza_100k_1", SubscribersToMove())});
        case Casa2_Cambiar:
            Begin(paso);
            return Say({FutureSelf("narrativa_alcanza_100k_2")}, [this] { AskToComeAlong(); });

        case Casa3_ContrataColaborador:
            InviteCandidate();
            return Finish(paso,
                          {FutureSelf("narrativa_colaborador_1"), FutureSelf("narrativa_colaborador_2")},
                          Lesson::ContratarColaborador);
        case Casa3_ColaboradorContratado:
            Complete(paso);
            Tutorial::StartPostTutorial(Lesson::ColaboradorVideo);
            return;
        case Casa3_NuevoPC:
            Complete(paso);
            Game::instance->CheckChangeFloorEvent();  // so that the empty desks appear
            return Say({FutureSelf("narrativa_nuevo_pc_1")});
        case Casa3_NuevoPCComprado:
            Complete(paso);
            return Say({FutureSelf("narrativa_nuevo_pc_2")});
        case Casa3_Cambiar:
            Complete(paso);
            return SayAndPointAtDoor({FutureSelf("narrativa_necesito_nuevos_colabs")});

        case Casa4_Inicio:
            return Finish(paso,
                          {FutureSelf("narrativa_network_1"), FutureSelf("narrativa_network_2"),
                           FutureSelf("narrativa_network_3")},
                          Lesson::None);
        case Casa4_Presentacion:
            return InviteToSecondLaunch();
        case Casa4_PresentacionFin:
            return EndSecondLaunch(cause);
        case Casa4_IPhoneBuy:
            return Finish(paso, {FutureSelf("narrativa_iphone_buy")}, Lesson::Selfie);
        case Casa4_IPhoneSelfies:
            Complete(paso);
            return Say({FutureSelf(
                "narrativa_network_objetivo",
                {{"amount", ShortNumber(double(balance.RequisitoSubscriptores_IrCasa5->Value))}})});
        case Casa4_Cambiar:
            Complete(paso);
            return SayAndPointAtDoor({FutureSelf("narrativa_network_objetivo_cumplido")});

        case Casa5_Inicio:
            Complete(paso);
            return Say(
                {FutureSelf(parent.GetRanking() <= 1 ? "narrativa_rank1_already" : "narrativa_rank1")});
        case Casa5_Presentacion:
            parent.CreatePresentationMobile(int(Phone::Samsung), 0, balance.Casa5_CostPresentacion->Value,
                                            float(balance.Casa4_PresentacionSumaDias->Value));
            return Complete(paso);
        case Casa5_PresentacionFin:
            DAO::SaveNumber(NameOf(paso), cause.event ? cause.event->Payed : 0);
            return Complete(paso);
        case Casa5_NumeroUno:
        case Casa5_SuperaZelvi:
            Complete(paso);
            return Say({FutureSelf("narrativa_rank1_objetivo_cumplido")});
        case Casa5_Cambiar:
            Complete(paso);
            return SayAndPointAtDoor({FutureSelf(script_.moonFare)});

        default:  // this step only marks the player's progress
            return Complete(paso);
    }
}

// Asks again for the lesson that follows the invitation, because the game may have been left before the
// player had read it. A day later, the player has read it by now.
void StoryLine::TeachOutingLate() {
    if (IsDone(script_.outing) && !IsDone(script_.outingOver) && DaysSince(script_.outing) > 1)
        Tutorial::StartPostTutorial(Lesson::Evento);
}

// ---- The first request. The friend comes with the same one until the player has accepted it

void StoryLine::OfferFirstRequest() {
    const platform::Ref<Story> primerEncargoRef =
        parent.Createstory(script_.firstRequest, float(Balance().Casa1_EngargoDias->Value));
    if (!primerEncargoRef || !primerEncargoRef->data) return;  // no suitable request today
    DAO::Story& row = *primerEncargoRef->data;
    row.Id_vidstar = FriendId();
    row.Money = PayOfFirstRequest(row.Money);
    row.Experience = 0;
    row.Asked = 1;
    Begin(Casa1_Encargo);
    const auto& asked = dynamic_cast<const VideoCommission&>(*primerEncargoRef);
    std::vector<Key> words = script_.request;
    if (asked.IsOwned() && !script_.requestOfOwn.empty()) words.at(1) = script_.requestOfOwn;
    Lines lines = Friend(script_.requestTitle, words, asked.GetLabels());
    // The title of the first popup is the friend's name, which introduces them to the player.
    lines.front().title = lines.front().speaker->name();
    Visit(std::move(lines), [=, this] {
        primerEncargoRef->AcceptStory();
        Complete(Casa1_Encargo);
    });
}

void StoryLine::EndFirstRequest(bool success) {
    const auto request = StoryDAO::GetLastStory(script_.firstRequest);
    const std::int64_t pay = PayOfFirstRequest(request ? request->Money : 0);
    if (Begin(Casa1_EncargoFin, success))
        success ? parent.AddMoney(float(pay)) : parent.DecrementRelationLevel(FriendId(), .5f);
    Visit({Friend(script_.requestTitle, success ? script_.requestGood : script_.requestBad,
                  {{"money", LocaleManager::Dollars(pay)}})},
          [=, this] { Complete(Casa1_EncargoFin, success); });
}

// ---- The launch parties of the phones

void StoryLine::EndFirstLaunch(const Cause& cause) {
    const bool wasThere = cause.WasThere();
    DAO::SaveNumber(NameOf(Casa2_EventoblackBerryFin), wasThere);
    Begin(Casa2_EventoblackBerryFin, wasThere);
    Say({FutureSelf(wasThere ? "narrativa_comprar_movil_casa2_1" : "narrativa_comprar_movil_casa2_1_skiped"),
         FutureSelf("narrativa_comprar_movil_casa2_2",
                    {{"money", LocaleManager::Dollars(parent.GetPriceOfPhone(int(Phone::Blackberry)))}})},
        [=, this] { Complete(Casa2_EventoblackBerryFin, wasThere); });
}

void StoryLine::InviteToSecondLaunch() {
    const bool isGrump = IsFriendGrump();
    if (Begin(Casa4_Presentacion))
        parent.CreatePresentationMobile(int(Phone::Iphone), isGrump ? 0 : FriendId(),
                                        Balance().Casa4_CostPresentacion->Value,
                                        float(Balance().Casa4_PresentacionSumaDias->Value));
    Visit({Friend(script_.launchTitle,
                  isGrump ? "narrativa_present_appeal_hater_1" : "narrativa_present_appeal_amigo")},
          [this] { Complete(Casa4_Presentacion); });
}

void StoryLine::EndSecondLaunch(const Cause& cause) {
    DAO::SaveNumber(NameOf(Casa4_PresentacionFin), cause.WasThere());
    if (IsFriendGrump()) {
        CompleteUnheard(Casa4_PresentacionFin, cause.WasThere());
        TakeRevenge();
    } else {
        Complete(Casa4_PresentacionFin, cause.WasThere());
        TellPriceOfSecondPhone();
    }
    if (cause.WasThere()) parent.AddMoney(launchGift);
}

// A friend with a grudge may come days after the launch party, when the player has the phone already.
void StoryLine::TellPriceOfSecondPhone() {
    if (TechnologyDAO::GetTechOwned(TechnologyDAO::GetMobile(Phone::Iphone)->Id)) return;
    Say({FutureSelf(
        CanDiscountIPhone() ? "narrativa_present_end_iphone_discount" : "narrativa_present_end_iphone",
        {{"money", LocaleManager::Dollars(parent.GetPriceOfPhone(int(Phone::Iphone)))}})});
}

// ---- The friend, and the candidate for the team

void StoryLine::AskToComeAlong() {
    constexpr Key title = "narrativa_alcanza_100k_3_title";
    Line question = Friend(title, "narrativa_alcanza_100k_3");
    // Whoever stays behind turns into a grump, which also ends a romance.
    if (std::ranges::count(FriendData::FindPartners(), FriendId(), &DAO::Friend_data::Vidstar))
        question.text += "\n\n" + Text("narrativa_stay_behind_parts", {});
    parent.ShowPopupBi(question.title, question.text, Text("narrativa_come_along", {}),
                       Text("narrativa_stay_behind", {}),
                       [me = platform::Ref(this), this, title](bool comesAlong) {
                           if (!me) return;
                           Say({Friend(title, comesAlong ? "narrativa_alcanza_100k_conmigo"
                                                         : "narrativa_alcanza_100k_solo")},
                               [=, this] {
                                   if (!comesAlong)
                                       parent.ChangeFriendRelation(FriendId(), EFriendRelation::Hater, false);
                                   Complete(Casa2_Cambiar);
                                   parent.ChangeVidstarHouse(2);
                               });
                       });
}

StoryLine::Revenge StoryLine::PlanRevenge() const {
    if (!HasTeam()) return {};
    return {.take = [this] { parent.RemoveOneCollaborator(); }};
}

void StoryLine::TakeRevenge() {
    const Callback heard = Heard(Casa4_PresentacionFin);
    if (!PlanRevenge().take) return heard();
    Visit([=, this] {
        // Plan again, because what the friend came for may be gone, or needed for a video, by now.
        const auto [names, take] = PlanRevenge();
        if (!take) {
            parent.EndVisit();
            heard();
            return TellPriceOfSecondPhone();
        }
        SayAndLeave({Friend("", script_.grudge, names)}, [=, this] {
            heard();
            take();
            TellPriceOfSecondPhone();
        });
    });
}

// The name of a saved number: the id of the candidate whom the player hasn't talked to yet, or 0.
static constexpr std::string_view unheardCandidate = "story_candidate";

// Older saves don't say whether the player still has to talk to a candidate. There, assume so if one was
// invited and the story's hiring step isn't done.
bool StoryLine::IsCandidateUnheard() const {
    return DAO::HasSavedNumber(unheardCandidate)
               ? DAO::SavedNumber(unheardCandidate) != 0
               : IsDone(Casa3_ContrataColaborador) && !IsDone(Casa3_ColaboradorContratado);
}

// Sends a candidate if the player hasn't talked to one yet, or if the lesson about hiring has none at home.
void StoryLine::ReplaceCandidate() {
    if (CanTell() && !HasTeam() && IsCandidateUnheard()) return InviteCandidate();
    if (!Tutorial::IsRunning(Lesson::ContratarColaborador) || !Loader::IsInHouse() || HasTeam() ||
        parent.IsVisitorComing())
        return;
    if (!TeamDecisions::CandidateAtHome()) InviteCandidate();
}

void StoryLine::InviteCandidate() {
    if (isCandidateComing_) return;
    const std::int64_t known = DAO::SavedNumber(unheardCandidate);
    platform::Ref<VidstarController> candidate = known ? VidstarDAO::GetVidstarController(known) : nullptr;
    // Only friends can be hired, but in old saves the candidate may still be a stranger.
    if (candidate && Narrativa::GetFriend(known)->Relation < int(EFriendRelation::Friend))
        parent.ChangeFriendRelation(known, EFriendRelation::Friend, true);
    if (!candidate) candidate = Narrativa::GetVidstar_CollaboratorCandidate(1);
    if (!candidate) return;
    DAO::SaveNumber(unheardCandidate, candidate->GetID());
    isCandidateComing_ = true;
    parent.StartNPCComeHome(*candidate, Guarded([=, this] {
        const auto heard = [this] {
            DAO::SaveNumber(unheardCandidate, 0);
            isCandidateComing_ = false;
        };
        if (Tutorial::IsRunning(Lesson::ContratarColaborador))  // the lesson presents the candidate itself
            heard();
        else
            Say({Somebody(candidate, "", script_.application, {{"npc_name", candidate->name()}})}, heard);
        parent.ReleaseNPCTalkAI();  // the candidate stays for a day, and can be hired
    }));
}
