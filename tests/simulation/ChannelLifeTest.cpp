// Networks, strikes, awards, the wall and tickets, in a living house.
#include <doctest/doctest.h>

#include "characters/machine/ETalkSubject.h"
#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Social_network.h"
#include "data/tables/Socialmedia_publish_data.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "platform/render/Picture.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/saving/GameSaver.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaCocina.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/channel/NetworkFacts.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/info/people/UIFriendElement.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/phone/PhoneComposer.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/phone/UIMobileFriendBox.h"
#include "ui/phone/UIMobileFriendBoxInfo.h"
#include "ui/phone/UIMobileWallBox.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/comments/AnsweredComments.h"
#include "world/objects/people/SubscriberTrophies.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

const DAO::Channel& Channel() {
    return *ChannelDAO::getChannel();
}

DAO::Event& BrandsParty(float day) {
    constexpr std::int64_t garageFair = 10, wobboWorks = 9;
    DAO::Event& party = *EventDAO::CreateEvent(*EventDAO::GetEventData(garageFair), day, "Tin Party", -1);
    party.Id_company = wobboWorks;
    return party;
}

void AskToJoin(std::int64_t network) {
    NetworkDAO::JoinNetwork(Channel().Id_vidstar, Channel().Id, network, {});
}

void Answer(LivingHouse& house, bool accepts) {
    house.LiveSeconds(1);
    UIMenuConfirmation& question = *UIController::instance->globalAlertPopup;
    REQUIRE(question.isVisible());
    accepts ? question.OnButtonAccept() : question.OnButtonCancel();
}

std::int64_t OwnNetwork() {
    const auto member = NetworkDAO::GetNetworkChannel(Channel().Id);
    return member ? member->Id_network : 0;
}

DAO::Video& Newest() {
    return *VideoMaker::GetVideosDone(Channel().Id, 1).at(0);
}

std::ptrdiff_t AwardsWon() {
    using enum DecorationDAO::TYPE;
    return std::ranges::count_if(DAOExcel::Decoration_owned->fill(), [](const DAO::Decoration_owned* row) {
        const auto what = DecorationDAO::TYPE(row->Id_decoration);
        return what == PREMIO_PLATA || what == PREMIO_ORO || what == PREMIO_DIAMANTE;
    });
}

}  // namespace

TEST_CASE("a change of network tells of the ad money only if that has risen, and shuts the old door") {
    for (const auto& [next, hasRisen] : {std::pair{1, false}, {3, true}}) {
        CAPTURE(next);
        LivingHouse house(ChannelType::Gaming, 5, {"level=25", "subs=90000", "money=1500"});
        NetworkDAO::InternalJoinNetwork(Channel().Id, Channel().Id_vidstar, 2);
        AskToJoin(next);
        Answer(house, false);
        CHECK(OwnNetwork() == 2);

        AskToJoin(next);
        Answer(house, true);
        CHECK(OwnNetwork() == next);
        CHECK(house.engine().Money() == 500);  // leaving the old network costs 1000
        CHECK(NetworkDAO::GetNetworkChannelEvenIfBanned(2, Channel().Id)->Banned == 1);
        CHECK(house.LiveUntil([] { return UIController::instance->pupupCPM->IsActive(); }, 5) == hasRisen);
    }
}

TEST_CASE("fans who leave after eight days without a video say why") {
    LivingHouse house(ChannelType::Gaming, 5, {"subs=1000", "quiet=1"});
    ChannelDAO::getChannel()->Status = 50;
    const auto newDay = [&] { ChannelDAO::updateSubscribersStatus(0, 0, 1); };
    const auto isTold = [] {
        return std::ranges::count(DAOExcel::Notificaciones->fill(), "Subs lost: 25",
                                  [](const DAO::Notificaciones* news) { return news->Title; });
    };
    for (int day = 1; day < 8; ++day) newDay();
    CHECK(Channel().Subscribers == 1000);
    CHECK(isTold() == 0);
    newDay();
    CHECK(Channel().Subscribers == 975);
    CHECK(isTold() == 1);
}

