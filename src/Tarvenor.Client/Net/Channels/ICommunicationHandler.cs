namespace Tarvenor.Net.Channels;

/// <summary>An extension of a channel, such as automatic reconnects. Both methods return false if nothing has changed.</summary>
public interface ICommunicationHandler
{
    bool Enable();
    bool Disable();
}
