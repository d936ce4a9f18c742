namespace Tarvenor.Model.DivinePowers;

/// <summary>The divine powers changed.</summary>
public sealed class DivinePowersModelUpdatedSignal : Signal;
