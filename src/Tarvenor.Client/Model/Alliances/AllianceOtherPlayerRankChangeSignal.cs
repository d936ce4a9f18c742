namespace Tarvenor.Model.Alliances;

/// The player changed the rank of another member. True for a promotion; then the id of that member.
public sealed class AllianceOtherPlayerRankChangeSignal : Signal<bool, int>;
