// How much of the model the photo of an outfit shows. Rows of Moda_set hold it.
#pragma once
#include "platform/core/Enum.h"

ENUM(ModaPhotoPlane, int, Full, Top, Bottom)
