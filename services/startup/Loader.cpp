#include "services/startup/Loader.h"

#include "platform/core/Unbuilt.h"

Loader::Escenario Loader::ActualScene{};
bool Loader::HouseChangePending{};
platform::Event<> Loader::eventLoadScene;

void Loader::LoadScene(std::string_view level) {
    UNBUILT;
}
void Loader::LoadRoom() {
    UNBUILT;
}
void Loader::LoadSceneDescarga() {
    UNBUILT;
}
void Loader::LoadSceneAdditive(std::string_view sceneName) {
    UNBUILT;
}
void Loader::UpdateActualScene(std::string_view name) {
    UNBUILT;
}
bool Loader::IsInHouse() {
    return UNBUILT;
}
void Loader::Reset() {
    UNBUILT;
}
void Loader::PlayerReachedNewHouse() {
    UNBUILT;
}
