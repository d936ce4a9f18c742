namespace Tarvenor.Model.TestGroups;

/// The server told in which test groups the player is.
public sealed class CohortiaTestsReceivedSignal : Signal<Resp.CohortiaTestGroups>;
