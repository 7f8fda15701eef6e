// A prepared game has the tutorial and all lessons behind it, unless it says
//     tutorial=1        the main tutorial from its start; 2, 3...: from that stage on
//     lesson=Trabajar   that lesson begins; a member of PostTutorial
#pragma once

class Engine;

void PutTutorialsBehind(Engine& engine);  // before InitEngine
