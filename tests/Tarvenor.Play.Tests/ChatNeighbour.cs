/*
 * Plays a second chat player without a second game: it takes the account of its own device name
 * and hands SEND frames directly to the server's chat room.
 */
using System.Text;
using System.Text.Json.Nodes;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Chats;

namespace Tarvenor.Play.Tests;

/// <summary>Another player who writes chat messages.</summary>
sealed class ChatNeighbour(LocalServer server) : IChatListener
{
    public long Player { get; } = server.Run(_ => server.Get<AccountBook>().OfDevice("neighbour").Account.Player).GetAwaiter().GetResult();

    public void Send(StompFrame frame) { }

    /// <summary>
    /// Blocks until the server's step is over, so lines arrive in the order of the calls.
    /// </summary>
    public void Write(string text, string channel = ChatBook.GLOBAL) => server.Step(push => server.Get<ChatRoom>().Answer(this, new("SEND",
        [("X-SocketServer-Plugin", "chat"), ("X-SocketServer-Method", "send"), ("X-SocketServer-Topic", channel)],
        Encoding.UTF8.GetBytes(new JsonObject { ["message"] = text }.ToJsonString())), push)).GetAwaiter().GetResult();
}
