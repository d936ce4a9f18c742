namespace Tarvenor.Model.Buildings;

/// <summary>Buildings of the city changed, and how.</summary>
public sealed class BuildingsModelChangedSignal : Signal<List<Resp.Building>, BuildingsModelChangeType>;