TEST_CASE("one sees at once how far the others have come") {
    const LivingHouse house(ChannelType::Gaming, 5, {"house=1", "quiet=1"});
    DAO::Channel& rival = *ChannelDAO::getOthersChannelsList().front();
    const VidstarController& star = *VidstarDAO::GetVidstarController(rival.Id_vidstar);
    const int before = star.GetLevel();
    for (int day = 0; day < 60; ++day) ChannelDAO::updateAIChannel(rival, nullptr, float(day), 0);
    CHECK(star.GetLevel() > before);
    CHECK(star.GetLevel() == star.data->Main_level);
}

TEST_CASE("who leaves a network earns plain ad money, also after loading") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=25", "subs=90000"});
    AskToJoin(1);
    Answer(house, true);
    CHECK(ChannelDAO::GetCPM() == doctest::Approx(1.3));
    NetworkDAO::LeaveNetwork(*NetworkDAO::GetNetworkChannel(Channel().Id), {});
    Answer(house, true);
    house.GoOnFrom(house.Save());
    CHECK(OwnNetwork() == 0);
    CHECK(ChannelDAO::GetCPM() == 1);
}

TEST_CASE("a network judges a month by the goal that it had set for it") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=25", "subs=90000"});
    NetworkDAO::InternalJoinNetwork(Channel().Id, Channel().Id_vidstar, 1);
    DAO::Network_user& member = *NetworkDAO::GetNetworkChannel(Channel().Id);
    const DAO::Network& network = *NetworkDAO::GetNetwork(1);
    member.Join_date = 0;
    const auto judgeAfter = [&](int lastDay, bool isServed) {
        house.engine().current_day = float(lastDay);
        const int goal = NetworkDAO::NetworkCondition(&network);
        if (isServed && goal == 0) member.Month_views = network.Cond_views_month;
        if (isServed && goal == 1) member.Month_events = network.Cond_events_month;
        if (isServed && goal == 2) member.Month_encargos = network.Cond_encargos_month;
        REQUIRE(NetworkDAO::isCompleted(member) == isServed);
        house.engine().current_day = float(lastDay + 1);
        NetworkDAO::ResetMonthlyStats();
        return !member.Banned;
    };
    for (const int lastDay : {58, 89, 119, 364}) {  // the last days of February, March, April and December
        CAPTURE(lastDay);
        CHECK(judgeAfter(lastDay, true));
    }
    CHECK_FALSE(judgeAfter(395, false));
}

TEST_CASE("a cook needn't go to events in a month with a contest, because nobody invites a guest chef then") {
    constexpr float never = 1000, inApril = 95, inMarch = 80, endOfApril = 119.9f;
    for (const auto& [contestEnds, isKept] :
         {std::pair{never, true}, std::pair{inApril, true}, std::pair{inMarch, false}}) {
        CAPTURE(contestEnds);
        LivingHouse house(ChannelType::Cocina, 5,
                          {"house=4", "level=24", "subs=90000", "story=Casa5_FestivalFin"});
        REQUIRE(RestaurantPlan::IsContest());
        NetworkDAO::InternalJoinNetwork(Channel().Id, Channel().Id_vidstar, 1);
        DAO::Network_user& member = *NetworkDAO::GetNetworkChannel(Channel().Id);
        member.Join_date = 0;
        house.engine().current_day = contestEnds;
        if (contestEnds < never)
            house.engine().narrativa->CompletarPaso(int(NarrativaCocina::EPaso::Casa5_FestivalFin));
        house.engine().current_day = endOfApril;
        REQUIRE(NetworkDAO::WishesEvents(member));
        CHECK(NetworkDAO::isCompleted(member) == isKept);
        Ui::ShowScreen(ChannelPage{});
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::Channel); }, 10));
        const auto* const facts =
            UIController::instance->GetScreen(EPopup::Channel)->GetObject().FindComponent<NetworkFacts>();
        CHECK(facts->cond_events->kind == (isKept ? TagKind::Plain : TagKind::Warn));
        Ui::HideScreen(EPopup::Channel);
        house.engine().current_day = endOfApril + 1;
        NetworkDAO::ResetMonthlyStats();
        CHECK(bool(member.Banned) != isKept);
    }
}

