using Tarvenor.Server.Core.Doors;

namespace Tarvenor.Server.Services.Chats;

/// A connection to the chat. Called on the world's thread.
interface IChatListener
{
    /// 0 until its token was accepted.
    long Player { get; }
    void Send(StompFrame frame);
}
