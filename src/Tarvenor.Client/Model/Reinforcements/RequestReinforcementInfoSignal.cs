namespace Tarvenor.Model.Reinforcements;

/// Asks how many troops the city of this player can take.
// STAND-IN(alliances): a command must send the request.
public sealed class RequestReinforcementInfoSignal : Signal<int>;
