using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent one gift. It deletes gifts that are claimed.
public sealed class AlliancesServiceGiftResponseSignal : Signal<Resp.AllianceGift, ServerActionType>;
