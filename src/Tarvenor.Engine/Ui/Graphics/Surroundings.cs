namespace Tarvenor.Engine;

/// <summary>The effects of the objects above a graphic or canvas:
/// the nearest clipping rectangle, the number of shape masks, and the alpha of canvas groups.</summary>
readonly record struct Surroundings(RectMask? Clip, int Masks, float Alpha);
