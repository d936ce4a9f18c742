namespace Tarvenor.Frame.Logouts;

/// <summary>Tells the server of a logout. The client does not need it: logging out is its own matter.</summary>
public interface ILogoutService
{
    Promise Logout();
}
