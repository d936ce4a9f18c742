namespace Tarvenor.Model.Alliances;

/// The alliance has started to research a power: its id, and the player who started it.
public sealed class AllianceDivinePowerResearchStartedSignal : Signal<string, int>;
