using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// <summary>The server sent the player's own data.</summary>
public sealed class PlayerServicePlayerInfoChangedSignal : Signal<Shr.PlayerInfo, ServerActionType>;
