using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>Interface bindings for unlocking a second builder or an extra march.</summary>
public sealed class UnlockBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<PremiumBuildingQueueUnlockViewModel>();
        binder.Single<ExtraMarchUnlockViewModel>();
    }
}
