#include "minigames/catwalk/ModaMinigameController.h"

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "data/tables/Moda_minigame_qte.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "minigames/PauseWhileAway.h"
#include "minigames/catwalk/ModaMinigamePasarela2.h"
#include "minigames/catwalk/ModaPlayerView.h"
#include "minigames/catwalk/SlowMotion.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/stories/EveningPay.h"
#include "simulation/video/cards/RandomVideoCreator.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/studio/GenerateReferenceModel.h"
#include "simulation/video/studio/VideoClipsCameras.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/fashion/catwalk/UIModaMiniGameHeader.h"
#include "ui/fashion/catwalk/UIModaMiniGameMoodBoard.h"
#include "ui/fashion/catwalk/UIModaMiniGameQTE.h"
#include "ui/fashion/catwalk/UIModaMiniGameQTEPress.h"
#include "ui/fashion/catwalk/UIModaMiniGameTutorial.h"
#include "ui/fashion/catwalk/UIModaMiniGameWearing.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameModelResult.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameResult.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResult.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;
using enum EModaMinigameState;
using DAO::DAOExcel;

COMPONENT_FROM(ModaMinigameController, PlaceEvent, _ui_header, _ui_round_info, _ui_moodboard, _ui_wearing,
               qte, _ui_result, _ui_model_result, _ui_moda_game_result, modelGen, modelView, sound,
               model_spawn_point_camerino, camerino_camera, camerino_lights)

DAO::OfThisGame<DAO::Link<DAO::Moda_catwalk_data>> ModaMinigameController::m_catwalkData;

static int NumberOf(Escenario hall) {
    return int(hall) - int(Escenario::Pasarela1) + 1;
}

std::int64_t ModaMinigameController::TipoSimplificado::convierte(ClothType type) {
    switch (type) {
        case ClothType::torso:
            return shirt;
        case ClothType::shoes:
            return shoes;
        case ClothType::legs:
            return pants;
        case ClothType::hair:
            return hair;
        case ClothType::hat:
            return hat;
        case ClothType::dress:
            return dress;
        case ClothType::jacket:
            return jacket;
        default:
            return none;
    }
}

void ModaMinigameController::SetCatwalkData(const DAO::Event& event) {
    *m_catwalkData = ModaCatwalkDAO::GetCatwalkData(event);
}

const DAO::Moda_catwalk_data& ModaMinigameController::Catwalk() {
    return **m_catwalkData;
}

std::optional<float> ModaMinigameController::SecondsPerDay() const {
    return Engine::seconds_per_day_pasarela;
}

// ---- Setting up.

Routine ModaMinigameController::cSetup() {
    co_await PlaceEvent::cSetup();
    if (!*m_catwalkData || !ModaCatwalkDAO::GetShow(Catwalk())) co_return CallOff();
    if (!data) PrepareRounds();
    currentRound = 0;
    Ui::ShowHud(false);
    Loader::LoadSceneAdditive(Join("Moda_Desfile_0", NumberOf(data->GetCatwalkScene())));
    if (Catwalk().Record_video == "True")
        StartRecording();
    else
        LogInfo("No recording video :: RecordVideo = \"", Catwalk().Record_video, "\"");
    Init();
}

void ModaMinigameController::PrepareRounds() {
    DAO::Moda_catwalk_data& show = **m_catwalkData;
    data = std::make_unique<ModaMinigameData>();
    data->company = ModaCatwalkDAO::GetCompany(show);
    data->brand = ModaCatwalkDAO::GetBrand(show);
    data->show_config = ModaCatwalkDAO::GetShow(show);
    data->difficulty = int(ModaCatwalkDAO::Parse(show.Difficulty));
    show.Score = 0;
    const std::vector<ModaStyle> styles = ModaCatwalkDAO::GetAvailableStyles(show);
    std::vector<const DAO::Cloth_color*> colors = ModaCatwalkDAO::GetAvailableColors();
    const auto many = std::min(colors.size(), std::size_t(data->show_config->Num_colors));
    for (std::int64_t i = 0; i < data->show_config->Models; ++i) {
        ModaMinigameData::RoundData& round = data->roundData.emplace_back();
        round.estilo = styles[Random::Shared().Index(styles.size())];
        round.temporada = ModaLibraryDAO::GetSeason();
        Extensions::Shuffle(colors);
        for (std::size_t k = 0; k < many; ++k) round.colors.push_back(colors[k]->Name);
    }
}

