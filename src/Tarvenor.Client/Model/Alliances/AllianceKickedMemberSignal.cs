namespace Tarvenor.Model.Alliances;

/// <summary>The player removed a member from the alliance; the name of that member.</summary>
public sealed class AllianceKickedMemberSignal : Signal<string>;
