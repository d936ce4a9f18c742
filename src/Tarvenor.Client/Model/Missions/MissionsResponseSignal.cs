using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// The server sent a mission.
public sealed class MissionsResponseSignal : Signal<Resp.Mission, ServerActionType>;
