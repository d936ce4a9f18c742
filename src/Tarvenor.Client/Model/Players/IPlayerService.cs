using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// <summary>The player's own data, and the titles that the ruler gives.</summary>
public interface IPlayerService : IService
{
    Promise<Resp.PlayerTitleList> GetAssignedPlayerTitleList();
    /// <summary>Null takes the player's title away. `confirmed` allows taking the new title from its present holder. The promise is never resolved.</summary>
    Promise<Req.ChangePlayerTitle> RequestPlayerTitleChange(int playerId, string? newTitle, bool confirmed);
}
