namespace Tarvenor.Model.Rallies;

/// <summary>The rallies changed.</summary>
public sealed class RallyModelChangedSignal : Signal;
