using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// The server has sent or deleted one piece of gear.
public sealed class GuardianGearChangedMessageReceivedSignal : Signal<Resp.GuardianGear, ServerActionType>;
