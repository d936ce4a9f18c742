namespace Tarvenor.Frame.Master;

/// <summary>The master server told where to play.</summary>
public sealed class MasterServiceResponseSignal : Signal<MasterDirectPlayResponse>;
