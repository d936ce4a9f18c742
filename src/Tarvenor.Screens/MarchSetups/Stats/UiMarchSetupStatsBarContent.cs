/*
 * Ties a panel to its view model from Initialize to Dispose. A data change only marks the view
 * dirty; the derived panels write their numbers in UpdateContent and check there that the model is
 * present.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>The numbers below the army's size. Each kind of march has its own.</summary>
public abstract class UiMarchSetupStatsBarContent : UiServerDrivenView
{
    protected UiMarchSetupViewModel? ViewModel { get; private set; }

    public virtual void Initialize(UiMarchSetupViewModel viewModel)
    {
        ViewModel = viewModel;
        viewModel.OnDataChanged += OnDataChanged;
        // A subclass adds its own event flags to these two through the hook.
        UpdateEventType(AdditionalRequiredLogicEvents() | UiLogicEventType.GuardianData | UiLogicEventType.ModifiersData);
        NotifyDirty();
    }

    public virtual void Dispose()
    {
        ViewModel?.OnDataChanged -= OnDataChanged;
        ViewModel = null;
    }

    protected virtual UiLogicEventType AdditionalRequiredLogicEvents() => 0;

    void OnDataChanged() => NotifyDirty();
}
