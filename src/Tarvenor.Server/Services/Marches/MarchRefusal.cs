using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Refusals of marches. Clients keep the army setup open for some of them.</summary>
static class MarchRefusal
{
    public static Refusal ArmyTooLarge() => new(3, RefusalCode.ARMY_TOO_LARGE);
    public static Refusal TargetGone() => new(5, RefusalCode.TARGET_GONE);
    public static Refusal TooFar() => new(3, RefusalCode.TOO_FAR);
    public static Refusal NoMarchLeft() => new(3, RefusalCode.NO_MARCH_LEFT);
    public static Refusal OwnShieldActive() => new(3, RefusalCode.OWN_SHIELD_ACTIVE);
    public static Refusal TargetShielded() => new(3, RefusalCode.TARGET_SHIELDED);
    public static Refusal TargetIsAlly() => new(3, RefusalCode.TARGET_IS_ALLY);
    /// <summary>Goods can only be sent to allies.</summary>
    public static Refusal TargetIsNoAlly() => new(3, RefusalCode.TARGET_IS_NO_ALLY);
    public static Refusal HostHasNoRoom() => new(15, RefusalCode.HOST_HAS_NO_ROOM);
    /// <summary>Reinforcements can only be sent to allies.</summary>
    public static Refusal WrongHost() => new(15, RefusalCode.WRONG_HOST);
}
