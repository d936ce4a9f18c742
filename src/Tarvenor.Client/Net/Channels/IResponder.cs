namespace Tarvenor.Net.Channels;

/// Brings answers or pushes of a server. Who listens copies what it keeps: the arguments are used again.
public interface IResponder
{
    event CommunicationSuccessHandler? OnResponse;
    event CommunicationFailureHandler? OnError;
    void Destroy();
}
