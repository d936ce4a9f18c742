using Tarvenor.WorldMap.Marches;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>The camera follows a march; the flag shows it above the middle, to leave room for its card.</summary>
public sealed class WmCameraStartFollowEntitySignal : Signal<IWmRunningMarch, bool>;
