using Tarvenor.Server.Core.Doors;

namespace Tarvenor.Server.Services.Chats;

/// A connection to the chat. Its members are called on the world's thread.
interface IChatListener
{
    /// 0 until the token has been accepted.
    long Player { get; }
    void Send(StompFrame frame);
}
