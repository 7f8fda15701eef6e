// Where on a body something is worn. Everybody's look has one piece of each.
#pragma once
#include "platform/core/Enum.h"

ENUM(ClothType, int, torso, shoes, mouth, legs, head, hair, eyes, eyebrows, skin, headset, beard, piercing,
     glasses, hat, neck, dress, jacket)
