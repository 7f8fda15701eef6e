#include "world/objects/work/TGenericInstrument.h"

#include <algorithm>

#include "characters/animation/ChangesHands.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Video_instrument_tactic.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/ThingToSell.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/objects/HouseRules.h"
#include "world/objects/work/HandHold.h"

COMPONENT_FROM(TGenericInstrument, TActionObject, group, trDuoPassive)

static constexpr int sell = 1001, firstLesson = 1002, lessons = InstrumentDAO::techniques, skillForLesson = 5;

void TGenericInstrument::Start() {
    TActionObject::Start();
    hasUpdate = true;
    literalName = InstrumentDAO::GetInstrumentName(std::int64_t(instrument));
}

int TGenericInstrument::GetUniqueID() const {
    return std::stoi(std::to_string(group) + std::to_string(int(instrument)));
}
platform::Ref<CameraWebCamRealtimeRT> TGenericInstrument::GetCameraWebcamController() const {
    return cameraWebRT;
}

static bool IsMicrophone(Instrument instrument) {
    return platform::NameOf(instrument).starts_with("Micro");
}
bool TGenericInstrument::CheckOutline() const {
    return Engine::Get() && canDoClick && !isBeingUsed && Loader::IsInHouse() && !IsMicrophone(instrument);
}

// ---- The menu: selling the instrument, and videos with music lessons.
static std::string NameLesson(int family, int number) {
    return LocaleManager::getLiteral("tecnica_num", "n", std::to_string(number), "nombre",
                                     InstrumentDAO::GetTechniqueName(family, number));
}

static std::vector<MenuData> GetLessons(const DAO::Instrument_data& row) {
    const auto engine = Engine::Get();
    const auto vidstar = engine->GetSelectedVidstar();
    if (!vidstar || !engine->talentController->talentTree->getProgress(TalentTree::TalentType::MusicLesson))
        return {};
    const int family = int(row.Instrument_family);
    const auto skill = VidstarSkillDAO::getVidstarSkill(vidstar->GetID(), family);
    const auto recorded = InstrumentDAO::getInstrumentTacticsRecorded(family);
    std::vector<MenuData> offered;
    for (int n = 1; n <= lessons; ++n) {
        const auto isIt = [&](const auto* tactic) { return tactic->Tecnica_num == n; };
        if (!skill || skill->Skill_amount < float(skillForLesson * n) || std::ranges::any_of(recorded, isIt))
            continue;
        offered.emplace_back(NameLesson(family, n), firstLesson + n - 1).icon = "video";
    }
    return offered;
}

// The player has to buy this guitar for the first concert, which begins without asking whether it was sold.
static bool AwaitsFirstConcert(Instrument instrument) {
    const Narrativa& story = *Engine::Get()->narrativa;
    return instrument == Instrument::GuitarAcoustic1 && !story.IsPasoStarted(Paso::Casa1_ConciertoFin) &&
           !story.IsPasoCompleted(Paso::Casa1_ConciertoFin);
}

std::vector<MenuData> TGenericInstrument::Offer() {
    if (isBeingUsed || !Loader::IsInHouse() || Tutorial::IsRunning()) return {};
    std::vector<MenuData> options;
    if (!IsMicrophone(instrument))
        options.push_back(
            Option("_sell", sell)
                .Unless(RefuseIf(Engine::Get()->IsVideoInProgressWithInstrument(std::int64_t(instrument)),
                                 "refused_used_in_video"))
                .Unless(RefuseIf(AwaitsFirstConcert(instrument), "refused_first_concert")));
    if (const auto row = InstrumentDAO::GetInstrument(std::int64_t(instrument)))
        std::ranges::copy(AllUnless(HouseRules::WhyNotBeforeOuting(), GetLessons(*row)),
                          std::back_inserter(options));
    return options;
}

void TGenericInstrument::OnActionClicked(int action) {
    NotClickedObject();
    if (action == sell) OpenSellMenu();
    if (action >= firstLesson && action < firstLesson + lessons) PrepareMusicLesson(action - firstLesson + 1);
}

void TGenericInstrument::OpenSellMenu() {
    Ui::ShowScreen(ThingToSell{SellType::Instrument, std::int64_t(instrument)});
}

void TGenericInstrument::PrepareMusicLesson(int technique) {
    const auto channel = ChannelDAO::getChannel(ChannelType::Music);
    const auto row = InstrumentDAO::GetInstrument(std::int64_t(instrument));
    if (!channel || !row) return;
    PlayerStateManager& body = *Game::instance->GetSelectedPlayerStateManager();
    VideoOrder::AskToReplace(body, [=, place = platform::Ref(this), who = platform::Ref(&body)] {
        if (!place || !who) return;
        VideoOrder::DropVideo(*who);
        auto video =
            std::make_shared<VideoMakerMusic>(VideoType::Music_Lessons, channel->Id, who->vidstar->GetID(),
                                              nullptr, &*row, int(MusicLibraryDAO::MusicSongGenre::Blues));
        video->setTacticNum(technique);
        VideoOrder::Begin(*who, video, *place);
    });
}

