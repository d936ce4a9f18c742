using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Marches;

/// Refusals of marches. Clients keep the army setup open for some of them.
static class MarchRefusal
{
    public static Refusal ArmyTooLarge() => new(3, 3000);
    public static Refusal TargetGone() => new(5, 10002);
    public static Refusal TooFar() => new(3, 1070);
    public static Refusal NoMarchLeft() => new(3, 1071);
    public static Refusal OwnShieldActive() => new(3, 1072);
    public static Refusal TargetShielded() => new(3, 1073);
    public static Refusal TargetIsAlly() => new(3, 1079);
    /// Goods can only be sent to allies.
    public static Refusal TargetIsNoAlly() => new(3, 1078);
    public static Refusal HostHasNoRoom() => new(15, 47);
    /// Reinforcements can only be sent to allies.
    public static Refusal WrongHost() => new(15, 48);
}
