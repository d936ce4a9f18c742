namespace Tarvenor.Net.Channels;

/// Something that works while a channel is open. Both answer false if nothing changed.
public interface ICommunicationHandler
{
    bool Enable();
    bool Disable();
}
