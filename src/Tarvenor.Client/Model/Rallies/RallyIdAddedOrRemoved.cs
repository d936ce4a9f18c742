namespace Tarvenor.Model.Rallies;

/// <summary>There are other rallies than before.</summary>
public sealed class RallyIdAddedOrRemoved : Signal;
