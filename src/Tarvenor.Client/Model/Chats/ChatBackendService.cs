/*
 * Reports a chat line to the game server by the line's id, its channel and the reason.
 * HandleResponse does not look at the answer's content: its arrival alone resolves the promise.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Chats;

/// <summary>Tells the game server about offending lines.</summary>
public sealed class ChatBackendService : TvService, IChatBackendService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.ChatUuid)];

    public override string ServiceName => "socketserver/chat";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise ReportMessage(ITvChatMessage chatMessage, string reason) =>
        SendRequest("report", new Req.ChatAffrontReport { uuid = chatMessage.Id, channel = chatMessage.ChannelName, reason = reason });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) => ResolvePromise();
}
