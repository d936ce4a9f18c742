using Tarvenor.Net;

namespace Tarvenor.Frame.Accounts;

/// <summary>Changes the player's name and the linked sign-ins.</summary>
public interface IAccountService : IService
{
    Promise ChangeNickName(string name);
    /// <param name="forceChangeConnection">Removes the sign-in from another account if necessary.</param>
    Promise SocialConnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork, bool forceChangeConnection);
    Promise SocialDisconnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork);
}
