/*
 * Replays one video of a save to watch its views grow. LoadSaveGame fills the tables and builds an
 * engine, ParseVideo resets the chosen video and gives it to a maker, and Update advances that
 * maker each frame until it leaves the Published state. ParseVideo turns down a request without an
 * engine, and Update does nothing until processing is set.
 */
#include "tools/debug/CheckProgressVideo.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Label.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/saving/SaveGameDataManagerPC.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "tools/debug/OnScreenLog.h"

using namespace platform;

COMPONENT(CheckProgressVideo, savegame, numvideo, load, parse, views)

CheckProgressVideo::CheckProgressVideo() = default;
CheckProgressVideo::~CheckProgressVideo() = default;

void CheckProgressVideo::Awake() {
    Listen(load->clicked, [this] { LoadSaveGame(); });
    Listen(parse->clicked, [this] { ParseVideo(); });
}

void CheckProgressVideo::LoadSaveGame() {
    const platform::Path file = SaveGameDataManagerPC::getFullFilename(savegame->text.Get());
    LogInfo(file.string());
    const auto stored = Files::Read(file);
    // A file that cannot be read and one that cannot be unpacked both end in the same message,
    // before any table is touched.
    const auto text = stored ? SaveGameDataManager::UnCompressSaveGame(*stored) : std::nullopt;
    if (!text) return OnScreenLog::Add(Join("There is no save to read in ", file.string()));
    DAO::DAOExcel::loadGame(*text);
    // Checked before the first row is taken below, as a save may unpack and still hold no such
    // row.
    if (DAO::DAOExcel::Savegame->size() == 0) return OnScreenLog::Add("mal");
    OnScreenLog::Add(Join("bien ", DAO::DAOExcel::Channel->size()));
    const std::int64_t id = DAO::DAOExcel::Savegame->fill()[0]->Id;
    Engine::SetSavegame(id);
    engine = std::make_shared<Engine>();
    // The game, if there is one, gets the same engine as this tool.
    if (Game::instance) Game::instance->SetEngine(engine);
    engine->load(id);
}

void CheckProgressVideo::ParseVideo() {
    const auto id = ToWhole(numvideo->text.Get());
    // The id is empty when the text is no whole number, and the table may not exist before a load;
    // either way the video is null.
    const auto video = id && DAO::DAOExcel::Video ? DAO::DAOExcel::Video->getByid(*id) : nullptr;
    if (!video || !engine) return OnScreenLog::Add("Load a save first, and then name one of its videos.");
    LogInfo(video->Title);
    vm = Engine::MakerFor(*video);
    video->Views = video->Subscribers = 0;
    // Update goes on only while the maker is Published, so the video is put in that state before
    // the maker loads it.
    video->Status = int(VideoMaker::EState::Published);
    // The engine and the replay start from the same moment. From then on only start_time advances
    // here.
    engine->current_day = start_time = video->Start_phase_time;
    vm->Load(video, start_time);
    processing = true;
}

void CheckProgressVideo::Update() {
    if (!processing) return;
    // start_time is the running clock. The maker gets the time before this frame and its length:
    // at 10 with a frame of 0.02 it gets both, and the clock then becomes 10.02.
    vm->UpdateCurrentState(start_time, Time::Delta());
    start_time += Time::Delta();
    LogInfo(vm->data->Views);
    // Read after the step, so the last frame still writes its count with the closing words, which
    // then stay.
    processing = vm->status == VideoMaker::EState::Published;
    views->text = Join(vm->data->Views, processing ? " views" : " views again, and it has ended");
}
