namespace Tarvenor.Model.Alliances;

/// The player removed a member from the alliance; the name of that member.
public sealed class AllianceKickedMemberSignal : Signal<string>;
