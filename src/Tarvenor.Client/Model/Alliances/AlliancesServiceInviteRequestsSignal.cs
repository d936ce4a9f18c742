using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent all requests to join that concern the player.
public sealed class AlliancesServiceInviteRequestsSignal : Signal<Shr.InviteRequests, ServerActionType>;
