#include "simulation/video/studio/CaratulaGenerator.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CaratulaGenerator)

CaratulaGenerator& CaratulaGenerator::Instance() {
    UNBUILT;
    static CaratulaGenerator none;
    return none;
}
void CaratulaGenerator::GetCaratulaForGame(const DAO::Gaming_game& game, OnGetCaratulaCompleted callback,
                                           bool persist) {
    UNBUILT;
}
void CaratulaGenerator::GetCaratulaForSong(const DAO::Music_song* song, OnGetCaratulaCompleted callback,
                                           bool persist) {
    UNBUILT;
}
void CaratulaGenerator::GetCaratulaForReceta(const DAO::Cocina_receta& receta,
                                             OnGetCaratulaCompleted callback, bool persist) {
    UNBUILT;
}
void CaratulaGenerator::GetCaratulaForSet(const DAO::Moda_set* moda, OnGetCaratulaCompleted callback,
                                          bool persist) {
    UNBUILT;
}
void CaratulaGenerator::SetCaratulaTitle(const std::string& title) {
    UNBUILT;
}
void CaratulaGenerator::CheckChannelTextFont() {
    UNBUILT;
}
void CaratulaGenerator::Awake() {
    UNBUILT;
}
