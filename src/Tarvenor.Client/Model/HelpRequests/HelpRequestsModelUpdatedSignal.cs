namespace Tarvenor.Model.HelpRequests;

/// The requests for help changed.
public sealed class HelpRequestsModelUpdatedSignal : Signal;
