namespace Tarvenor.Net.Sockets;

/// One frame.
public interface IStompMessage
{
    string Command { get; }
    string Body { get; }
    /// None if the frame lacks the header.
    string? this[string header] { get; }

    bool HasHeader(string name);
    /// Adds or replaces it.
    void SetHeader(string name, string value);
    bool TryGetHeader(string name, out string value);
    /// As it is sent.
    string ToString();
}
