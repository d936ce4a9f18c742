namespace Tarvenor.Frame.Restarts;

/// A service whose requests carry credentials of their own in place of the player's session.
public interface IAuthenticatedService
{
    void SetAuthenticationCredentials(string userName, string password);
}
