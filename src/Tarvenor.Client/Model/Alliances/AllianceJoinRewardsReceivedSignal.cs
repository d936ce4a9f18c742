namespace Tarvenor.Model.Alliances;

/// The player gets gifts for joining an alliance.
public sealed class AllianceJoinRewardsReceivedSignal : Signal<Resp.AllianceJoinRewards>;
