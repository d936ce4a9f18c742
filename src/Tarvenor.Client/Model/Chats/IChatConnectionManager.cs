namespace Tarvenor.Model.Chats;

/// <summary>Owns the connection to the chat.</summary>
public interface IChatConnectionManager
{
    void CreateConnection();
    /// <summary>Forced, it says no good-bye.</summary>
    void CloseConnection(bool force);
    void RequestToken();
    void Reset();
    void Destroy();
}