void ModaMinigameController::StartRecording() {
    _videoMakerModa = std::make_shared<VideoMakerModa>(VideoType::ModaShow, ChannelDAO::getChannel()->Id,
                                                       Engine::Get()->vidstar->GetID());
    _randomVideo = RandomVideoCreator::Record(_videoMakerModa);
    _videoMakerModa->data->Title = LocaleManager::getLiteral("_ui_moda_minigame_results_tittle");
}

void ModaMinigameController::Init() {
    instance = this;
    people.clear();
    Ui::HideLoading();
    SetState(RoundInfo);
}

// Called if there is no show or no model. The player goes home, and gets back what was paid for the show,
// but not what was paid for a ticket.
void ModaMinigameController::CallOff() {
    currentState = RoundResult;  // in this state, Update does nothing
    Ui::HideLoading();
    CountAsDone({.money = *m_catwalkData ? float(Catwalk().Price_paid) : 0});
    Ui::ShowAlertPopup(LocaleManager::getLiteral("catwalk_called_off"),
                       [self = Ref(this)](bool) { self->EndGame(); });
    if (!Ui::Exists()) EndGame();
}

void ModaMinigameController::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnStart, [this] {
        if (data) Pause();
    });
}

void ModaMinigameController::Pause() {
    if (!Ui::IsPauseActive()) UIController::instance->ShowPause();
}

void ModaMinigameController::OnDestroy() {
    if (pace_) Time::SetScale(1);
}

// ---- The steps of a show.

void ModaMinigameController::SetState(EModaMinigameState state) {
    currentState = state;
    ProcessState();
}

void ModaMinigameController::continueButton_click() {
    switch (currentState) {
        case RoundInfo:
            return SetState(RoundCountDown);
        case RoundCountDown:
            return SetState(MoodBoard);
        case MoodBoard:
            return SetState(Wearing);
        case Result:
            return SetState(GameResult);
        default:
            return;
    }
}

void ModaMinigameController::startGameResult() {
    if (currentState == Result) SetState(GameResult);
}

void ModaMinigameController::ProcessState() {
    const bool isOnStage =
        currentState == RoundCountDown || currentState == MoodBoard || currentState == Wearing;
    Show(_ui_round_info, currentState == RoundInfo);
    Show(_ui_header, isOnStage);
    Show(_ui_moodboard, false);
    Show(_ui_wearing, currentState == Wearing);
    Show(_ui_model_result, false);
    Show(_ui_result, currentState == Result);
    Show(_ui_moda_game_result, currentState == GameResult);
    phaseBegan_ = Time::Now();
    oldsecondleft = -1;
    switch (currentState) {
        case RoundCountDown:
            return CountIn();
        case MoodBoard:
            return ShowMoodBoard();
        case Wearing:
            return Dress();
        case Result:
            TakeEarnings();
            return _ui_result->Init();
        case GameResult:
            return _ui_moda_game_result->Init();
        default:
            return;
    }
}

void ModaMinigameController::CountIn() {
    Show(modelView, false);
    _ui_header->Init(getCurentRoundData());
    _ui_header->setTimer(int(data->show_config->Pre_timer));
    _ui_header->StartCountDown(roundCountDownTime);
    SoundManager::setCurrentMusic(Join("moda_catwalk_0", NumberOf(data->GetCatwalkScene())));
    CallLater(roundCountDownTime, [this] {
        if (currentState == RoundCountDown) continueButton_click();
    });
}

// True if a model with the same name already takes part in the show.
bool ModaMinigameController::IsHere(const DAO::Vidstar& somebody) const {
    return data &&
           std::ranges::any_of(data->roundData, [&somebody](const ModaMinigameData::RoundData& round) {
               return round.modelName == somebody.Name;
           });
}

// Chooses the next model, and shows their photo on the mood board. Only a copy of the model's avatar is
// dressed, because all models keep their own clothes.
void ModaMinigameController::ShowMoodBoard() {
    const Guest who = GetRandomVidstar();
    vidstarController = who ? VidstarDAO::GetVidstarController(who->Id) : nullptr;
    if (!vidstarController) return CallOff();
    ModaMinigameData::RoundData& round = *getCurentRoundData();
    modelView->avatar = std::make_shared<AvatarData>(vidstarController->avatar->GetCopy());
    modelView->avatar->Undress();
    round.avatar_pieces = Game::instance->GetNewAvatarFromStyleSeason(*modelView->avatar, round.estilo,
                                                                      round.temporada, round.colors);
    round.modelName = vidstarController->name();
    _ui_header->Init(&round);
    const auto show = [this, forRound = currentRound](std::shared_ptr<Picture> photo) {
        if (currentState != MoodBoard || currentRound != forRound) return;
        getCurentRoundData()->modelImageSprite = std::move(photo);
        Show(_ui_moodboard, true);
        _ui_moodboard->Init(*getCurentRoundData());
        phaseBegan_ = Time::Now();
    };
    modelGen->GetPhoto(vidstarController.Get(), modelView->avatar, show, "anim_dressing_idle");
}

