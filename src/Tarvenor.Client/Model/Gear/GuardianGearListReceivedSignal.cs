using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// <summary>The server has sent the inventory of gear, or deleted several pieces.</summary>
public sealed class GuardianGearListReceivedSignal : Signal<Resp.GuardianGearList, ServerActionType>;
