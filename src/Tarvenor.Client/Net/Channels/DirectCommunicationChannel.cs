/*
 * Hands each Send straight to the provider's overload for the same payload type, so several
 * requests can be under way together and equal ones are all sent. The delay flag has no effect
 * here, and OnWaitingForResponse is not raised. Opening, closing, state and answers are left to
 * the base class.
 */
namespace Tarvenor.Net.Channels;

/// <summary>Passes every request to its provider at once.</summary>
public sealed class DirectCommunicationChannel(IConnectionProvider connectionProvider) : AbstractCommunicationChannel(connectionProvider)
{
    public override void Send(string url, Dictionary<string, string> arguments, bool showLoadingIndicatorOnDelay,
        string contentType, string? authUser, string? authPassword) =>
        ConnectionProvider.Send(url, arguments, contentType, authUser, authPassword);

    public override void Send(string url, byte[] data, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword) =>
        ConnectionProvider.Send(url, data, contentType, authUser, authPassword);

    public override void Send(string url, string message, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword) =>
        ConnectionProvider.Send(url, message, contentType, authUser, authPassword);
}
