using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// The server has sent the inventory of gear, or deleted several pieces.
public sealed class GuardianGearListReceivedSignal : Signal<Resp.GuardianGearList, ServerActionType>;
