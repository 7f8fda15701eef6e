// Decides where the next step of a video is done, and in which state: at the computer, a console, an
// instrument, the stove, or just where one stands. Each gives false if the character was not sent.
#pragma once

class PlayerStateManager;
class VideoMaker;

class PlayerCreateVideoHelper {
public:
    static bool GoAngry(PlayerStateManager& character);  // something is missing
    static bool GoThink(PlayerStateManager& character);
    static bool GoCommnet(PlayerStateManager& character);  // to answer comments
    static bool GoEdit(PlayerStateManager& character);
    static bool CanEdit(PlayerStateManager& character, const VideoMaker& video);  // there is a desk for it
    static bool GoRecord(PlayerStateManager& character);
    static bool GoRecordGaming(PlayerStateManager& character, bool automatic);
    static bool GoRecordMusic(PlayerStateManager& character, bool automatic);
    static bool GoRecordCocina(PlayerStateManager& character, bool automatic);
    static bool GoRecordModa(PlayerStateManager& character, bool automatic);
};
