namespace Tarvenor.Net.Channels;

/// <summary>Enables its handlers when it opens and disables them when it closes.</summary>
public interface ICommunicationHandable
{
    bool AddHandler(ICommunicationHandler handler);
    bool RemoveHandler(ICommunicationHandler handler);
}
