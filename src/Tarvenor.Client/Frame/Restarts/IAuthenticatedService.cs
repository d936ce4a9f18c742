namespace Tarvenor.Frame.Restarts;

/// <summary>A service whose requests carry credentials of their own in place of the player's session.</summary>
public interface IAuthenticatedService
{
    void SetAuthenticationCredentials(string userName, string password);
}
