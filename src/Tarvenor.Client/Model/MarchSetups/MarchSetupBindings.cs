namespace Tarvenor.Model.MarchSetups;

// STAND-IN(marches): the view models of the march set-up.
/// The march that is being put together.
public sealed class MarchSetupBindings : IComponentMapping;