TEST_CASE("the ways out of a strike") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"level=5", "later=10", "games=2", "history=6", "online=1", "strikes=1"});
    Engine& engine = house.engine();
    DAO::Video& video = Newest();
    video.Copyright = 3;

    SUBCASE("the fine is taken once, and only from who has it") {
        engine.SetMoney(59);
        CHECK_FALSE(Strikes::Pay(video));
        CHECK(Strikes::IsOpen(video));
        engine.SetMoney(200);
        CHECK(Strikes::Pay(video));
        CHECK_FALSE(Strikes::Pay(video));
        CHECK(engine.Money() == 140);
        CHECK(ChannelDAO::num_strikes == 0);
    }
    SUBCASE("a network appeals once") {
        CHECK_FALSE(Strikes::CanAppeal(video));
        NetworkDAO::InternalJoinNetwork(Channel().Id, Channel().Id_vidstar, 1);
        int won = 0;
        for (int round = 0; round < 200; ++round) {
            video.Strike_fixed = int(VideoMaker::StrikeResolutionStatus::Pending);
            const bool isGone = Strikes::Appeal(video);
            won += isGone;
            CHECK(Strikes::IsOpen(video) != isGone);
            CHECK_FALSE(Strikes::CanAppeal(video));
        }
        CHECK(won == doctest::Approx(40).epsilon(.4));  // this network wins one appeal in five
    }
    SUBCASE("only a fresh video can be deleted, and life goes on without it") {
        const std::int64_t id = video.Id;
        video.Video_age = .6f;
        CHECK_FALSE(Strikes::Delete(video));
        video.Video_age = .1f;
        DAO::Video_comment& comment = *DAOExcel::Video_comment->New();
        comment.Id_video = id;
        comment.Save();
        CHECK(Strikes::Delete(video));
        CHECK(VideoComments::GetVideoComments(id).empty());
        CHECK_FALSE(engine.GetVideoInProgressByID(id));
        house.Live(.1f);
        house.GoOnFrom(house.Save());
        CHECK_FALSE(DAOExcel::Video->getByid(id));
    }
}

TEST_CASE("each award is won once, at its number of subscribers") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=25"});
    for (const auto& [subscribers, won] :
         {std::pair{99'999, 0}, {100'000, 1}, {999'999, 1}, {10'000'000, 3}}) {
        CAPTURE(subscribers);
        // Keep today free of events, because an award is won only on such a day.
        for (DAO::Event* event : DAOExcel::Event->fill()) event->Day = 50;
        ChannelDAO::total_subscribers = subscribers;
        SubscriberTrophies::DailyCheck();
        CHECK(AwardsWon() == won);
    }
}

TEST_CASE("the same post twice in a day tires the fans") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=1", "subs=500"});
    const auto post = [&] {
        const int before = house.engine().socialNetworkDAO->GetMyMessagesCount();
        ChannelDAO::getChannel()->PublicationDesire = ChannelDAO::getChannel()->ExposureDesire = 50;
        house.player().EnqueueAction(OrderQueue(EOrderActions::OA_Tweeting, house.player(), "Hello!", 10));
        REQUIRE(
            house.LiveUntil([&] { return house.player().IsOrderEnqueued(EOrderActions::OA_Tweeting); }, 5));
        REQUIRE(
            house.LiveUntil([&] { return !house.player().IsOrderEnqueued(EOrderActions::OA_Tweeting); }, 30));
        CHECK(house.engine().socialNetworkDAO->GetMyMessagesCount() >= std::max(before, 1));
        return Channel().PublicationDesire + Channel().ExposureDesire;
    };
    const float first = post();
    CHECK(first > 100);
    CHECK(post() < first);
}

TEST_CASE("the phone proposes one post after the other, and again only once all were posted today") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2"});
    Errands::Get().screenToOpen = PhonePage::Wall;
    Ui::ShowScreen(EPopup::Mobile);
    house.LiveSeconds(1);
    auto& phone = dynamic_cast<UIMobileDevice&>(*UIController::instance->GetScreen(EPopup::Mobile));
    const auto post = [&] {
        phone.OnClickOpenPostScreen();
        const std::string words = phone.composer->publishText->text;
        house.engine().socialNetworkDAO->CreateNewRow(Channel().Id_vidstar, words, {}, 0,
                                                      Socialmedia_Type::own);
        return words;
    };
    const auto messages = PhoneComposer::FillPublishList();
    REQUIRE(messages.size() > 2);
    for (int round = 0; round < 2; ++round)
        for (const DAO::Socialmedia_publish_data* message : messages)
            CHECK(post() == LocaleManager::getLiteral(message->Keys));
}

