namespace Tarvenor.Model.Ceremonies;

/// A ceremony has become claimable: its id and its name.
public sealed class CeremonyFinishedSignal : Signal<long, string>;
