namespace Tarvenor.Ui.Framework.Views;

/// Refreshes the views whose data have changed.
public interface IUiServerDrivenViewManager
{
    /// Refreshes the dirty views. Called once per frame.
    void Process();
    void Add(UiServerDrivenView view);
    void Remove(UiServerDrivenView view);
    bool NotifyDirty(UiServerDrivenView view);
    void NotifyLogin();
    /// For a change that may concern every view.
    void NotifyAllDirty();
}
