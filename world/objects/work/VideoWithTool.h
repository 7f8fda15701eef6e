// Videos that begin at an instrument or a kitchen tool: one shows how to use it.
#pragma once
#include <memory>

class TObject;
class VideoMaker;

namespace VideoWithTool {

void DropVideoInWork();  // of the selected Vidstar: the new one takes its place
void Record(std::shared_ptr<VideoMaker> video, TObject& tool);

}  // namespace VideoWithTool
