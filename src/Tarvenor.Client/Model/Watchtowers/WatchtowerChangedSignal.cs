namespace Tarvenor.Model.Watchtowers;

/// <summary>What the watchtower sees changed.</summary>
public sealed class WatchtowerChangedSignal : Signal;
