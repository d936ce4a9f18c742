namespace Tarvenor.Net.Sockets;

/// A STOMP 1.2 frame.
public interface IStompMessage
{
    string Command { get; }
    string Body { get; }
    /// Returns null if the header is missing.
    string? this[string header] { get; }

    bool HasHeader(string name);
    /// Adds or replaces it.
    void SetHeader(string name, string value);
    bool TryGetHeader(string name, out string value);
    /// The frame in its wire format.
    string ToString();
}
