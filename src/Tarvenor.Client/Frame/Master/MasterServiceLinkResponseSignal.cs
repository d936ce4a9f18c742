namespace Tarvenor.Frame.Master;

/// The master server gave the address of the support page.
public sealed class MasterServiceLinkResponseSignal : Signal<MasterSupportLinkResponse>;
