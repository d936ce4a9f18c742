namespace Tarvenor.Frame.Master;

/// The server that knows the accounts.
public sealed class MasterBindings : IComponentMapping;
