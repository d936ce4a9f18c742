namespace Tarvenor.Model.TestGroups;

/// <summary>The server told in which test groups the player is.</summary>
public sealed class CohortiaTestsReceivedSignal : Signal<Resp.CohortiaTestGroups>;
