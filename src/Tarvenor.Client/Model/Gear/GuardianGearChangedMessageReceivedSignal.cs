using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// <summary>The server has sent or deleted one piece of gear.</summary>
public sealed class GuardianGearChangedMessageReceivedSignal : Signal<Resp.GuardianGear, ServerActionType>;
