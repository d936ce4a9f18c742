namespace Tarvenor.Model.Rallies;

/// The alliance has a new rally.
public sealed class RallyIdAddedSignal : Signal<Resp.RallyInfo>;
