namespace Tarvenor.Model.Alliances;

/// The player is about to leave the alliance. The request may still be refused.
public sealed class AllianceLeftSignal : Signal;
