/*
 * Names the stages of a channel's connection; Disconnected is 0 and so the state of a new channel.
 */
namespace Tarvenor.Net.Channels;

public enum ChannelConnectionState
{
    Disconnected = 0,
    Connecting = 1,
    Connected = 2,
}
