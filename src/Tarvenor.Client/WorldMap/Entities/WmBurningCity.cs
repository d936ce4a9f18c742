namespace Tarvenor.WorldMap.Entities;

/// <summary>The fire on a city that was plundered.</summary>
public sealed class WmBurningCity : WmTimedEffect;
