namespace Tarvenor.Model.Alliances;

/// <summary>The player accepted a request to join; the name of the new member.</summary>
public sealed class AllianceApplicationAcceptedSignal : Signal<string>;
