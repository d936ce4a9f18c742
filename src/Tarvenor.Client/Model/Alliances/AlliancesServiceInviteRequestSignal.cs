using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent one request to join.</summary>
public sealed class AlliancesServiceInviteRequestSignal : Signal<Shr.InviteRequest, ServerActionType>;