void ModaMinigameController::Dress() {
    _ui_wearing->Init(*getCurentRoundData());
    modelView->NavmeshAgent->SetEnabled(false);
    modelView->GetObject().SetPosition(model_spawn_point_camerino->GetPosition());
    modelView->GetObject().SetTurn(model_spawn_point_camerino->GetTurn());
    Show(modelView, true);
    modelView->Init3D();
}

// Counts down the time for looking at the mood board, or for dressing the model.
void ModaMinigameController::Update() {
    if (currentState == RoundCountDown || currentState == MoodBoard || currentState == Wearing ||
        currentState == Pasarela)
        PauseWhileAway::Update();
    if (currentState != MoodBoard && currentState != Wearing) return;
    const DAO::Moda_minigame_shows& show = *data->show_config;
    const bool isLooking = currentState == MoodBoard;
    const auto given = double(isLooking ? show.Pre_timer : show.Timer);
    secondsLeft = int(phaseBegan_ + given + 1 - Time::Now());
    if (secondsLeft == std::exchange(oldsecondleft, secondsLeft)) return;
    _ui_header->setTimer(secondsLeft);
    if (isLooking) _ui_moodboard->setTime(secondsLeft);
    if (secondsLeft > 0) return;
    if (isLooking)
        continueButton_click();
    else
        CallLater(1, [this] { GoToPasarela(); });
}

void ModaMinigameController::EndGame() {
    GoHome();
}

// ---- Data for the panels.

ModaMinigameData::RoundData* ModaMinigameController::getCurentRoundData() {
    return data && std::size_t(currentRound) < data->roundData.size()
               ? &data->roundData[std::size_t(currentRound)]
               : nullptr;
}

const std::shared_ptr<AvatarData>& ModaMinigameController::getAvatarData() const {
    return modelView->getAvatarData();
}

std::shared_ptr<Picture> ModaMinigameController::getPasarelaSprite() const {
    return Picture::Load(Join("GUI2.0/Moda/Minigame/icon_pasarela_0", NumberOf(data->GetCatwalkScene())));
}

std::vector<const DAO::Cloth_item*> ModaMinigameController::GetAlternateCloths(ClothType tipo) {
    const ModaMinigameData::RoundData& round = *getCurentRoundData();
    return ClothDAO::GetSomeCloth(tipo, round.estilo, round.temporada, round.colors,
                                  int(getAvatarData()->sex), 4);
}

void ModaMinigameController::incScore(std::int64_t sc, bool cloths, bool isQte, std::int64_t tipo,
                                      std::int64_t seconds_left) {
    data->IncScore(sc, cloths, isQte, tipo, seconds_left);
    (*m_catwalkData)->Score = data->totalScore;
    _ui_header->setScore();
}

// ---- From the dressing room to the catwalk, and back.

void ModaMinigameController::ShowDressingRoom(bool shown) {
    Show(camerino_camera, shown);
    for (const Node& light : camerino_lights) Show(light, shown);
}

// Called when the last garment is chosen and when the time is up; only the first call counts.
void ModaMinigameController::GoToPasarela() {
    if (currentState != Wearing) return;
    currentState = Pasarela;
    Show(_ui_wearing, false);
    modelView->NavmeshAgent->SetEnabled(true);
    ShowDressingRoom(false);
    PasarelaReadyForQTE();
    pasarela->EnablePasarela(modelView, sound);
}

void ModaMinigameController::PasarelaReadyForQTE() {
    std::vector<const DAO::Moda_minigame_qte*> rings;
    for (const DAO::Moda_minigame_qte* row : DAOExcel::Moda_minigame_qte->fill())
        if (row->Type == data->show_config->Qte_type) rings.push_back(row);
    qtedata = rings.empty() ? DAOExcel::Moda_minigame_qte->getByid(1)
                            : DAO::Link(rings[Random::Shared().Index(rings.size())]);
    currentQTEScore = 0;
    scoresQTE.clear();
}

void ModaMinigameController::GoToCamerino() {
    if (currentState != Pasarela) return;
    ChangePace({});
    Time::SetScale(1);
    ShowDressingRoom(true);
    pasarela->DisablePasarela();
    nextRound();
}

void ModaMinigameController::nextRound() {
    ++currentRound;
    SetState(getCurentRoundData() ? RoundCountDown : Result);
}

