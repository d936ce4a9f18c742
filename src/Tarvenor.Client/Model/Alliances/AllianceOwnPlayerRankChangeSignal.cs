namespace Tarvenor.Model.Alliances;

/// <summary>The player's rank in the alliance changed. True for a promotion.</summary>
public sealed class AllianceOwnPlayerRankChangeSignal : Signal<bool>;
