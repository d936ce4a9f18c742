namespace Tarvenor.Model.Chats;

// STAND-IN(chat): every operation is empty; no connection is opened.
/// There is no chat yet: nothing is opened, so nothing has to be closed.
public sealed class CoreChatConnectionManager : IChatConnectionManager
{
    public void CreateConnection() { }
    public void CloseConnection(bool force) { }
    public void RequestToken() { }
    public void Reset() { }
    public void Destroy() { }
}
