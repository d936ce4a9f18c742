namespace Tarvenor.Frame.Master;

/// <summary>The master server gave the address of the support page.</summary>
public sealed class MasterServiceLinkResponseSignal : Signal<MasterSupportLinkResponse>;
