using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent one gift. It deletes gifts that are claimed.</summary>
public sealed class AlliancesServiceGiftResponseSignal : Signal<Resp.AllianceGift, ServerActionType>;
