namespace Tarvenor.Model.Alliances;

/// <summary>The alliance has started to research a power: its id, and the player who started it.</summary>
public sealed class AllianceDivinePowerResearchStartedSignal : Signal<string, int>;
