namespace Tarvenor.Frame.Master;

/// The master server told where to play.
public sealed class MasterServiceResponseSignal : Signal<MasterDirectPlayResponse>;
