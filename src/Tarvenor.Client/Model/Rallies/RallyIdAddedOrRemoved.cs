namespace Tarvenor.Model.Rallies;

/// There are other rallies than before.
public sealed class RallyIdAddedOrRemoved : Signal;
