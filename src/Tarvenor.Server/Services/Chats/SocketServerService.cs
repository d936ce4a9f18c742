/*
 * Gives the calling player a signed token, from which `ChatTokens.PlayerOf` later reads the player
 * back.
 */
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Chats;

/// <summary>Issues chat tokens to players.</summary>
[GameService("socketserver")]
sealed class SocketServerService(ChatTokens tokens)
{
    [Method("token")]
    Answer Token(long player) => new Resp.Token { authToken = tokens.For(player) };
}
