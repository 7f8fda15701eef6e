#include "minigames/concert/MiniJuego.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniJuego, bolaTemplate, spawner, pulsador, estadoCombo, canvasTutorial, cam, uiTopObject,
          uiCenterObject, uiBottomObject, barraDeTiempo, feedbackTextAnim, feedbackCircleAnim,
          animaIntroController, cancionNarrativa)

void MiniJuego::Awake() {
    UNBUILT;
}
void MiniJuego::OnEnable() {
    UNBUILT;
}
void MiniJuego::Start() {
    UNBUILT;
}
void MiniJuego::OnDisable() {
    UNBUILT;
}
void MiniJuego::InicializarDatosDelConcierto() {
    UNBUILT;
}
void MiniJuego::SkipTutorial() {
    UNBUILT;
}
void MiniJuego::cuentaAtrasStarted() {
    UNBUILT;
}
void MiniJuego::Inicializar() {
    UNBUILT;
}
void MiniJuego::HideClipMaker() {
    UNBUILT;
}
void MiniJuego::ShowPopupHomo(const std::string&, const std::string&, std::function<void()>) {
    UNBUILT;
}
platform::Routine MiniJuego::GameOver() {
    return UNBUILT;
}
void MiniJuego::CrearNotas() {
    UNBUILT;
}
void MiniJuego::CrearCombos(bool) {
    UNBUILT;
}
void MiniJuego::ReinitCombos() {
    UNBUILT;
}
float MiniJuego::GetSongTime() const {
    return UNBUILT;
}
float MiniJuego::GetTotalTime() const {
    return UNBUILT;
}
void MiniJuego::CheckPrecision(int, bool) {
    UNBUILT;
}
void MiniJuego::EnviarPulsacion(int, bool) {
    UNBUILT;
}
void MiniJuego::OnNavigate(float, float, float, float) {
    UNBUILT;
}
void MiniJuego::OnActionDown() {
    UNBUILT;
}
void MiniJuego::OnActionUp() {
    UNBUILT;
}
bool MiniJuego::CheckPulsacionMando(bool, bool, int) {
    return UNBUILT;
}
void MiniJuego::RemoveBolas() {
    UNBUILT;
}
void MiniJuego::Eliminar(Node, float) {
    UNBUILT;
}
void MiniJuego::BolaPerdida() {
    UNBUILT;
}
void MiniJuego::CambiarEstado(Estados) {
    UNBUILT;
}
void MiniJuego::ComboAnimation(int) {
    UNBUILT;
}
void MiniJuego::EstadoCombo(int) {
    UNBUILT;
}
void MiniJuego::initScore() {
    UNBUILT;
}
std::int64_t MiniJuego::AddAciertos(int, int) const {
    return UNBUILT;
}
void MiniJuego::CheckPuntuacion(int) {
    UNBUILT;
}
