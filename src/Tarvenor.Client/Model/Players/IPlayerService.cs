using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// The player's own data, and the titles that the ruler gives.
public interface IPlayerService : IService
{
    Promise<Resp.PlayerTitleList> GetAssignedPlayerTitleList();
    /// No title takes it away from the player. Confirmed: also from whoever bears it now. Nothing answers; the promise stays open.
    Promise<Req.ChangePlayerTitle> RequestPlayerTitleChange(int playerId, string? newTitle, bool confirmed);
}
