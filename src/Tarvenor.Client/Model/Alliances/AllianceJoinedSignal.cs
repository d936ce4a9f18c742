namespace Tarvenor.Model.Alliances;

/// The player has become a member of an alliance; its id.
public sealed class AllianceJoinedSignal : Signal<int>;
