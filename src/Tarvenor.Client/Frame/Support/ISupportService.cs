using Tarvenor.Net;

namespace Tarvenor.Frame.Support;

/// Asks the server for the addresses of the player's support pages.
public interface ISupportService : IService
{
    Promise<Resp.SupportSession> Link();
}
