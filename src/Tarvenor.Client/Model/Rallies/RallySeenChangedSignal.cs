namespace Tarvenor.Model.Rallies;

/// <summary>The player has seen a rally.</summary>
public sealed class RallySeenChangedSignal : Signal;