TEST_CASE("fans who want to hear something are content once there is a post, or answers to their comments") {
    for (const bool posts : {true, false}) {
        CAPTURE(posts);
        LivingHouse house(ChannelType::Gaming, 5,
                          {"quiet=1", "phone=1", "subs=900000", "games=3", "online=1"});
        DAO::Channel& channel = *ChannelDAO::getChannel();
        const auto isAsked = [] { return Ui::IsTold(News::EType::LOW_MORALE_PUBLISH); };
        channel.PublicationDesire = 28;
        ChannelDAO::UpdateMoral(channel, 0, 0, 0, 0);
        REQUIRE(isAsked());
        if (posts) {
            house.player().EnqueueAction(
                OrderQueue(EOrderActions::OA_Tweeting, house.player(), "Hello!", 10));
        } else {
            DAO::Video& video = *house.engine().videoMaker.front()->data;
            video.Reply_comments = 0;
            FinishAnswering(video);
        }
        CHECK(house.LiveUntil([&] { return !isAsked(); }, 30));
        CHECK(channel.PublicationDesire > 30);
        ChannelDAO::UpdateMoral(channel, 0, 0, 0, 0);
        CHECK_FALSE(isAsked());
    }
}

TEST_CASE("the story counts all that the player ever posted, and takes no video's cover for a selfie") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2"});
    SocialNetworkDAO& wall = *house.engine().socialNetworkDAO;
    const auto post = [&](SocialNetworkDAO::Image picture, bool isCover) {
        wall.CreateNewRow(house.engine().vidstar->GetID(), "Look!", std::move(picture), 0,
                          Socialmedia_Type::own, isCover);
    };
    const int texts = wall.GetMyMessagesCount(), selfies = wall.GetMySelfiesCount();
    const auto picture = std::make_shared<Picture>(ivec2(4));
    post(picture, false);
    post(picture, true);
    for (int i = 0; i < 25; ++i) post(nullptr, false);
    GameSaver::ClearOldSavegameData(house.engine().current_day + 60);
    CHECK(wall.GetMyMessagesCount() == texts + 25);
    CHECK(wall.GetMySelfiesCount() == selfies + 1);
}

TEST_CASE("a host says how a party was once it is over, also if it is dated at midnight") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=1"});
    Engine& engine = house.engine();
    const int today = int(engine.current_day);
    DAO::Event& party = BrandsParty(float(today + 1));
    party.Payed = party.Dress_score = 1;
    for (const bool isOver : {false, true}) {
        engine.current_day = float(today + 1 + isOver) + .001f;
        party.Assisted = isOver;
        engine.socialNetworkDAO->tweetBrand(ChannelType::Gaming);
        CHECK(party.Tweeted == isOver);
    }
}

TEST_CASE("a brand speaks of its party each day until it begins, and once when it is over") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=1"});
    Engine& engine = house.engine();
    const int today = int(engine.current_day);
    DAO::Event& party = BrandsParty(float(today + 7));
    engine.events->AddIncomingEvent(&party);
    engine.agendaDAO->InsertNewRow(party.Day, today, party.Name, AgendaDAORowType::release_game,
                                   std::to_string(party.Id));
    std::set<int> posted;
    for (int day = 1; day <= 12; ++day) {
        engine.current_day = float(today + day);
        engine.socialNetworkDAO->tweetBrand(ChannelType::Gaming);
        for (const DAO::Social_network* post : DAOExcel::Social_network->fill())
            if (post->Date == engine.current_day && post->Message.find(party.Name) != std::string::npos)
                posted.insert(day);
    }
    CHECK(posted == std::set{1, 2, 3, 4, 5, 6, 7, 8});
}

TEST_CASE("a brand looks forward to the player's own concert, and thanks only who played") {
    LivingHouse house(ChannelType::Music);
    Engine& engine = house.engine();
    const int today = int(engine.current_day);
    DAO::Event& concert = *EventDAO::CreateConcert(EventDAO::EType::Concierto1, float(today + 1), true, -1);
    concert.Is_game = 1;
    engine.events->AddIncomingEvent(&concert);
    OwnEvening::NoteInAgenda(concert, float(today + 7), "today");
    const auto posts = [&](int day) {
        engine.current_day = float(day);
        engine.socialNetworkDAO->tweetBrand(ChannelType::Music);
        return std::ranges::count_if(DAOExcel::Social_network->fill(), [&](const DAO::Social_network* post) {
            const auto names = [&](const std::string& name) { return post->Message.find(name) != name.npos; };
            return post->Date == engine.current_day && (names(concert.Name) || names(engine.vidstar->name()));
        });
    };
    CHECK(posts(today) == 1);
    CHECK(posts(today + 2) == 0);  // the player stayed at home
    concert.Assisted = 1, concert.Is_game = 0;
    CHECK(posts(today + 3) == 0);  // the player was there, but only listened
    concert.Is_game = 1;
    CHECK(posts(today + 4) == 1);
}

