using Tarvenor.Server.Core.Doors;

namespace Tarvenor.Server.Services.Chats;

/// <summary>A connection to the chat. Its members are called on the world's thread.</summary>
interface IChatListener
{
    /// <summary>0 until the token has been accepted.</summary>
    long Player { get; }
    void Send(StompFrame frame);
}
