using Tarvenor.Net;

namespace Tarvenor.Frame.Accounts;

/// Changes the player's name, and the sign-ins that lead to his account.
public interface IAccountService : IService
{
    Promise ChangeNickName(string name);
    /// <param name="forceChangeConnection">Takes the sign-in away from another account.</param>
    Promise SocialConnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork, bool forceChangeConnection);
    Promise SocialDisconnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork);
}