TEST_CASE("influencers don't all talk about the same thing") {
    for (const ChannelType type : {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina}) {
        CAPTURE(NameOf(type));
        LivingHouse house(type, 5, {"phone=1"});
        SocialNetworkDAO& wall = *house.engine().socialNetworkDAO;
        wall.CreateNewFollower(VidstarDAO::GetOtherVidstars().front()->Id);
        for (int post = 0; post < 20; ++post) REQUIRE(wall.tweetInfluencers(type));
        std::set<std::string> messages;
        for (const DAO::Social_network* post : DAOExcel::Social_network->fill())
            if (post->Type == int(Socialmedia_Type::influencer)) messages.insert(post->Message);
        CHECK(messages.size() > 10);  // more than the ten texts, because each names different things
    }
}

TEST_CASE("a network tells only once who has moved in, also if it was told in another language") {
    LivingHouse house(ChannelType::Gaming);
    const DAO::Vidstar& rival = *VidstarDAO::GetOtherVidstars().front();
    const DAO::Channel& channel = *ChannelDAO::getVidstarChannel(rival.Id);
    NetworkDAO::InternalJoinNetwork(channel.Id, rival.Id, 1);
    const auto member = NetworkDAO::GetNetworkChannel(channel.Id);
    const auto tell = [&] {
        return house.engine().socialNetworkDAO->CreateNewRowNetwork(*member, "social_network_hired", 70,
                                                                    Socialmedia_Type::network, 0);
    };
    const auto post = tell();
    REQUIRE(post);
    CHECK_FALSE(tell());
    post->Message = "Bei Fußmatte wohnt jetzt " + rival.Name + ".";
    CHECK_FALSE(tell());
    CHECK(house.engine().socialNetworkDAO->CreateNewRowNetwork(
        *member, "social_network_change", 70, Socialmedia_Type::network, member->Join_date));  // left at once
}

TEST_CASE("a post whose picture is gone from the cache still shows its words") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2"});
    DAO::Social_network& post = *house.engine().socialNetworkDAO->CreateNewRow(
        Channel().Id_vidstar, "Look at this!", {}, 0, Socialmedia_Type::own);
    post.Photo_id = "gone";
    Errands::Get().screenToOpen = PhonePage::Wall;
    Ui::ShowScreen(EPopup::Mobile);
    house.LiveSeconds(1);
    const auto* row =
        UIController::instance->GetScreen(EPopup::Mobile)->GetObject().FindComponent<UIMobileWallBox>();
    REQUIRE(row);
    CHECK(row->message->text.Get() == "Look at this!");
    CHECK_FALSE(row->messagePhoto->IsActive());
}

TEST_CASE("one can write to somebody whom one hasn't seen for months, but not invite them") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2", "followers=3", "good_friends=3"});
    VidstarController& old = *house.engine().socialNetworkDAO->friendList.front().vidstar;
    DAO::Friend_data& row = *FriendData::GetByVidstar(old.GetID());
    row.Relation = int(EFriendRelation::Unknown);
    row.Level = -20;
    Errands::Get().screenToOpen = PhonePage::Friends;
    Ui::ShowScreen(EPopup::Mobile);
    house.LiveSeconds(1);
    SceneObject& phone = UIController::instance->GetScreen(EPopup::Mobile)->GetObject();
    phone.NeedComponent<UIMobileDevice>().ShowFriend(old);
    const auto& friendsPage = *phone.FindComponent<UIMobileFriendBoxInfo>();
    CHECK(friendsPage._buttonChat->interactable);
    CHECK_FALSE(friendsPage._buttonInvite->interactable);
    CHECK(friendsPage._buttonInvite->tooltip.Get() == LocaleManager::getLiteral("refused_not_friends_title"));
    for (const EFriendRelation full : {EFriendRelation::Friend, EFriendRelation::Dating}) {
        row.Relation = int(full);
        row.Level = FriendData::GetNextLevel(row);
        phone.NeedComponent<UIMobileDevice>().ShowFriend(old);
        CHECK_FALSE(friendsPage._buttonChat->interactable);  // a chat can't bring them any closer
    }
}

