using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Binds the data providers for modifiers.</summary>
public sealed class ModifierProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IModifierDataProvider, ModifierDataProvider>();
}
