#include "platform/play/MainLoop.h"
#include "services/startup/Services.h"
#include "tools/scenes/CloseAndContinue.h"
#include "tools/scenes/PreparedGame.h"

int main(int argc, char** argv) {
    return platform::RunGame({.product = "Home On Air",
                              .company = "Harbor Light",
                              .version = GAME_VERSION,
                              .firstScene = "start",
                              .icon = "ui/window_icon",
                              .prepare = MakeServices,
                              .prepareGame = PreparedGame::Prepare,
                              .reloadGame = CloseAndContinue},
                             argc, argv);
}
