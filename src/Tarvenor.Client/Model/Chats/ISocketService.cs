namespace Tarvenor.Model.Chats;

public interface ISocketService
{
    /// A new token for the chat, which also arrives as `ChatTokenUpdatedSignal`.
    Promise<Resp.Token> GetToken();
}
