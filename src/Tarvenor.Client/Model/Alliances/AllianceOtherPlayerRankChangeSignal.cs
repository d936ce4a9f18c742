namespace Tarvenor.Model.Alliances;

/// <summary>The player changed the rank of another member. True for a promotion; then the id of that member.</summary>
public sealed class AllianceOtherPlayerRankChangeSignal : Signal<bool, int>;
