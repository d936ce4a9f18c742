namespace Tarvenor.Model.Chats;

/// There is no chat yet: nothing is opened, so nothing has to be closed.
public sealed class CoreChatConnectionManager : IChatConnectionManager
{
    public void CreateConnection() { }
    public void CloseConnection(bool force) { }
    public void RequestToken() { }
    public void Reset() { }
    public void Destroy() { }
}
