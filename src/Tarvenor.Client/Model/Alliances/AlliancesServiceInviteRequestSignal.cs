using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent one request to join.
public sealed class AlliancesServiceInviteRequestSignal : Signal<Shr.InviteRequest, ServerActionType>;
