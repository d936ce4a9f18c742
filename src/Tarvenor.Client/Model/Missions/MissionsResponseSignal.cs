using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// <summary>The server sent a mission.</summary>
public sealed class MissionsResponseSignal : Signal<Resp.Mission, ServerActionType>;
