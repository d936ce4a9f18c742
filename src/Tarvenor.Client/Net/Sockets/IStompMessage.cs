namespace Tarvenor.Net.Sockets;

/// <summary>A STOMP 1.2 frame.</summary>
public interface IStompMessage
{
    string Command { get; }
    string Body { get; }
    /// <summary>Returns null if the header is missing.</summary>
    string? this[string header] { get; }

    bool HasHeader(string name);
    /// <summary>Adds or replaces it.</summary>
    void SetHeader(string name, string value);
    bool TryGetHeader(string name, out string value);
    /// <summary>The frame in its wire format.</summary>
    string ToString();
}