TEST_CASE("a guest who goes home while the phone shows their page can be written to at once") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2", "quiet=1", "good_friends=1"});
    Game& game = *Game::instance;
    VidstarController& guest =
        *VidstarDAO::GetVidstarController(FriendData::FindFriends(EFriendRelation::Friend).front()->Vidstar);
    game.StartRoutine(game.SpawnPlayer(guest.data, "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.GetPlayerInSceneWithId(guest.GetID()) != nullptr; }, 20));
    house.LiveSeconds(3);
    Ui::ShowScreen(FriendOnPhone{&guest});
    house.LiveSeconds(1);
    const auto& page = *UIController::instance->GetScreen(EPopup::Mobile)
                            ->GetObject()
                            .FindComponent<UIMobileFriendBoxInfo>();
    REQUIRE_FALSE(page._buttonChat->interactable);
    game.GetPlayerInSceneWithId(guest.GetID())->GetObject().Destroy();
    house.LiveSeconds(1.5f);
    CHECK(page._buttonChat->interactable);
}

TEST_CASE("a stranger's bar is empty on the phone, however well the two got on once") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2", "followers=3"});
    Errands::Get().screenToOpen = PhonePage::Friends;
    Ui::ShowScreen(EPopup::Mobile);
    house.LiveSeconds(1);
    const UIMyInfoRelation& shown = *World::Get().FindComponent<UIMobileFriendBox>()->relation;
    for (const EFriendRelation relation : {EFriendRelation::Unknown, EFriendRelation::Someone}) {
        for (const auto& follower : house.engine().socialNetworkDAO->friendList) {
            DAO::Friend_data& row = *FriendData::GetByVidstar(follower.vidstar->GetID());
            row.Relation = int(relation);
            row.Level = FriendData::GetNextLevel(row) / 2;
        }
        house.Frame();
        CHECK((shown.imageBarRelation->value > 0) == (relation != EFriendRelation::Unknown));
    }
}

TEST_CASE(
    "in the list of all stars one may write to strangers, but not to companies or if the phone refuses") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2"});
    const auto others = VidstarDAO::GetOtherVidstars();
    const std::int64_t stranger = others[0]->Id, full = others[1]->Id, company = others[2]->Id;
    others[2]->Is_professional = int(VidstarDAO::Profesionality::CompanyRepresentant);
    DAO::DAOExcel::Friend_data->DeleteData(
        [=](const DAO::Friend_data& row) { return row.Vidstar == stranger || row.Vidstar == company; });
    FriendData::InitFriendsAll();
    DAO::Friend_data& friendship = *FriendData::GetByVidstar(full);
    friendship.Relation = int(EFriendRelation::Friend);
    friendship.Level = FriendData::GetNextLevel(friendship);
    Ui::ShowScreen(EPopup::Friends);
    house.LiveSeconds(1);
    const auto rows =
        UIController::instance->GetScreen(EPopup::Friends)->GetObject().FindComponents<UIFriendElement>();
    const auto chatWith = [&](std::int64_t id) -> Button& {
        return *(*std::ranges::find(rows, id, [](const auto& row) { return row->id; }))->goButtonChat;
    };
    CHECK_FALSE(chatWith(full).interactable);
    CHECK_FALSE(chatWith(company).interactable);
    chatWith(stranger).Click();
    REQUIRE(FriendData::GetByVidstar(stranger));
    CHECK_FALSE(Ui::IsScreenActive(EPopup::Friends));
}

