namespace Tarvenor.Model.Chats;

public interface ISocketService
{
    /// <summary>A new token for the chat, which also arrives as `ChatTokenUpdatedSignal`.</summary>
    Promise<Resp.Token> GetToken();
}
