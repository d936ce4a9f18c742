using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// <summary>The server has handed out a crafted piece.</summary>
public sealed class GuardianGearClaimedMessageReceivedSignal : Signal<Resp.ClaimedGuardianGear, ServerActionType>;
