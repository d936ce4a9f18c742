namespace Tarvenor.Model.Cities;

/// The visitor's chest is open.
public sealed class VisitorRewardReceivedSignal : Signal;
