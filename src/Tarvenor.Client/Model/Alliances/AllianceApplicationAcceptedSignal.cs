namespace Tarvenor.Model.Alliances;

/// The player accepted a request to join; the name of the new member.
public sealed class AllianceApplicationAcceptedSignal : Signal<string>;
