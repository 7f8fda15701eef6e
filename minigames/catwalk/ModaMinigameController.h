// A catwalk show: remember an outfit, dress the model, and shine on the catwalk.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "minigames/catwalk/EModaMinigameState.h"
#include "minigames/catwalk/ModaMinigameData.h"
#include "world/places/PlaceEvent.h"

class AvatarData;
class GenerateReferenceModel;
class ModaMinigamePasarela2;
class ModaPlayerView;
class PlayerSoundManager;
class RandomVideoCreator;
class UIModaMiniGameHeader;
class UIModaMiniGameModelResult;
class UIModaMiniGameMoodBoard;
class UIModaMiniGameQTE;
class UIModaMiniGameResult;
class UIModaMiniGameRoundResult;
class UIModaMiniGameTutorial;
class UIModaMiniGameWearing;
class VideoMakerModa;
class VidstarController;
enum class ClothType : int;
namespace DAO {
struct Moda_catwalk_data;
struct Moda_minigame_qte;
}  // namespace DAO

class ModaMinigameController : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    struct TipoSimplificado {  // the kinds of clothes that count here
        static constexpr std::int64_t none = -1, hat = 0, hair = 1, jacket = 2, dress = 3, shirt = 4,
                                      pants = 5, shoes = 6;
        static std::int64_t convierte(ClothType type);
    };
    static constexpr int QTEsByRound = 3;
    static constexpr float roundCountDownTime = 2.99f;  // seconds

    static inline platform::Ref<ModaMinigameController> instance;
    static inline DAO::Moda_catwalk_data* m_catwalkData = nullptr;  // the show that is played
    static void SetCatwalkData(const DAO::Event& event);

    platform::Routine cSetup() override;
    void Update() override;
    void Init();

    // ---- From step to step.
    void ProcessState();
    void continueButton_click();
    void StartRound();
    void StartMoodboard();
    void StartWearing();
    void StartRoundResults();
    void StartResults();
    void startGameResult();
    void startRoundInfo();
    void GoToPasarela();
    void GoToCamerino();
    void nextRound();
    void EndGame();

    ModaMinigameData::RoundData* getCurentRoundData();
    AvatarData* getAvatarData() const;
    std::shared_ptr<platform::Picture> getPasarelaSprite() const;
    std::vector<const DAO::Cloth_item*> GetAlternateCloths(ClothType tipo) const;

    // ---- Quick tests on the catwalk.
    void PasarelaReadyForQTE();
    void LaunchNextQTE(int num);
    void CheckQTEResult(EQTEResult res);
    platform::Routine startSlowMotion();
    platform::Routine stopSlowMotion();
    void pasarelaShowResult();
    void incScore(std::int64_t sc, bool cloths, bool isQte, std::int64_t tipo, std::int64_t seconds_left);

    float startMoodboardTime = 0, startWearingTime = 0;
    std::unique_ptr<ModaMinigameData> data;
    EModaMinigameState currentState = EModaMinigameState::RoundInfo;
    int currentRound = 0;
    platform::Ref<UIModaMiniGameHeader> _ui_header;
    platform::Ref<UIModaMiniGameTutorial> _ui_round_info;
    platform::Ref<UIModaMiniGameMoodBoard> _ui_moodboard;
    platform::Ref<UIModaMiniGameWearing> _ui_wearing;
    platform::Ref<UIModaMiniGameQTE> qte;
    platform::Ref<UIModaMiniGameRoundResult> _ui_result;
    platform::Ref<UIModaMiniGameModelResult> _ui_model_result;
    platform::Ref<UIModaMiniGameResult> _ui_moda_game_result;
    platform::Ref<GenerateReferenceModel> modelGen;
    Node model_spawn_point_camerino, camerino_camera;
    platform::Ref<ModaMinigamePasarela2> pasarela;
    std::vector<Node> camerino_lights;
    int secondsLeft = 0, oldsecondleft = 99999;
    const DAO::Moda_minigame_qte* qtedata = nullptr;
    platform::Ref<VidstarController> vidstarController;
    DAO::Vidstar* model = nullptr;
    platform::Ref<ModaPlayerView> modelView;
    platform::Ref<PlayerSoundManager> sound;
    int currentQTEStep = 0, currentQTEScore = 0;
    std::vector<EQTEResult> scoresQTE;
    std::string hairColor;
    std::shared_ptr<VideoMakerModa> _videoMakerModa;
    std::shared_ptr<RandomVideoCreator> _randomVideo;
    bool haAcertadoTodo = false;
};
