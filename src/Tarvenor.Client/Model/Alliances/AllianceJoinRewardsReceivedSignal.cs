namespace Tarvenor.Model.Alliances;

/// <summary>The player gets gifts for joining an alliance.</summary>
public sealed class AllianceJoinRewardsReceivedSignal : Signal<Resp.AllianceJoinRewards>;
