namespace Tarvenor.WorldMap.Entities;

/// The fire on a city that was plundered.
public sealed class WmBurningCity : WmTimedEffect;
