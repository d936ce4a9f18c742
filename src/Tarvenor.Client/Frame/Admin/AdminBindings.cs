namespace Tarvenor.Frame.Admin;

/// Services for developers.
public sealed class AdminBindings : IComponentMapping;
