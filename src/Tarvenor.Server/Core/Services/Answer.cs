namespace Tarvenor.Server.Core.Services;

/// What a method gives back: one message, or nothing but "heard".
/// <param name="LoggedIn">The player who has just proved who he is; 0 for every other answer.</param>
public readonly record struct Answer(WireMessage? Message, long LoggedIn = 0)
{
    public static readonly Answer Ack = new(null);

    public static implicit operator Answer(WireMessage message) => new(message);
}