void TGenericInstrument::PlaceAt(const platform::Ref<ObjectsLoaderMusic_SeatDefinition>& seat) {
    assignedPlaySeat = seat;
    trStart = seat->positionActive;
    trDuoPassive = seat->positionPasive;
    if (!IsPlayedWhereItStands()) return;
    const Spot reach = FindReach();
    if (!stool_) stool_ = GetObject().AddChild("PlayedFrom");
    stool_->SetPosition(reach.position);
    stool_->SetDegrees({0, reach.facing, 0});
    trStart = stool_;
}

// ---- The queue of people who want to play.
static bool AreSame(const Character& one, const Character& other) {
    return one && other && one->vidstarID == other->vidstarID;
}
void TGenericInstrument::AddToUseQueue(Character character) {
    if (std::ranges::find(useQueue, character) == useQueue.end()) useQueue.push_back(character);
}
Character TGenericInstrument::NextUser() {
    return useQueue.empty() ? Character() : useQueue.front();
}
bool TGenericInstrument::IsNextUser(Character character) {
    return AreSame(NextUser(), character);
}
void TGenericInstrument::RemoveFromQueue(Character character) {
    std::erase_if(useQueue, [&](const Character& one) { return !one || one == character; });
    isBeingUsed = !useQueue.empty();
}

// ---- In the hands.

platform::vec3 TGenericInstrument::FindRest() const {
    return rest_ ? rest_->parent->ToWorld(rest_->at.pos) : GetObject().GetPosition();
}

Spot TGenericInstrument::FindReach() const {
    constexpr float armsLength = .42f;
    const platform::SceneObject& root = GetObject();
    const platform::quat turn = rest_ ? rest_->parent->GetTurn() * rest_->at.rot : root.GetTurn();
    const platform::SceneObject* const stand = HandHold::FindStand(root);
    const platform::quat facing =
        turn * (stand ? glm::inverse(stand->GetLocalTurn()) : platform::TurnFromDegrees({0, 180, 0}));
    const platform::vec3 before = stand ? stand->GetLocalPosition() : platform::vec3(0, 0, armsLength);
    return {FindRest() - facing * before, platform::DegreesFromTurn(facing).y};
}

platform::vec3 TGenericInstrument::FindWayTo(const PlayerStateManager& who) const {
    constexpr float within = 1.5f, besides = .15f;  // metres
    const platform::vec3 rest = FindRest(), reach = FindReach().position;
    const platform::vec3 before = platform::NavMesh::Nearest(reach, within).value_or(reach);
    if (IsPlayedWhereItStands() || HasElbowRoom(who, before)) return before;
    for (const float aside : {60.f, -60.f, 110.f, -110.f, 180.f}) {
        const platform::vec3 place = rest + platform::TurnFromDegrees({0, aside, 0}) * (reach - rest);
        if (const auto floor = platform::NavMesh::Nearest(place, besides); floor && HasElbowRoom(who, *floor))
            return *floor;
    }
    return before;
}

Node TGenericInstrument::GetPlace() const {
    return rest_ ? rest_->parent : Node(GetObject().GetParent());
}

bool TGenericInstrument::IsPlayedWhereItStands() const {
    const platform::SceneObject* const stand = HandHold::FindStand(GetObject());
    return stand && std::abs(stand->GetLocalTurn().w) > .9f;  // it faces the same way as the musician
}

void TGenericInstrument::Pass(const std::function<void()>& move) {
    if (!Loader::IsInHouse()) return move();
    ChangesHands::Things parts{GetObject()};
    for (const Node& piece : pieces_.FindPieces(GetObject())) parts.push_back(piece);
    ChangesHands::Softly(parts, move);
}

void TGenericInstrument::StartAnimation(Character character) {
    if (!character) return;
    platform::SceneObject& root = GetObject();
    root.SetActive(true);
    PutDown();
    rest_ = {root.GetParent(), TransformCopy(root)};
    Pass([&] {
        pieces_.GiveToHands(root, *character);
        HandHold::ApplyAll(root, character->GetObject());
        if (!Loader::IsInHouse() || !HandHold::FindStand(root)) return;
        if (IsPlayedWhereItStands())
            rest_->at.Assign(root);
        else
            root.SetParent(character->GetObject());
    });
}

void TGenericInstrument::PutDown() {
    pieces_.TakeBack();
    if (!rest_) return;
    if (rest_->parent) GetObject().SetParent(*rest_->parent, false);
    rest_->at.Assign(GetObject());
    rest_.reset();
}

void TGenericInstrument::StopAnimation(Character character) {
    if (!character || !IsNextUser(character)) return;
    Pass([&] {
        PutDown();
        // At home, the instrument also returns to its place in the room, unless it is the copy for a duet.
        if (const auto engine = Engine::Get(); engine && Loader::IsInHouse() && !isCopy)
            engine->objectsLoader->ReUpdateInstrument(this);
    });
}
