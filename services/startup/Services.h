// What is there in every scene, from the first to the last: messages, input, sound, saves, reports.
#pragma once

void MakeServices();
