namespace Tarvenor.Net.Channels;

/// Brings answers or pushes of a server.
public interface IResponder
{
    event CommunicationSuccessHandler? OnResponse;
    event CommunicationFailureHandler? OnError;
    void Destroy();
}