TEST_CASE("a ticket is paid once, and friends keep their places until they fall out with the player") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=25", "money=100", "invited=11"});
    DAO::Event& event = *EventDAO::GetEventsByType(EventDAO::EType::Feria1).at(0);
    event.Cost = 101;
    CHECK_FALSE(EventBooking::CanBook(event));
    event.Cost = 30;
    CHECK(EventBooking::Book(event));
    CHECK_FALSE(EventBooking::Book(event));
    CHECK(house.engine().Money() == 70);

    CHECK(EventBooking::Invite(event, 2, 17));
    CHECK(EventBooking::Invite(event, 0, 18));
    CHECK_FALSE(EventBooking::Invite(event, 1, 17));
    CHECK(EventBooking::FriendsOf(event) == EventBooking::Friends{18, 0, 17});

    FriendData::BreakRelation(*FriendData::GetByVidstar(18), EFriendRelation::Hater);
    CHECK(EventBooking::FriendsOf(event) == EventBooking::Friends{0, 0, 17});
    CHECK(EventBooking::Invite(event, 0, 19));
    CHECK(EventBooking::FriendsOf(event) == EventBooking::Friends{19, 0, 17});
}

TEST_CASE("whatever people answer in a talk has its words") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    for (const float day : {5.f, 400.f, 1500.f}) {
        engine.current_day = day;
        for (const ChannelType channel :
             {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
            for (const EnumMember& subject : AllOf<ETalkSubject>())
                for (int i = 0; i < 80; ++i) {
                    const int suits = i % 4 ? 1 : -1;
                    const std::string reply =
                        engine.socialNetworkDAO->GetMessageNPC(channel, int(subject.value), suits);
                    INFO(subject.name, ": ", reply);
                    // A [label] that wasn't filled in has a bracket, and a key without a text an underscore.
                    CHECK(reply.find_first_of("[_") == reply.npos);
                    // A console is called by its maker's name, too: "the Wobbo 3", not "the 3".
                    const std::size_t number = reply.find(" 3 ");
                    CHECK((number == reply.npos || reply.substr(0, number).ends_with("Wobbo")));
                }
    }
}

TEST_CASE("nobody misses or counts videos of a channel that has none yet") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    DAO::Channel& channel = *ChannelDAO::getChannel();
    channel.Status = 50;
    const auto isSaid = [&](std::string_view stem) {
        const std::string_view keys[] = {"1", "2"};
        for (int i = 0; i < 400; ++i) {
            const std::string reply =
                engine.socialNetworkDAO->GetMessageNPCChannel(ChannelType::Gaming, *engine.vidstar);
            for (const std::string_view key : keys)
                if (reply ==
                    LocaleManager::getLiteral(platform::Join(stem, key), "name", engine.vidstar->name()))
                    return true;
        }
        return false;
    };
    const auto live = [&](std::int64_t videos, float days, std::int64_t views) {
        channel.Num_videos = videos;
        channel.Views = views;
        channel.Creation_date = engine.current_day - days;
    };
    constexpr std::string_view few = "social_comment_channel_toofew_videos_",
                               many = "social_comment_channel_toomuch_videos_",
                               leaving = "social_comment_channel_toofew_subs_";
    live(0, 20, 0);
    CHECK_FALSE(isSaid(few));
    live(1, 20, 5000);
    CHECK(isSaid(few));
    CHECK(isSaid(leaving));
    live(1, .5f, 30);
    CHECK_FALSE(isSaid(many));
    CHECK_FALSE(isSaid(leaving));
    live(10, 10, 30);
    CHECK(isSaid(many));
}

TEST_CASE("fans ask for no video while Mom has the monitor, and to be met only when something is on") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "subs=900", "story=Casa1_Cambiar"});
    house.engine().events->incomingEvents.clear();
    const auto isAsked = [](News::EType wish) {
        DAO::Channel& channel = *ChannelDAO::getChannel();
        channel.ContentDesire = channel.ExposureDesire = 5;
        ChannelDAO::UpdateMoral(channel, 0, 0, 0, 0);
        return Ui::IsTold(wish);
    };
    const auto monitor = TechnologyDAO::GetAllOwneds().front();
    TechnologyDAO::SetHasMom(true, monitor->Id_technology, monitor->Id_group);
    CHECK_FALSE(isAsked(News::EType::LOW_MORALE_CONTENT));
    CHECK_FALSE(isAsked(News::EType::LOW_MORALE_EXPOSURE));
    TechnologyDAO::SetHasMom(false, monitor->Id_technology, monitor->Id_group);
    house.engine().events->AddIncomingEvent(EventDAO::CreateEvent(
        *EventDAO::GetInvitation(EventDAO::EType::Cine), house.engine().current_day + 2, "", 0));
    CHECK(isAsked(News::EType::LOW_MORALE_CONTENT));
    CHECK(isAsked(News::EType::LOW_MORALE_EXPOSURE));
}