static ModaMinigameData::Opinion TellOfShow(CompanyDAO::CompanyAction action, std::int64_t company) {
    CompanyDAO::UnlockCompany(company);
    const auto row = CompanyDAO::getUnlockedCompanyById(company);
    const ModaMinigameData::Opinion opinion{.before = row ? float(row->Affinity) : 0,
                                            .change = CompanyDAO::GetCompanyActionEffect(action, company)};
    CompanyDAO::SetCompanyAction(action, company);
    return opinion;
}

void ModaMinigameController::TakeEarnings() {
    const DAO::Moda_minigame_shows& show = *data->show_config;
    const int score = ModaCatwalkDAO::GetScorePercentage(&Catwalk());
    // Subtract the part of the show's price that the player hasn't paid yet.
    const std::int64_t paid = Catwalk().Price_paid, cost = std::max<std::int64_t>(show.Price, paid);
    ModaMinigameData::Earnings& earnings = data->earnings;
    earnings.subscribers = ModaCatwalkDAO::GetRewardSubs(show, score);
    earnings.income = ModaCatwalkDAO::GetRewardCash(show, score);
    earnings.expenses = cost + evento->Cost;  // shown with the ticket, which was paid earlier
    CountAsDone({.money = float(earnings.income - cost + paid), .subscribers = earnings.subscribers});
    if (ModaCatwalkDAO::GetRank(score) == 0 && show.Show == "moda_show_03")
        Logros::Unlock(LogroID::ACH_FASHION_SHOW);

    // After the show, its company likes the player more, and the company's rival likes the player less.
    using Action = CompanyDAO::CompanyAction;
    if (!data->company) return;
    earnings.brand = TellOfShow(Action::MinigameModa, data->company->Id);
    if (const std::int64_t rival = data->company->Id_competency; rival > 0)
        earnings.rival = TellOfShow(Action::CompetencyMinigameModa, rival);
}

void ModaMinigameController::ChangePace(Routine pace) {
    if (pace_) StopRoutine(pace_);
    pace_ = pace.IsDone() ? 0 : StartRoutine(std::move(pace));
}

void ModaMinigameController::LaunchNextQTE(int num) {
    currentQTEStep = num;
    ChangePace(SlowMotion::Begin());
    const auto& balance = *DAOExcel::Moda_minigame_game_balance;
    const std::string& size = num == 0   ? qtedata->Button_1_size
                              : num == 1 ? qtedata->Button_2_size
                                         : qtedata->Button_3_size;
    const std::int64_t zone = size == "large"    ? balance.moda_qte_large->Value
                              : size == "medium" ? balance.moda_qte_medium->Value
                              : size == "small"  ? balance.moda_qte_small->Value
                                                 : 0;
    qte->NewQTE().StartQTE(float(balance.moda_outer_circle_size->Value),
                           float(balance.moda_inner_circle_size->Value), float(zone), 0,
                           float(balance.moda_outer_circle_speed->Value),
                           [this](EQTEResult result) { CheckQTEResult(result); });
}

void ModaMinigameController::CheckQTEResult(EQTEResult res) {
    if (res == EQTEResult::Success) {
        ++currentQTEScore;
        incScore(DAOExcel::Moda_minigame_game_balance->points_per_qte->Value, false, true,
                 TipoSimplificado::none, 0);
    }
    scoresQTE.push_back(res);
    ChangePace(SlowMotion::End());
    if (_videoMakerModa) AddClip(res);
    if (currentQTEStep == QTEsByRound - 1)
        CallLater(1, [this] {
            if (currentState == Pasarela) pasarela->finishPose(currentQTEScore);
        });
}

void ModaMinigameController::AddClip(EQTEResult res) {
    auto* const cameras = World::Get().FindComponent<VideoClipsCameras>();
    if (!cameras)
        return LogWarning("Video is trying to record this catwalk but no videoclips controller can be found");
    const int points =
        res == EQTEResult::Success ? int(DAOExcel::Moda_minigame_game_balance->points_per_qte->Value) : 0;
    cameras->MakeNewClip([self = Ref(this), points](std::shared_ptr<Picture> picture) {
        if (!self) return;
        self->_randomVideo->AddNewRandomClipModa(points, std::move(picture));
        if (self->currentQTEStep < QTEsByRound - 1) return;
        if (self->_videoMakerModa->clips.empty())
            Engine::Get()->pendingWorkingVideoMaker = nullptr;
        else
            self->_videoMakerModa->data->Live_interest =
                float(ModaCatwalkDAO::GetScorePercentage(&self->Catwalk()));
    });
}

void ModaMinigameController::pasarelaShowResult() {
    if (currentState != Pasarela) return;
    _ui_model_result->Init(scoresQTE);
    Show(_ui_model_result, true);
}
