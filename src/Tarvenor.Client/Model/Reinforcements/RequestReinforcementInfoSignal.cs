namespace Tarvenor.Model.Reinforcements;

/// <summary>Asks how many troops the city of this player can take.</summary>
public sealed class RequestReinforcementInfoSignal : Signal<int>;
