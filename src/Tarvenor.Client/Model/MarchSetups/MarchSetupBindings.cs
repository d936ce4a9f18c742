namespace Tarvenor.Model.MarchSetups;

/// The march that is being put together.
public sealed class MarchSetupBindings : IComponentMapping;
