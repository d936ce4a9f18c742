namespace Tarvenor.Model.Cities;

/// The server sent what was in the visitor's chest.
public sealed class ResponseVisitorRewardReceivedSignal : Signal<Resp.VisitorReward>;
