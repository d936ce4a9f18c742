namespace Tarvenor.Model.Buildings;

/// Buildings of the city changed, and how.
public sealed class BuildingsModelChangedSignal : Signal<List<Resp.Building>, BuildingsModelChangeType>;
