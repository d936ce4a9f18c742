using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// The server has handed out a crafted piece.
public sealed class GuardianGearClaimedMessageReceivedSignal : Signal<Resp.ClaimedGuardianGear, ServerActionType>;
