using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// The server sent the player's power.
public sealed class PlayerServicePlayerPowerChangedSignal : Signal<Shr.PlayerPower, ServerActionType>;
