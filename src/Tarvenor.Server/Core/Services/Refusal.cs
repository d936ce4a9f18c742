/*
 * Carries an error group and code out of service code as an exception. The factories only build
 * it, so callers must write `throw`, as ServiceCall does for an unreadable number; ToMessage then
 * turns the pair into the message for the client.
 */
using Tarvenor.Rules;

namespace Tarvenor.Server.Core.Services;

/// <summary>Thrown when the rules forbid a request, before anything has been changed. The client shows the text of the group and code.</summary>
public sealed class Refusal(int group, int code) : Exception($"refused: {group}/{code}")
{
    public int Group => group;
    public int Code => code;

    public static Refusal TooPoor() => new(3, RefusalCode.TOO_POOR);
    public static Refusal NoFreeQueue() => new(3, RefusalCode.NO_FREE_QUEUE);
    public static Refusal RequirementMissing() => new(3, RefusalCode.REQUIREMENT_MISSING);
    public static Refusal UnknownId() => new(3, RefusalCode.UNKNOWN_ID);
    public static Refusal NotAllowed() => new(3, RefusalCode.NOT_ALLOWED);
    public static Refusal LimitReached() => new(3, RefusalCode.LIMIT_REACHED);
    public static Refusal TooEarly() => new(3, RefusalCode.TOO_EARLY);
    public static Refusal WrongState() => new(3, RefusalCode.WRONG_STATE);
    public static Refusal BadText() => new(3, RefusalCode.BAD_TEXT);
    public static Refusal PriceChanged() => new(3, RefusalCode.PRICE_CHANGED);
    public static Refusal WrongPlace() => new(3, RefusalCode.WRONG_PLACE);
    public static Refusal UnknownName() => new(3, RefusalCode.UNKNOWN_NAME);
    public static Refusal MapUnreadable() => new(3, RefusalCode.MAP_UNREADABLE);
    /// <summary>
    /// These two belong to group 5, unlike the factories above with group 3. The client finds its
    /// text by both numbers, so a code must stay with its group.
    /// </summary>
    public static Refusal NoFreeTile() => new(5, RefusalCode.NO_FREE_TILE);
    public static Refusal TroopsAway() => new(5, RefusalCode.TROOPS_AWAY);

    /// <summary>
    /// Copies just the two numbers; the exception's own text is not part of the message.
    /// </summary>
    internal Resp.GameError ToMessage() => new() { errorGroup = group, errorCode = code };
}
