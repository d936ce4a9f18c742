using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Modifiers;

/// Binds the data providers for modifiers.
public sealed class ModifierProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IModifierDataProvider, ModifierDataProvider>();
}
