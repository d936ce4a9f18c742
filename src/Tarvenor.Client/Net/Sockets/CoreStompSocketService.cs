/*
 * Adds routing by plugin to the general STOMP connection of its base class. `Connect` checks the
 * required headers first, and `SubscribeToQueue` then asks for the frames. Each frame goes to the
 * callback registered for its plugin; one without a match is dropped, so register callbacks before
 * their frames can arrive.
 */
using Tarvenor.Frame;

namespace Tarvenor.Net.Sockets;

/// <summary>Routes received frames to the callback of the plugin that their header names.</summary>
public sealed class CoreStompSocketService(IRoutineRunner runner, IWebsocket socket) : StompSocketService(runner, socket), ICoreStompSocketService
{
    readonly Dictionary<string, IStompSocketServiceMessageCallback> m_pluginCallbacks = [];

    public override bool Connect(Uri endpoint, SocketConfiguration configuration, IReadOnlyList<KeyValuePair<string, string>> headers)
    {
        // Only presence is checked, with exact case, and before the base class starts to connect.
        // An empty value passes.
        foreach (string name in new[] { StompConstants.HEADER_PASSCODE, StompConstants.HEADER_ACCEPT_VERSION })
            if (!headers.Any(header => header.Key == name)) throw new ArgumentException($"Header: {name} is not set!", nameof(headers));
        return base.Connect(endpoint, configuration, headers);
    }

    public bool RegisterPluginMessageCallback(string plugin, IStompSocketServiceMessageCallback callback) => m_pluginCallbacks.TryAdd(plugin, callback);
    public bool UnregisterPluginMessageCallback(string plugin) => m_pluginCallbacks.Remove(plugin);

    public IStompMessagePromises SubscribeToQueue()
    {
        var frame = new StompMessage(StompConstants.COMMAND_SUBSCRIBE);
        // STOMP requires subscription ids to be unique within a connection and this one is fixed,
        // so subscribe once per connection.
        frame.SetHeader(StompConstants.HEADER_ID, CoreStompSocketConstants.STOMP_SUBSCRIBE_CHANNEL);
        frame.SetHeader(StompConstants.HEADER_DESTINATION, "/queue/");
        return SendMessage(frame);
    }

    protected override void OnStompFrameReceived(IStompMessage frame)
    {
        if (frame.TryGetHeader(CoreStompSocketConstants.HEADER_PLUGIN, out string plugin) && m_pluginCallbacks.TryGetValue(plugin, out var callback))
            callback.OnStompFrameReceived(frame);
    }
}
