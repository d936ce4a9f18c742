namespace Tarvenor.Model.Cities;

/// <summary>The visitor's chest is open.</summary>
public sealed class VisitorRewardReceivedSignal : Signal;
