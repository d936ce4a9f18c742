using Tarvenor.Net;

namespace Tarvenor.Model.Buildings;

/// <summary>The server sent a building.</summary>
public sealed class BuildingsServiceChangedSignal : Signal<Resp.Building, ServerActionType>;
