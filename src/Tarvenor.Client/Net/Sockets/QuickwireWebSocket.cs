/*
 * Keeps at most one underlying socket and reports its events to the registered callbacks.
 * `OpenSocket` creates, subscribes and opens it while `m_timeout` runs, and the outcome arrives at
 * `HandleOpened` or `HandleError`. A failure during opening leads to `TryReconnect`, whose alarm
 * calls `OpenSocket` again; a later failure is reported as an unclean close. `Detach` precedes
 * each closing of a socket, so that late events of an old one cannot disturb the state of the
 * next.
 */
using Tarvenor.Frame;
using Tarvenor.Net.Push;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Net.Sockets;

/// <summary>Creates a new socket for each attempt to open the connection, and retries failed attempts.</summary>
public sealed class QuickwireWebSocket(IRoutineRunner runner, CreateWebSocket createWebSocket) : IWebsocket
{
    /// <summary>The close code 1005 means that no code was received.</summary>
    const int NO_STATUS = 1005;

    readonly List<IWebsocketCallbacks> m_callbacks = [];
    readonly Alarm m_timeout = new(runner), m_reconnect = new(runner);
    IWebSocket? m_webSocket;
    Uri? m_socketEndpointUri;
    SocketConfiguration m_socketConfiguration = new();
    int m_connectionRetryAttempt;
    SocketStates m_socketState;

    /// <summary>
    /// Without a socket this is `Closed`, even during the wait between two attempts.
    /// </summary>
    public SocketStates State => m_webSocket == null ? SocketStates.Closed : m_socketState;
    public bool IsOpened => m_socketState == SocketStates.Openend && m_webSocket?.IsConnected == true;

    public void RegisterCallbacks(IWebsocketCallbacks callbacks) => m_callbacks.Add(callbacks);
    public void UnregisterCallbacks(IWebsocketCallbacks callbacks) => m_callbacks.Remove(callbacks);

    public bool Open(Uri endpoint, SocketConfiguration configuration)
    {
        (m_socketEndpointUri, m_socketConfiguration, m_connectionRetryAttempt) = (endpoint, configuration, 0);
        if (IsOpened) return false;
        OpenSocket();
        return true;
    }

    public void SendMessage(string text, Action<bool>? sent = null)
    {
        if (!IsOpened) return;
        if (text.Length == 0)
        {
            const string error = "Message body cannot be empty";
            CoreLogger.Error(NetworkLoggerEnum.Network_QuickwireWebsocket, error);
            // Only the error is reported. The connection stays open and `sent` is not called.
            RaiseError(error, NO_STATUS);
            return;
        }
        m_webSocket!.Send(text);
        sent?.Invoke(true);
    }

    public bool Close()
    {
        // Needed even when nothing is open, because a waiting retry would otherwise open the
        // socket again after this call.
        m_reconnect.Cancel();
        if (!IsOpened)
        {
            // Gives up an attempt still in progress. Callbacks are not told, since the connection
            // never opened.
            Detach()?.Close();
            m_socketState = SocketStates.Closed;
            return false;
        }
        m_socketState = SocketStates.Closing;
        // `Detach` has removed `HandleClosed`, so the socket's own close event goes unheard and
        // `RaiseClosed` has to report the end.
        Detach()!.Close();
        RaiseClosed(wasClean: true);
        return true;
    }

    void OpenSocket()
    {
        Detach()?.Close();
        m_socketState = SocketStates.Opening;
        var socket = createWebSocket(m_socketEndpointUri!.AbsoluteUri);
        m_webSocket = socket;
        if (m_socketConfiguration.HandShakeHeaders is { } headers)
            foreach (var (name, value) in headers) socket.AddHeader(name, value);
        // The handlers and the time-out are in place before `Open`, so that an event raised during
        // that call is not lost.
        socket.OnConnected += HandleOpened;
        socket.OnMessage += HandleMessage;
        socket.OnError += HandleError;
        socket.OnClosed += HandleClosed;
        // The alarm takes seconds: 5000 ms become 5. A time-out takes the same path as a socket
        // error and therefore counts as a failed attempt.
        m_timeout.Set(m_socketConfiguration.ConnectionTimeoutInMilliseconds / 1000f, () => HandleError("The server does not answer", NO_STATUS));
        socket.Open();
    }

    /// <summary>Unsubscribes from the current socket and returns it.</summary>
    IWebSocket? Detach()
    {
        m_timeout.Cancel();
        if (m_webSocket is not { } socket) return null;
        m_webSocket = null;
        socket.OnConnected -= HandleOpened;
        socket.OnMessage -= HandleMessage;
        socket.OnError -= HandleError;
        socket.OnClosed -= HandleClosed;
        return socket;
    }

    void HandleOpened()
    {
        m_timeout.Cancel();
        m_connectionRetryAttempt = 0;
        m_socketState = SocketStates.Openend;
        Raise(callbacks => callbacks.OnWebsocketOpened());
    }

    void HandleMessage(string text)
    {
        if (m_socketState == SocketStates.Openend) Raise(callbacks => callbacks.OnWebsocketMessageReceived(text));
    }

    void HandleError(string message, int code)
    {
        // Read before the state is overwritten, because it decides between a retry and an unclean
        // close.
        bool wasOpening = m_socketState == SocketStates.Opening;
        Detach()?.Close();
        m_socketState = SocketStates.Closed;
        RaiseError(message, code);
        // A listener may have opened the socket again.
        if (m_socketState != SocketStates.Closed) return;
        if (wasOpening) TryReconnect();
        else RaiseClosed(wasClean: false);
    }

    void HandleClosed()
    {
        // A close without an error counts as clean, even during opening, and starts no retry.
        Detach();
        RaiseClosed(wasClean: true);
    }

    void RaiseError(string message, int code) => Raise(callbacks => callbacks.OnWebsocketError($"Error Status:{code}", message));

    void RaiseClosed(bool wasClean)
    {
        m_socketState = SocketStates.Closed;
        Raise(callbacks => callbacks.OnWebsocketClosed(wasClean));
    }

    void TryReconnect()
    {
        // The first attempt is not counted. With 2 retries the counter goes from 0 to 1 to 2, and
        // the third failure in a row ends the attempts.
        if (m_connectionRetryAttempt >= m_socketConfiguration.ConnectionRetryAttempts)
        {
            Raise(callbacks => callbacks.OnWebsocketConnectionRetriesFailed());
            return;
        }
        m_connectionRetryAttempt++;
        m_reconnect.Set(m_socketConfiguration.ConnectionRetryIntervalInMilliseconds / 1000f, () =>
        {
            Raise(callbacks => callbacks.OnWebsocketConnectionRetryAttempt(m_connectionRetryAttempt));
            OpenSocket();
        });
    }

    /// <summary>Iterates over a copy, because callbacks may register or unregister others.</summary>
    void Raise(Action<IWebsocketCallbacks> action)
    {
        foreach (var callbacks in m_callbacks.ToArray()) action(callbacks);
    }
}
