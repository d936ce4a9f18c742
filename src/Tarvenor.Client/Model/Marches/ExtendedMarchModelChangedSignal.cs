namespace Tarvenor.Model.Marches;

/// <summary>The player's own marches changed.</summary>
public sealed class ExtendedMarchModelChangedSignal : Signal;
