using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the alliance and rank of a player.</summary>
public sealed class AlliancesServiceMembershipStatusNotificationSignal : Signal<Resp.AllianceMembershipStatus, ServerActionType>;
