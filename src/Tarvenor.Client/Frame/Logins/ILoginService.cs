using Tarvenor.Net;

namespace Tarvenor.Frame.Logins;

/// Opens a session with the game server.
public interface ILoginService : IService
{
    Promise<Resp.Login> Login(string userName, string password);
    Promise<Resp.Login> Register(string mail, string password);
}
