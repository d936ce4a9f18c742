using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// The server sent the player's own data.
public sealed class PlayerServicePlayerInfoChangedSignal : Signal<Shr.PlayerInfo, ServerActionType>;
