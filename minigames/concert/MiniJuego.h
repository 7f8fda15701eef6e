// The rhythm game of concerts: notes travel to a marker, and one presses in time. Its flow is in
// MiniJuego.cpp, the track in MiniJuegoTrack.cpp, who presses how well in MiniJuegoJudgement.cpp, the points
// in MiniJuegoScore.cpp.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "minigames/concert/BolaData.h"
#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class AudioCore2;
class ClipMaker;
class Concierto;
class PlayerSoundManager;
class RandomVideoCreator;
class VideoMakerMusic;
class bola;

class MiniJuego : public platform::Component {
public:
    ENUM_IN_CLASS(Estados, int, normal, combo)
    using BolaData = ::BolaData;

    static inline platform::Ref<MiniJuego> instance;

    void Awake() override;
    void OnEnable() override;
    void Start() override;
    void OnDisable() override;

    // ---- From the tutorial card to the result.
    void InicializarDatosDelConcierto();
    void SkipTutorial();
    void cuentaAtrasStarted();  // called by the countdown's animation
    void Inicializar();         // and at its end
    void HideClipMaker();
    void ShowPopupHomo(const std::string& title, const std::string& text, std::function<void()> callback);
    platform::Routine GameOver();

    // ---- The track.
    void CrearNotas();
    void CrearCombos(bool recalc);
    void ReinitCombos();
    float GetSongTime() const;
    float GetTotalTime() const;

    // ---- Presses and releases. `code` as in bola::Direccion.
    void CheckPrecision(int code, bool isRelease);
    void EnviarPulsacion(int code, bool isRelease);
    void OnNavigate(float up, float down, float left, float right);
    void OnActionDown();
    void OnActionUp();
    bool CheckPulsacionMando(bool now, bool last, int code);
    void RemoveBolas();
    void Eliminar(Node object, float delay);
    void BolaPerdida();
    void CambiarEstado(Estados state);
    void ComboAnimation(int level);
    void EstadoCombo(int shown);

    // ---- Points.
    void initScore();
    std::int64_t AddAciertos(int streak, int grade) const;
    void CheckPuntuacion(int grade);  // 0 missed, 1 bad, 2 regular, 3 good, 4 perfect

    std::string cancionNarrativa = "blues_1";  // of the first concert
    int dificultad = 0;                        // to 2
    platform::Ref<AudioCore2> audioCore;
    platform::Ref<Concierto> concertDats;
    bool juegoIniciado = false;
    bool anyButtonDown = false, iniciarPopUp = false;

    Node bolaTemplate, spawner, pulsador;
    std::vector<Node> estadoCombo;
    std::vector<platform::Ref<bola>> bolas;  // still to come, the next one first
    std::vector<BolaData> triggersList;
    int sostenidosNum = 0, cantidadDeBolasMaximas = 120;
    float distancePerSec = 100;
    bool esBolaPulsada = false;
    platform::Ref<bola> objTemporal;  // the held note
    float tiempoEnDestruirItem = 0.1f;

    Estados estadoActual = Estados::normal;
    int estadoDelCombo = 1, multiplicadorPorCombo = 1;
    int multiplicadorComboX2 = 2, multiplicadorComboX3 = 3, multiplicadorComboX4 = 4;
    int aciertosSeguidos = 0, aciertosAnterior = 0;
    int perfect = 0, good = 0, regular = 0, bad = 0, miss = 0;
    float dead = 0.3f;
    bool was_u = false, was_d = false, was_l = false, was_r = false;

    int totalCadena = 0;
    int puntuacionMaxNotas = 6750000, puntuacionMaxChain = 3249999, maxScore = 9999999;
    int scoreBase = 0, scorePlus = 0;
    std::int64_t cResult = 0;
    int puntosTotales = 0;
    int chainMax = 0, chain = 0;  // the chain now, and the longest
    int contadorAciertosFallos = 0, contadorCalidadConcierto = 0, calidadDelConcierto = 2;

    Node canvasTutorial, cam, uiTopObject, uiCenterObject, uiBottomObject, barraDeTiempo;
    Node puntosTxt, aciertosSeguidosTxt;
    platform::Ref<platform::Animator> feedbackTextAnim, feedbackCircleAnim, animaIntroController;
    platform::Ref<ClipMaker> clipMaker;
    platform::Ref<PlayerSoundManager> soundConcert;
    Character stateManager;
    std::shared_ptr<VideoMakerMusic> videoMaker;
    std::shared_ptr<RandomVideoCreator> randomVideoCreator;
    float gameOverTime = 1;  // seconds

private:
    platform::Subscription anyButton_;
};
