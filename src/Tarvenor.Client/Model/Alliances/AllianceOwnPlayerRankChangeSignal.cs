namespace Tarvenor.Model.Alliances;

/// The player's rank in the alliance changed. True for a promotion.
public sealed class AllianceOwnPlayerRankChangeSignal : Signal<bool>;
