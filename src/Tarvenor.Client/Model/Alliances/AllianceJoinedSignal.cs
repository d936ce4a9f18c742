namespace Tarvenor.Model.Alliances;

/// <summary>The player has become a member of an alliance; its id.</summary>
public sealed class AllianceJoinedSignal : Signal<int>;
