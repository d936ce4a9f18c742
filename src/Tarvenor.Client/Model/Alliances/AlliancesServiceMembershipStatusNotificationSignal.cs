using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent the alliance and rank of a player.
public sealed class AlliancesServiceMembershipStatusNotificationSignal : Signal<Resp.AllianceMembershipStatus, ServerActionType>;
