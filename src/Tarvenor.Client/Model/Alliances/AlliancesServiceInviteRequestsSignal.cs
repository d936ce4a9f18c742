using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent all requests to join that concern the player.</summary>
public sealed class AlliancesServiceInviteRequestsSignal : Signal<Shr.InviteRequests, ServerActionType>;
