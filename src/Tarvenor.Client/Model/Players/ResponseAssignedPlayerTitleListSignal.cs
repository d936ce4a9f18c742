namespace Tarvenor.Model.Players;

/// The server sent who bears which title.
public sealed class ResponseAssignedPlayerTitleListSignal : Signal<Resp.PlayerTitleList>;
