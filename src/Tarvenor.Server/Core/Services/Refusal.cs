namespace Tarvenor.Server.Core.Services;

/// Thrown when the rules forbid a request, before anything has been changed. The client shows the text of the group and code.
public sealed class Refusal(int group, int code) : Exception($"refused: {group}/{code}")
{
    public int Group => group;
    public int Code => code;

    public static Refusal TooPoor() => new(3, 1001);
    public static Refusal NoFreeQueue() => new(3, 1002);
    public static Refusal RequirementMissing() => new(3, 1003);
    public static Refusal UnknownId() => new(3, 1004);
    public static Refusal NotAllowed() => new(3, 1005);
    public static Refusal LimitReached() => new(3, 1006);
    public static Refusal TooEarly() => new(3, 1007);
    public static Refusal WrongState() => new(3, 1008);
    public static Refusal BadText() => new(3, 1009);
    public static Refusal PriceChanged() => new(3, 1010);
    public static Refusal WrongPlace() => new(3, 1011);
    public static Refusal UnknownName() => new(3, 1012);
    public static Refusal MapUnreadable() => new(3, 1020);
    public static Refusal NoFreeTile() => new(5, 19);
    public static Refusal TroopsAway() => new(5, 31);

    internal Resp.GameError ToMessage() => new() { errorGroup = group, errorCode = code };
}
