using Tarvenor.Net;

namespace Tarvenor.Model.Buildings;

/// The server sent a building.
public sealed class BuildingsServiceChangedSignal : Signal<Resp.Building, ServerActionType>;
