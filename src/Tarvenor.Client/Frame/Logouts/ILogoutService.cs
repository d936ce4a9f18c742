namespace Tarvenor.Frame.Logouts;

/// Tells the server of a logout. The client does not need it: logging out is its own matter.
public interface ILogoutService
{
    Promise Logout();
}
