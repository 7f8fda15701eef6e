// How much of the picture lies under the HUD and the news: 0 to 1.
#pragma once

float HudShare();
