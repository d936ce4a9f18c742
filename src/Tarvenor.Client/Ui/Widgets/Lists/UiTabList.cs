namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A row of tabs that fills itself and selects the first one.</summary>
public class UiTabList : UiList
{
    protected virtual int GetLength() => 0;
    /// <summary>Adds the tabs.</summary>
    protected virtual void Fill() { }

    public void PutElements()
    {
        if (GetEntryCount() == GetLength()) return;
        BeginRefill();
        Fill();
        EndRefill();
        SetSelectedEntry(0, notify: true);
    }

    protected override void OnWake()
    {
        base.OnWake();
        PutElements();
    }

    protected override void OnContextChanged()
    {
        base.OnContextChanged();
        PutElements();
    }
}
