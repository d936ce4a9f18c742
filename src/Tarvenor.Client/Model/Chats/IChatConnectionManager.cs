namespace Tarvenor.Model.Chats;

/// Owns the connection to the chat.
public interface IChatConnectionManager
{
    void CreateConnection();
    /// Forced, it says no good-bye.
    void CloseConnection(bool force);
    void RequestToken();
    void Reset();
    void Destroy();
}
