namespace Tarvenor.Model.Cities;

/// <summary>The server sent what was in the visitor's chest.</summary>
public sealed class ResponseVisitorRewardReceivedSignal : Signal<Resp.VisitorReward>;
