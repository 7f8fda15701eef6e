// Counts what is drawn.
#pragma once

namespace platform::DrawnCounts {

void Count(int triangles);  // one call
void Begin();
int Calls();
int Triangles();

}  // namespace platform::DrawnCounts
