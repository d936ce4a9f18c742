/*
 * Turns one client's STOMP frames into calls on the chat room. StompConnection reads the frames
 * and passes them to Answer one at a time. CONNECT must come first and sets Player; after that,
 * SUBSCRIBE and SEND go through Run to the world loop. Replies are queued, so a refusal can still
 * go out after Answer has returned false and ended the reading.
 */
using System.Net.WebSockets;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Chats;

namespace Tarvenor.Server.Core.Doors;

/// <summary>One client's chat connection. A frame that requests a receipt gets one, or an error with its number.</summary>
sealed class ChatConnection(WebSocket socket, WorldLoop loop, ChatRoom room, ChatTokens tokens, Action<Exception> log)
    : StompConnection(socket, WebSocketMessageType.Text), IChatListener
{
    public long Player { get; private set; }

    public void Send(StompFrame frame) => Post(frame.ToBytes());

    protected override async ValueTask<bool> Answer(StompFrame frame)
    {
        if (frame.Command is "CONNECT" or "STOMP") return await Connect(frame);
        // Player is 0 until Connect has succeeded, so another frame before that ends the
        // connection without a reply.
        if (Player == 0) return false;
        if (frame.Command == "SUBSCRIBE") await Run(frame, push => room.Enter(this, push));
        else if (frame.Command == "SEND") await Run(frame, push => room.Answer(this, frame, push));
        else Confirm(frame);
        return frame.Command != "DISCONNECT";
    }

    async Task<bool> Connect(StompFrame frame)
    {
        long player = await loop.Run(_ => tokens.PlayerOf(frame.Header("passcode")));
        // A second CONNECT is refused too, so a connection never changes its player.
        if (player == 0 || Player != 0)
        {
            Refuse(frame, "The token is not valid");
            return false;
        }
        Player = player;
        Greet("1.2");
        return true;
    }

    /// <summary>A refused frame does not close the connection, because later frames are not affected.</summary>
    async Task Run(StompFrame frame, Action<PushQueue> step)
    {
        try
        {
            await loop.Run(push =>
            {
                step(push);
                // Registered only after the step has returned, so a step that throws is answered
                // with an ERROR and not also with a RECEIPT.
                push.Then(() => Confirm(frame));
            });
        }
        catch (Refusal refusal)
        {
            Refuse(frame, refusal.Message);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // Cancellation is not caught here. It passes through Answer to the read loop, which
            // ends quietly.
            log(e);
            Refuse(frame, "The server has failed");
        }
    }

    void Confirm(StompFrame frame)
    {
        if (frame.Header("receipt") is { } receipt) Send(new("RECEIPT", [("receipt-id", receipt)]));
    }

    void Refuse(StompFrame frame, string reason) => Send(new("ERROR",
        [("message", reason), .. frame.Header("receipt") is { } receipt ? [("receipt-id", receipt)] : Array.Empty<(string, string)>()]));
}
