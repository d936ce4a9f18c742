namespace Tarvenor.Model.Players;

/// The server sent which players have which titles.
public sealed class ResponseAssignedPlayerTitleListSignal : Signal<Resp.PlayerTitleList>;
