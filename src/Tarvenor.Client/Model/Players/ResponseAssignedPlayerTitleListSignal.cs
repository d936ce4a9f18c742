namespace Tarvenor.Model.Players;

/// <summary>The server sent which players have which titles.</summary>
public sealed class ResponseAssignedPlayerTitleListSignal : Signal<Resp.PlayerTitleList>;
