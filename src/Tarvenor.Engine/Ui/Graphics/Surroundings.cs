namespace Tarvenor.Engine;

/// What the objects above a graphic or a canvas do to it: the nearest clipping rectangle, how many shapes mask it, and how far groups fade it.
readonly record struct Surroundings(RectMask? Clip, int Masks, float Alpha);
