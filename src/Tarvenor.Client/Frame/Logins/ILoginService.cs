using Tarvenor.Net;

namespace Tarvenor.Frame.Logins;

/// <summary>Opens a session with the game server.</summary>
public interface ILoginService : IService
{
    Promise<Resp.Login> Login(string userName, string password);
    Promise<Resp.Login> Register(string mail, string password);
}
