namespace Tarvenor.Model.Ceremonies;

/// <summary>A ceremony has become claimable: its id and its name.</summary>
public sealed class CeremonyFinishedSignal : Signal<long, string>;
