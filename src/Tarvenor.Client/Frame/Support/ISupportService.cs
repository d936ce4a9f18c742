using Tarvenor.Net;

namespace Tarvenor.Frame.Support;

/// Requests the addresses of the player's support pages.
public interface ISupportService : IService
{
    Promise<Resp.SupportSession> Link();
}
