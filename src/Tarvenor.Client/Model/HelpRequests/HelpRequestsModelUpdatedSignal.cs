namespace Tarvenor.Model.HelpRequests;

/// <summary>The requests for help changed.</summary>
public sealed class HelpRequestsModelUpdatedSignal : Signal;
