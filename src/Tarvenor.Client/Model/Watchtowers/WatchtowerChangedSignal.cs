namespace Tarvenor.Model.Watchtowers;

/// What the watchtower sees changed.
public sealed class WatchtowerChangedSignal : Signal;
