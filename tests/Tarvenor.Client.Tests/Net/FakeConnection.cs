/*
 * Takes the place of a connection: it keeps what is sent and raises its events when the test calls
 * for them. The Send methods fill Sent, and Answer and Fail take their URL from its last entry, so
 * a test has to let something be sent first.
 */
using Tarvenor.Net.Channels;

namespace Tarvenor.Client.Tests.Net;

/// <summary>A connection whose responses are provided by the test.</summary>
sealed class FakeConnection : IConnectionProvider
{
    public event ConnectionEstablishedHandler? OnConnected;
    public event ConnectionResponseHandler? OnResponse;
    public event ConnectionErrorHandler? OnError;
    public event ConnectionClosedHandler? OnDisconnected;

    /// <summary>The URLs of requests, or the texts that were sent to a socket.</summary>
    public List<string> Sent { get; } = [];
    public byte[] LastData { get; private set; } = [];
    public bool RefusesTexts { get; init; }
    public bool IsConnected => true;

    /// <summary>
    /// The added query means that the receiver has to recognise "a/b?x" as the answer to "a/b".
    /// With a listener attached and nothing sent, Sent[^1] throws.
    /// </summary>
    public void Answer(byte[] data) => OnResponse?.Invoke(this, new() { Url = Sent[^1] + "?x", Data = data });
    public void Fail(int code) => OnError?.Invoke(this, new() { Url = Sent[^1], ErrorCode = code });

    public bool Connect()
    {
        // The event is raised before Connect returns, so listeners must be attached beforehand.
        OnConnected?.Invoke(this, new());
        return true;
    }

    public void Disconnect() => OnDisconnected?.Invoke(this, new());
    public void SetPermanentParameter(string name, string value) { }
    public void Send(string url, Dictionary<string, string> arguments, string contentType, string? authUser, string? authPassword) => Sent.Add(url);

    public void Send(string url, byte[] data, string contentType, string? authUser, string? authPassword)
    {
        Sent.Add(url);
        LastData = data;
    }

    public void Send(string url, string message, string contentType, string? authUser, string? authPassword)
    {
        // Throws before anything is recorded, so a refused text leaves no trace in Sent.
        if (RefusesTexts) throw new NotSupportedException();
        Sent.Add(message);
    }
}
