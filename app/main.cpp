#include "platform/play/MainLoop.h"

int main(int argc, char** argv) {
    return platform::RunGame({.product = "Home On Air",
                              .company = "Harbor Light",
                              .version = GAME_VERSION,
                              .firstScene = "first_room"},
                             argc, argv);
}
