namespace Tarvenor.Model.Alliances;

/// <summary>The player is about to leave the alliance. The request may still be refused.</summary>
public sealed class AllianceLeftSignal : Signal;
