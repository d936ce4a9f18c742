using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Chats;

/// <summary>Asks the game server for the token that opens the chat.</summary>
public sealed class SocketService : TvService, ISocketService
{
    public const string SERVICE_NAME = "socketserver";
    const int GROUP = 20, SOCKET_SERVER_IS_DOWN = 2000;

    static readonly Type[] s_associatedResponses = [typeof(Resp.Token)];

    public SocketService() => ShowLoadingIndicatorOnDelay = false;

    [Inject] public ChatTokenUpdatedSignal ChatTokenUpdatedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Token> GetToken() => SendRequest<Resp.Token>("token");

    /// <summary>Returns true if the game server cannot reach the chat's.</summary>
    public static bool IsAway(Resp.GameError error) => error is { errorGroup: GROUP, errorCode: SOCKET_SERVER_IS_DOWN };

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.Token token) return;
        ChatTokenUpdatedSignal.Dispatch(token.authToken);
        ResolvePromise(token);
    }

    /// <summary>Nobody has to be told that the chat is down: its screens show it.</summary>
    protected override bool HandleError(Resp.GameError error)
    {
        if (!IsAway(error)) return false;
        GetPromise<Resp.Token>().Fail(new InvalidOperationException("SOCKET_SERVER_IS_DOWN"));
        return true;
    }
}
