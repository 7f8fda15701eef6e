// The goals that the story line sets. `objetivos` of Engine.
#pragma once

class ObjetivosNarrativa {};
