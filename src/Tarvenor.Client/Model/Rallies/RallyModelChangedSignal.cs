namespace Tarvenor.Model.Rallies;

/// The rallies changed.
public sealed class RallyModelChangedSignal : Signal;
