// A fashion show, from behind: remember an outfit, dress the model, and shine on the catwalk.
//     the card that explains it -> for each model: count-in, mood board, dressing, catwalk -> results -> home
// The catwalk is a scene of its own, added to the dressing room. A show that is saved in the middle begins
// again.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "data/OfThisGame.h"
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
    struct TipoSimplificado {  // the kinds of clothes that count here
        static constexpr std::int64_t none = -1, hat = 0, hair = 1, jacket = 2, dress = 3, shirt = 4,
                                      pants = 5, shoes = 6;
        static std::int64_t convierte(ClothType type);
    };
    static constexpr int QTEsByRound = 3;
    static constexpr float roundCountDownTime = 2.99f;  // seconds

    static inline platform::Ref<ModaMinigameController> instance;
    static DAO::OfThisGame<DAO::Link<DAO::Moda_catwalk_data>> m_catwalkData;  // the show that is played
    static void SetCatwalkData(const DAO::Event& event);

    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override;
    void OnEnable() override;
    void Update() override;
    void OnDestroy() override;

    // ---- From step to step.
    void continueButton_click();
    void startGameResult();
    void GoToPasarela();
    void GoToCamerino();
    void EndGame();
    static void Pause();  // the panels ask for it, too: only the top one hears Escape

    ModaMinigameData::RoundData* getCurentRoundData();  // none after the last one
    const std::shared_ptr<AvatarData>& getAvatarData() const;
    std::shared_ptr<platform::Picture> getPasarelaSprite() const;
    std::vector<const DAO::Cloth_item*> GetAlternateCloths(ClothType tipo);
    static const DAO::Moda_catwalk_data& Catwalk();
    static bool IsShowOn() { return instance && !instance->isAllTold; }

    // ---- Quick tests on the catwalk.
    void LaunchNextQTE(int num);
    void pasarelaShowResult();
    void incScore(std::int64_t sc, bool cloths, bool isQte, std::int64_t tipo, std::int64_t seconds_left);

    std::unique_ptr<ModaMinigameData> data;
    EModaMinigameState currentState = EModaMinigameState::RoundInfo;
    int currentRound = 0;
    int secondsLeft = 0;
    std::string hairColor;  // of the outfit to remember
    bool haAcertadoTodo = false;
    bool isAllTold = false;                         // by the result, which has come to rest: news may come
    platform::Ref<ModaMinigamePasarela2> pasarela;  // enters itself

    // ---- Set by its scene.
    platform::Ref<UIModaMiniGameHeader> _ui_header;
    platform::Ref<UIModaMiniGameTutorial> _ui_round_info;
    platform::Ref<UIModaMiniGameMoodBoard> _ui_moodboard;
    platform::Ref<UIModaMiniGameWearing> _ui_wearing;
    platform::Ref<UIModaMiniGameQTE> qte;
    platform::Ref<UIModaMiniGameRoundResult> _ui_result;
    platform::Ref<UIModaMiniGameModelResult> _ui_model_result;
    platform::Ref<UIModaMiniGameResult> _ui_moda_game_result;
    platform::Ref<GenerateReferenceModel> modelGen;
    platform::Ref<ModaPlayerView> modelView;
    platform::Ref<PlayerSoundManager> sound;
    Node model_spawn_point_camerino, camerino_camera;
    std::vector<Node> camerino_lights;

protected:
    bool CountsAtItsEnd() const override { return true; }
    bool IsHere(const DAO::Vidstar& somebody) const override;

private:
    void PrepareRounds();
    void StartRecording();
    void Init();
    void CallOff();
    void SetState(EModaMinigameState state);
    void ProcessState();
    void CountIn();
    void ShowMoodBoard();
    void Dress();
    void ShowDressingRoom(bool shown);
    void CheckQTEResult(EQTEResult res);
    void AddClip(EQTEResult res);
    void PasarelaReadyForQTE();
    void nextRound();
    void TakeEarnings();
    void ChangePace(platform::Routine pace);

    double phaseBegan_ = 0;  // of the mood board or the dressing
    int oldsecondleft = -1;
    DAO::Link<const DAO::Moda_minigame_qte> qtedata;
    platform::Ref<VidstarController> vidstarController;
    int currentQTEStep = 0, currentQTEScore = 0;
    std::vector<EQTEResult> scoresQTE;
    std::shared_ptr<VideoMakerModa> _videoMakerModa;
    std::shared_ptr<RandomVideoCreator> _randomVideo;
    platform::Routines::Id pace_ = 0;
};
