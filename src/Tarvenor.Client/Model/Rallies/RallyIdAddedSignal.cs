namespace Tarvenor.Model.Rallies;

/// <summary>The alliance has a new rally.</summary>
public sealed class RallyIdAddedSignal : Signal<Resp.RallyInfo>;
