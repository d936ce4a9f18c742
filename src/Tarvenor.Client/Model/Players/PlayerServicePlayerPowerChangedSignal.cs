using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// <summary>The server sent the player's power.</summary>
public sealed class PlayerServicePlayerPowerChangedSignal : Signal<Shr.PlayerPower, ServerActionType>;
