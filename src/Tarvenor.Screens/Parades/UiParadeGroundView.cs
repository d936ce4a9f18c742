using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>A part of the parade ground that is refreshed whenever the shared view model changes.</summary>
public abstract class UiParadeGroundView : UiServerDrivenView
{
    [Inject] public UiParadeGroundViewModel ViewModel { get; set; }

    protected override void AddListeners()
    {
        base.AddListeners();
        ViewModel.OnDataChanged += OnViewModelChanged;
    }

    protected override void RemoveListeners()
    {
        ViewModel.OnDataChanged -= OnViewModelChanged;
        base.RemoveListeners();
    }

    void OnViewModelChanged() => NotifyDirty();
}
