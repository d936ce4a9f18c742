namespace Tarvenor.Server.Core.Services;

/// <summary>The result of a request: a message, or a plain acknowledgement.</summary>
/// <param name="LoggedIn">The player who has just authenticated; 0 for all other responses.</param>
public readonly record struct Answer(WireMessage? Message, long LoggedIn = 0)
{
    public static readonly Answer Ack = new(null);

    public static implicit operator Answer(WireMessage message) => new(message);
}
